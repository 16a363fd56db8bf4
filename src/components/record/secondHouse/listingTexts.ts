import dayjs from 'dayjs';
import { transactionTypes } from '@/api/record/secondHouse/secondHouse';
import type { SecondHouseDetail } from '@/api/record/secondHouse/secondHouseDetail';
import { measured } from '@/api/value/knownAmount';

type Listing = Partial<SecondHouseDetail>;

/** Flags are 1 or 0, as numbers or as texts. */
export const isSet = (flag: unknown) => Number(flag) === 1;

/** A title by an agent goes before that of the backend. */
export const listingName = ({ ownerTitle, houseTitle, residentialQuartersName }: Listing) =>
  ownerTitle || houseTitle || residentialQuartersName || '';

export const transactions: Record<string, string> = {
  [transactionTypes.sale]: '出售',
  [transactionTypes.rent]: '出租',
  [transactionTypes.both]: '租售',
};

export const transactionName = ({ transactionType }: Listing): string | undefined =>
  transactions[transactionType ?? ''];

/** Finish, and how long the owner has held the flat. */
export const tagsOf = (listing: Listing): string[] =>
  [listing.decorateTypeName, timeHeld(listing)].flatMap((tag) => tag || []);

/** How long the owner has held the flat, which decides on the taxes of a sale. */
export function timeHeld({ buyTimeKvName, buyTime }: Listing): string | undefined {
  if (buyTimeKvName || !buyTime) return buyTimeKvName;
  const years = dayjs().diff(buyTime, 'year');
  if (years < 2) return '未满2年';
  return years < 5 ? '已满2年' : '已满5年';
}

/** "3室2厅" */
export function roomsText({ roomlayout }: Listing): string | undefined {
  const [rooms, halls] = roomlayout?.split('-') ?? [];
  return rooms && `${rooms}室${halls ?? 0}厅`;
}

/** "3室2厅1卫" */
export function allRoomsText(listing: Listing): string | undefined {
  const rooms = roomsText(listing);
  return rooms && `${rooms}${listing.roomlayout?.split('-')[2] ?? 0}卫`;
}

/** "高楼层(共18层) | 98㎡ | 3室2厅 | 精装" */
export function factsOf(listing: Listing): string {
  const facts = [floorOf(listing), measured(listing.houseArea, '㎡'), roomsText(listing), listing.decorateTypeName];
  return facts.filter(Boolean).join(' | ') || '—';
}

function floorOf({ floorDescribe, floorTotal }: Listing) {
  if (!floorTotal) return floorDescribe;
  return floorDescribe ? `${floorDescribe}(共${floorTotal}层)` : `共${floorTotal}层`;
}
