/*
 * Keeps the homes on special offer and the homes sold, two lists served by one set of operations
 * that operationsOn builds for each. The start data places homes in the buildings of a project's
 * community. Adding and editing both end in keep, where the checks on project, building and layout
 * come before the first change, so that their refusals leave everything as it was. Changes from
 * here are also noted in the project's log.
 */
import type { RoomPosition } from '@/api/record/community/building';
import type { DealRecord, NewDeal, NewSpecial, SpecialRecord } from '@/api/record/newHouse/roomRecord';
import { readList } from '@/api/value/readJson';
import { buildingNumber, buildingOf, readRoomKey, roomKey } from '@/api/value/roomKey';
import { type Call, type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { buildings } from '../community/buildings';
import { keepers } from '../community/communities';
import { roomLayouts } from '../community/roomLayouts';
import { exampleProject } from '../house/estates';
import { note } from './newHouseLogs';
import { newHouseOf, newHouses } from './newHouses';

/** A home on special offer, or one that was sold. */
export type RoomRecord = (SpecialRecord | DealRecord) & {
  id: string;
  houseNo: string;
  roomNo: string;
  updateId: string;
  updateTime: string;
  createTime: string;
};
/**
 * The fields in which the two kinds differ; the rest of a start record is made alike for both.
 */
type Facts = Pick<SpecialRecord, 'originalPrice' | 'currentPrice'> | Pick<DealRecord, 'dealPrice' | 'dealTime'>;

/** The start data of one kind: a few for each project, about homes in its first buildings. */
const first = (seed: string, idsFrom: number, factsOf: (price: number, time: number) => Facts) =>
  records((firm) => {
    const staff = keepers(firm);
    // Buildings grouped by community once and in their given order, which saves a search through
    // all of them for each project.
    const byCommunity = new Map<string, ReturnType<typeof buildings>>();
    for (const one of buildings(firm))
      byCommunity.set(one.residentialQuarterNo, [...(byCommunity.get(one.residentialQuarterNo) ?? []), one]);
    // A project without a reference price is reckoned at 300, in units of ten thousand yuan, so
    // its homes still get prices.
    return newHouses(firm).flatMap(({ newHouseNo, residentialQuarterNo, referencePrice = 300 }, i) => {
      // The seed holds the kind as well as the project, so its offers and its deals are drawn
      // apart.
      const random = randomBy(`${seed} ${newHouseNo}`);
      const isExample = newHouseNo === exampleProject;
      const there = byCommunity.get(residentialQuarterNo) ?? [];
      return Array.from({ length: isExample ? 3 : Math.floor(random() * 3) }, (_, n): RoomRecord => {
        // Record n lies between 9n and 9n + 8 days back: the first up to 8 days, the second 9 to
        // 17. The windows do not meet, so the records run from new to old.
        const time = firm.openedAt - (n * 9 + random() * 8) * day;
        // Goes round the buildings in turn. Where there are none this is undefined, and the next
        // steps fall back on building 1 with six floors.
        const building = there[n % Math.max(1, there.length)];
        const floor = 1 + Math.floor(random() * (Number(building?.floorTotal) || 6));
        // Ten ids are set aside for each project, of which it uses three at most: the third record
        // of the fifth project gets idsFrom + 42.
        return {
          id: String(idsFrom + i * 10 + n),
          houseNo: newHouseNo,
          roomNo: roomKey({ building: buildingNumber(building?.buildingName ?? '1'), unit: 1, floor, index: 1 }),
          updateId: pick(staff, random)?.employeeId ?? '',
          createTime: timeText(time),
          updateTime: timeText(time),
          ...factsOf(Math.round(referencePrice * (0.9 + random() * 0.4)), time),
        };
      });
    });
  });

/**
 * Seven percent off, rounded to two decimals: 251 becomes 233.43.
 */
export const specials = first('specials', 800_000, (price) => ({
  originalPrice: price,
  currentPrice: Math.round(price * 93) / 100,
}));
export const deals = first('deals', 900_000, (price, time) => ({
  dealPrice: price,
  dealTime: timeText(time).slice(0, 10),
}));

/** A home without a layout gets the one that was chosen for it, as do those above and below. */
function giveLayout(residentialQuarterNo: string, roomNo: string, roomLayoutNo: string, firm: Firm) {
  // Gives nothing for a room number that cannot be read, which then ends in the same refusal as an
  // unknown building.
  const key = readRoomKey(roomNo);
  const there = buildings(firm).filter((one) => one.residentialQuarterNo === residentialQuarterNo);
  const building = key && buildingOf(key, there);
  const layout = roomLayouts(firm).find((one) => one.roomLayoutNo === roomLayoutNo);
  // Must stay ahead of the write to unitInfo below.
  if (!building || !layout) throw new Refusal(40040, '楼栋或户型不存在');
  const { area, room, board, toilet, totalPrice } = layout;
  const { unit, index } = key;
  // A place is a unit and an index without a floor, which is why one entry serves the homes above
  // and below as well. The old entry for the place is dropped, so it is replaced and not doubled.
  // Number() lets texts and numbers compare equal.
  const others = readList<RoomPosition>(building.unitInfo).filter(
    (one) => Number(one.unit) !== unit || Number(one.index) !== index,
  );
  const place: RoomPosition = { unit, index, roomLayoutNo, area, room, board, toilet, totalPrice };
  building.unitInfo = JSON.stringify([...others, place]);
}

/** The operations on special offers and on sold homes differ only in their names. */
function operationsOn(recordsOf: (firm: Firm) => RoomRecord[], fieldName: string, label: string) {
  const find = (firm: Firm, id: string) => {
    const found = recordsOf(firm).find((one) => one.id === id);
    if (!found) throw new Refusal(40040, `${label}不存在或已删除`);
    return found;
  };
  // `before` is the old record when editing, and just a new id when adding.
  const keep = (before: object, sent: NewSpecial | NewDeal, done: string, user: Employee, firm: Firm) => {
    // The layout belongs to the building, so its number is used here but not stored with the
    // record.
    const { roomLayoutNo, ...facts } = sent;
    const house = newHouseOf(firm, sent.houseNo);
    if (roomLayoutNo) giveLayout(house.residentialQuarterNo, sent.roomNo, roomLayoutNo, firm);
    const now = timeText();
    // The order of the spreads decides: the old creation time replaces `now` on an edit, the sent
    // facts replace the old ones, and the user and time of the update come last.
    const kept = { createTime: now, ...before, ...facts, updateId: user.employeeId, updateTime: now } as RoomRecord;
    const others = recordsOf(firm).filter(({ id }) => id !== kept.id);
    // Refills the same array, since replacing it would not reach the list that recordsOf gives
    // out. The record moves to the front: editing 7 in 5, 6, 7 leaves 7, 5, 6.
    recordsOf(firm).splice(0, Number.POSITIVE_INFINITY, kept, ...others);
    note(house, { fieldName, remarks: `${done}${label}：${sent.roomNo}` }, user, firm);
  };
  return {
    list: ({ params, firm }: Call<{ houseNo: string }>) =>
      page(
        recordsOf(firm).filter(({ houseNo }) => houseNo === params.houseNo),
        params,
      ),
    add: ({ params, user, firm }: Call<NewSpecial | NewDeal>) =>
      keep({ id: firm.newId('') }, params, '新增', user, firm),
    edit: ({ params, user, firm }: Call<(NewSpecial | NewDeal) & { id: string }>) =>
      keep(find(firm, params.id), params, '编辑', user, firm),
    remove: ({ params, user, firm }: Call<{ id: string }>) => {
      const gone = find(firm, params.id);
      // find returns the element itself, so indexOf finds it by identity.
      recordsOf(firm).splice(recordsOf(firm).indexOf(gone), 1);
      note(newHouseOf(firm, gone.houseNo), { fieldName, remarks: `删除${label}：${gone.roomNo}` }, user, firm);
    },
  };
}

/**
 * The field name goes into the log entries, where newHouseLog can filter by it.
 */
const special = operationsOn(specials, 'specialNo', '特价房');
const deal = operationsOn(deals, 'dealNo', '成交记录');

export const roomRecordOperations: Operations = {
  specialList: special.list,
  addSpecial: special.add,
  editSpecial: special.edit,
  deleteSpecial: special.remove,
  dealList: deal.list,
  addDeal: deal.add,
  editDeal: deal.edit,
  deleteDeal: deal.remove,
};
