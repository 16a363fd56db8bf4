/*
 * Handles the room layouts of a community: listing, adding, editing, deleting, ordering and
 * telling who gave what. Input from the editor goes through `asStored`, which converts it, and
 * then `write`, which passes it to the history and brings the community's sizes up to date. The
 * sizes on the community and its new houses are derived from the layouts, so whatever changes an
 * area, a number of rooms or the set of layouts has to end in `summarize`. Most changes also leave
 * a note in the community's log.
 */
import { emptied } from '@/api/record/community/communityDetail';
import type { LayoutPicture, NewRoomLayout } from '@/api/record/community/roomLayout';
import { readList } from '@/api/value/readJson';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { change, givenBy, type HistoryRules, historyOf, itemsBy } from '../house/history';
import { followCommunity } from '../newHouse/newHouses';
import { noteInCommunity } from './communityHistory';
import { communityOf } from './communityOperations';
import { type RoomLayout, roomLayouts } from './roomLayouts';

/**
 * The labels name the fields in the history. Pictures are told apart by `uid`, which is why
 * `asStored` must keep it, and a remark counts as one item whatever it contains.
 */
const layoutRules: HistoryRules<RoomLayout> = {
  labels: {
    picInfo: '户型图',
    room: '室',
    board: '厅',
    toilet: '卫',
    area: '户型面积',
    totalPrice: '预计总价',
    tags: '户型标签',
    orientation: '朝向',
    decorateType: '装修',
    decoratePrice: '装修标准',
    floorHeight: '层高',
    structure: '平层/复式',
    giveArea: '赠送面积',
    givePosition: '赠送区域',
    remark: '户型解读',
  },
  items: { picInfo: itemsBy<LayoutPicture>(({ uid }) => uid), remark: (content) => [content] },
  // The creator of the layout is named as the writer, whichever field is asked about.
  writerOf: (_, { createId }) => createId,
};

/** Typed as text, stored as numbers. */
const numbers = new Set(['room', 'board', 'toilet', 'area', 'totalPrice', 'decoratePrice', 'floorHeight', 'giveArea']);

/**
 * The array is new but its layouts are the stored ones: setting a field changes the record, while
 * removing an element here would not delete anything.
 */
const inCommunity = (firm: Firm, residentialQuarterNo: string | undefined) =>
  roomLayouts(firm).filter((one) => one.residentialQuarterNo === residentialQuarterNo);

/**
 * Takes a test rather than a number because callers search by `roomLayoutNo` or by `id`. It
 * returns the stored layout, and throws if there is none.
 */
function layoutWith(firm: Firm, isWanted: (layout: RoomLayout) => boolean): RoomLayout {
  const found = roomLayouts(firm).find(isWanted);
  if (!found) throw new Refusal(40040, '户型不存在或已删除');
  return found;
}

const nameOf = ({ room, board, toilet }: RoomLayout) => `${room}室${board}厅${toilet}卫`;

/** Turns what the editor sends into what the record holds; pictures that it had before keep their identity. */
function asStored({ picInfo, ...given }: NewRoomLayout, before: string | undefined, firm: Firm): Partial<RoomLayout> {
  // The text `89.5` becomes the number 89.5; an empty text or one that is no number becomes
  // undefined, so the field counts as unknown.
  const fields = Object.entries(given).map(([field, value]) => [
    field,
    numbers.has(field) ? Number(value) || undefined : value,
  ]);
  const known = readList<LayoutPicture>(before);
  // The pictures come as sources joined by `|`, and the `emptied` marker asks for none at all.
  const sources = picInfo === emptied ? [] : picInfo.split('|').filter(Boolean);
  // A source that the layout had before keeps its `uid`; with a new one, the history would take an
  // unchanged picture for another. The order is the editor's.
  const pictures = sources.map((src) => known.find((one) => one.src === src) ?? { uid: firm.newId('PC'), src });
  return { ...Object.fromEntries(fields), picInfo: pictures.length ? JSON.stringify(pictures) : undefined };
}

/**
 * `change` has to come before `summarize`, which reads the new area and rooms from the stored
 * layouts.
 */
function write(row: RoomLayout, given: Partial<RoomLayout>, user: Employee, firm: Firm) {
  change({ no: row.roomLayoutNo, row, rules: layoutRules }, given, user, firm);
  row.updateId = user.employeeId;
  summarize(row.residentialQuarterNo, firm);
}

/** A community tells the sizes of its homes, as far as they are known. */
function summarize(residentialQuarterNo: string, firm: Firm) {
  const layouts = inCommunity(firm, residentialQuarterNo);
  // `flatMap` drops the empty arrays, so layouts without a known area vanish. Areas of 89, unknown
  // and 120 give a range from 89 to 120.
  const areas = layouts.flatMap(({ area }) => Number(area) || []);
  // Rooms 3, 2 and 3 become `2|3`. The compare function is needed because the default order is by
  // text, which puts 10 before 2.
  const rooms = [...new Set(layouts.flatMap(({ room }) => Number(room) || []))].toSorted((a, b) => a - b);
  // Without areas the limits must be undefined, as `Math.min` of nothing is Infinity.
  const sizes = {
    houseAreaMin: areas.length ? Math.min(...areas) : undefined,
    houseAreaMax: areas.length ? Math.max(...areas) : undefined,
    roomlayoutRoom: rooms.join('|'),
  };
  // Undefined values are assigned too, which clears the old sizes when the last known area goes.
  Object.assign(communityOf(firm, residentialQuarterNo), sizes);
  followCommunity(residentialQuarterNo, sizes, firm);
}

export const roomLayoutOperations: Operations = {
  getRoomLayout: ({ params, firm }) => page(inCommunity(firm, params.residentialQuarterNo), params),
  roomLayoutDetail: ({ params, firm }) => layoutWith(firm, (one) => one.roomLayoutNo === params.roomLayoutNo),

  addRoomLayout: ({ params, user, firm }) => {
    const community = communityOf(firm, params.residentialQuarterNo);
    const { residentialQuarterNo } = community;
    // Read before the new layout is pushed, so that it counts neither for its own rank nor for
    // whether it is the first.
    const others = inCommunity(firm, residentialQuarterNo);
    const now = timeText();
    // The `id` is one above the highest in the whole firm, the `rank` one above the highest in
    // this community: after ranks 1, 3 and 3 comes 4. The 0 in `Math.max` makes the first of each
    // 1.
    const made: RoomLayout = {
      id: Math.max(0, ...roomLayouts(firm).map(({ id }) => id)) + 1,
      roomLayoutNo: firm.newId('HX'),
      residentialQuarterNo,
      rank: Math.max(0, ...others.map(({ rank }) => rank)) + 1,
      showType: 0,
      // The first one is the main one until somebody chooses another.
      recommend: others.length ? 0 : 1,
      createId: user.employeeId,
      createTime: now,
      updateTime: now,
    };
    // Must precede `write`, whose summary reads the firm's list and would otherwise miss this
    // layout. The note comes last because the name needs the rooms that `write` fills in.
    roomLayouts(firm).push(made);
    write(made, asStored(params, undefined, firm), user, firm);
    noteInCommunity(community, `新增户型${nameOf(made)}`, user, firm);
  },

  // `flag` chooses the action: 1 shows or hides the layout, 2 makes it the main one, and anything
  // else saves the whole form. The editor and the time are recorded for all three.
  editRoomLayout: ({ params, user, firm }) => {
    const layout = layoutWith(firm, ({ id }) => id === Number(params.id));
    const community = communityOf(firm, layout.residentialQuarterNo);
    if (params.flag === 1) {
      // A `showType` of 0 means shown and 1 means hidden, as the note tells.
      layout.showType = params.showType;
      noteInCommunity(community, `户型${nameOf(layout)}在C端${params.showType ? '不显示' : '显示'}`, user, firm);
    } else if (params.flag === 2) {
      // Sets every layout of the community in one go, so exactly one is left as the main one.
      for (const one of inCommunity(firm, layout.residentialQuarterNo)) one.recommend = one === layout ? 1 : 0;
      noteInCommunity(community, `户型${nameOf(layout)}设为主推户型`, user, firm);
    } else {
      // `id` and `flag` steer the request and must not reach the record, where the sent `id` would
      // replace the stored one.
      const { id, flag, ...given } = params;
      write(layout, asStored(given, layout.picInfo, firm), user, firm);
      noteInCommunity(community, `编辑户型${nameOf(layout)}`, user, firm);
    }
    layout.updateId = user.employeeId;
    layout.updateTime = timeText();
  },

  deleteRoomLayout: ({ params, user, firm }) => {
    const layout = layoutWith(firm, (one) => one.roomLayoutNo === params.roomLayoutNo);
    // Another layout has to be made the main one first, so deleting cannot leave the remaining
    // layouts without one.
    if (layout.recommend === 1) throw new Refusal(40044, '主推户型无法删除');
    roomLayouts(firm).splice(roomLayouts(firm).indexOf(layout), 1);
    // Has to follow the removal, or the sizes would still include the deleted layout.
    summarize(layout.residentialQuarterNo, firm);
    noteInCommunity(communityOf(firm, layout.residentialQuarterNo), `删除户型${nameOf(layout)}`, user, firm);
  },

  // Here `params` is itself the list. Layouts that it does not name keep their rank, and an entry
  // without a rank gets 0.
  sortRoomLayout: ({ params, firm }) => {
    for (const { id, rank = 0 } of params) layoutWith(firm, (one) => one.id === Number(id)).rank = Number(rank);
  },
  restoreRoomLayout: ({ params, firm }) => {
    // Sorting makes a new array of the same layouts, so the ranks land in the record. Areas 120,
    // 60 and 89 get ranks 3, 1 and 2.
    const bySize = inCommunity(firm, params.residentialQuarterNo).toSorted((a, b) => Number(a.area) - Number(b.area));
    for (const [i, layout] of bySize.entries()) layout.rank = i + 1;
  },

  getResidentialLayoutRecord: ({ params, user, firm }) => {
    const layout = layoutWith(firm, (one) => one.roomLayoutNo === params.roomLayoutNo);
    // The pictures are returned as `photoInfo`, the name that the record of a community uses as
    // well.
    const { picInfo, ...given } = givenBy(user, historyOf(layout.roomLayoutNo, layout, layoutRules, firm), firm);
    return { ...given, photoInfo: picInfo };
  },
};
