import type { Amount } from '@/api/record/amount';
import type { LayoutPicture, RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { knownAmount } from '@/api/value/knownAmount';
import { readList } from '@/api/value/readJson';

type Rooms = Partial<Pick<RoomLayoutRecord, 'room' | 'board' | 'toilet'>>;

/** The one that a community is advertised with. */
export const isMainLayout = ({ recommend }: Partial<RoomLayoutRecord>) => Number(recommend) === 1;
/** Consumers don't see it. */
export const isHiddenLayout = ({ showType }: Partial<RoomLayoutRecord>) => Number(showType) === 1;

/** "3室2厅1卫" */
export const layoutRooms = ({ room, board, toilet }: Rooms) => `${room || 0}室${board || 0}厅${toilet || 0}卫`;

/** The same without the kinds of rooms that it doesn't have: "2室1卫". */
export const knownRooms = ({ room, board, toilet }: Rooms) =>
  [Number(room) && `${room}室`, Number(board) && `${board}厅`, Number(toilet) && `${toilet}卫`]
    .filter(Boolean)
    .join('');

/** Ten thousand yuan for a home: as entered, or else by its area and what a square metre costs in the community. */
export function layoutPrice({ totalPrice, area }: Partial<RoomLayoutRecord>, averagePrice?: Amount) {
  const estimate = Number(((Number(area) * Number(averagePrice)) / 10_000).toFixed(1));
  return knownAmount(totalPrice) ?? knownAmount(estimate);
}

export function layoutPriceText(layout: Partial<RoomLayoutRecord>, averagePrice?: Amount): string {
  const price = layoutPrice(layout, averagePrice);
  return price ? `约${price}万/套` : '暂无';
}

/** "89m² | 南北通透" */
export const layoutSize = ({ area, orientationName }: Partial<RoomLayoutRecord>) =>
  [`${knownAmount(area) ?? 0}m²`, orientationName].filter(Boolean).join(' | ');

/** The addresses of its pictures, the cover first. */
export const layoutPictures = ({ picInfo }: Partial<RoomLayoutRecord>) =>
  readList<LayoutPicture>(picInfo).flatMap(({ src }) => src || []);

export const layoutTags = ({ tags }: Partial<RoomLayoutRecord>) => (tags ? tags.split('|') : ['暂无标签']);
