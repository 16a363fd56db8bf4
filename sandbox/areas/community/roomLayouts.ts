/*
 * Makes the room layouts that a firm starts with and finds the names of layouts for responses.
 * Each community's layouts follow from its known rooms and areas and from a random sequence seeded
 * with its position, so they come out alike on each start. The resulting list is shared: the
 * operations on layouts add to it, remove from it and change its rows, and `layoutName` reads
 * those changes.
 */
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import type { NameRecord } from '@/api/record/names';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { exampleCommunity } from '../house/estates';
import { dictionaryName, entryOf } from '../setting/dictionary';
import { type Community, communities, keepers } from './communities';

/**
 * These fields are required because other code relies on them: the community's number groups the
 * layouts, `rank` orders them, and `createId` names the writer in the history.
 */
export interface RoomLayout extends RoomLayoutRecord {
  residentialQuarterNo: string;
  rank: number;
  createId: string;
  updateTime: string;
}

/**
 * The index is the community's position in the list. It goes into the seed, the ids and the
 * picture paths, so a different order of communities gives different layouts.
 */
export const roomLayouts = records((firm) => communities(firm).flatMap((one, i) => layoutsOf(one, i, firm)));

/** One or two for each number of rooms that the community is known to have, from its smallest area to its largest. */
function layoutsOf(community: Community, i: number, firm: Firm): RoomLayout[] {
  // The defaults serve communities whose areas are not known.
  const { residentialQuarterNo, averagePrice, houseAreaMin = 60, houseAreaMax = 140, createTime } = community;
  const random = randomBy(`layouts ${i}`);
  const isExample = residentialQuarterNo === exampleCommunity;
  const staff = keepers(firm);
  // Rooms of `2|3` give 2, 2, 3, 3 for the example and between two and four layouts elsewhere. A
  // community without known rooms gets none.
  const rooms = (community.roomlayoutRoom ?? '')
    .split('|')
    .filter(Boolean)
    .flatMap((room) => Array<number>(isExample || random() < 0.4 ? 2 : 1).fill(Number(room)));
  return rooms.map((room, n): RoomLayout => {
    // Draws an entry below `pid` in the dictionary, and leaves the field empty in about three
    // cases of ten, except in the example.
    const id = (pid: string) => (isExample || random() < 0.7 ? entryOf(firm, pid, random) : undefined);
    // Spreads the areas evenly: from 60 to 140 with five layouts, the second gets 60 + 80 × 1 / 4
    // = 80. A single layout gets the smallest area; `Math.max` keeps its divisor from being 0.
    const area = Math.round(houseAreaMin + ((houseAreaMax - houseAreaMin) * n) / Math.max(1, rooms.length - 1));
    const changed = firm.openedAt - random() * 90 * day;
    // The ids stay unique as long as a community has at most 20 layouts: index 3 and `n` 2 give
    // 500062 and `HX17000000000303`. The total price is in units of ten thousand, so 20000 for
    // each unit of area and an area of 89 make 178. The fields draw in the order written, so
    // moving one changes the values of others.
    return {
      id: 500_000 + i * 20 + n,
      roomLayoutNo: `HX17000000${String(i).padStart(4, '0')}${String(n + 1).padStart(2, '0')}`,
      residentialQuarterNo,
      // A community without a picture of its own has none of its homes either.
      picInfo: community.homePage && n !== 2 ? pictures(i, n, 1 + Math.floor(random() * 3)) : undefined,
      room,
      board: room > 2 ? 2 : 1,
      toilet: room > 2 ? 2 : 1,
      area,
      totalPrice: averagePrice && random() < 0.6 ? Math.round((averagePrice * area) / 10_000) : undefined,
      tags: random() < 0.7 ? pick(['南北通透|明厨明卫', '户户朝南', '全明户型|得房率高|带飘窗'], random) : undefined,
      orientation: id('KV601780669110026240960'),
      decorateType: id('KV602186993778032640937'),
      decoratePrice: random() < 0.4 ? 1500 : undefined,
      floorHeight: random() < 0.6 ? 2.95 : undefined,
      structure: id('KV602545754434699264405'),
      giveArea: random() < 0.3 ? 6 : undefined,
      givePosition: id('KV1571699494795534337'),
      remark: random() < 0.5 ? '客厅连着阳台，两个房间朝南；厨房与餐厅相邻，动静分区清楚，适合三口之家。' : undefined,
      status: id('KV602524248539398144876'),
      showType: random() < 0.1 ? 1 : 0,
      recommend: n ? 0 : 1,
      // The middle layouts of the example share a place, as if nobody had sorted them yet.
      rank: isExample && n > 1 && n < 4 ? 3 : n + 1,
      createId: pick(staff, random)?.employeeId ?? '',
      updateId: pick(staff, random)?.employeeId,
      createTime,
      updateTime: timeText(changed),
    };
  });
}

/**
 * The identities are built from the indexes and not from `newId`, so they are the same on each
 * start: index 4, layout 0 and two pictures give `PC400` and `PC401`.
 */
const pictures = (i: number, n: number, count: number) =>
  JSON.stringify(
    Array.from({ length: count }, (_, picture) => ({
      uid: `PC${i}${n}${picture}`,
      src: `oss://plan/${i}-${n}-${picture}.webp`,
    })),
  );

/** A layout's entry in the `Names` that go with every response. */
export function layoutName(id: string, firm: Firm): NameRecord | undefined {
  // The prefix spares ids of other kinds a search through all layouts.
  const found = id.startsWith('HX') ? roomLayouts(firm).find((one) => one.roomLayoutNo === id) : undefined;
  if (!found) return undefined;
  const { room, board, toilet, orientation = '' } = found;
  return {
    ...found,
    name: `${room}室${board}厅${toilet}卫`,
    orientationName: dictionaryName(orientation, firm)?.name,
  };
}
