import type { UserInfo } from '@/api/record/app/signIn';
import type { CommunityRecord } from '@/api/record/community/community';
import type { LayoutPicture, RoomLayoutRecord } from '@/api/record/community/roomLayout';
import type { ContactEdit } from '@/api/record/customer/customerEdit';
import type { AlbumGroup } from '@/api/record/house/album';
import { layoutPhotos } from '@/api/record/house/albumMediaTypes';
import { transactionTypes, validStatus } from '@/api/record/secondHouse/secondHouse';
import { attributeTypes, type NewSecondHouse } from '@/api/record/secondHouse/secondHouseDetail';
import { typedAmount } from '@/api/value/knownAmount';
import { readList } from '@/api/value/readJson';
import { type NewPrices, newPrices, otherPrice } from '../prices';
import type { RoomEntry } from '../room/listingRooms';

export interface OwnerContact extends Pick<ContactEdit, 'name' | 'phone' | 'standbyTelephone'> {
  id: number;
}

/** The input for a new listing. */
export interface EnteredListing extends NewPrices {
  community?: CommunityRecord;
  home?: RoomEntry | null;
  layout?: RoomLayoutRecord | null;
  /** Addresses of the layout's pictures that the listing doesn't get. */
  leftOut: readonly string[];
  /** Rooms, halls and toilets joined by "|". */
  room?: string;
  /** The user has typed the rooms: choosing a layout no longer changes them. */
  isRoomTyped?: boolean;
  houseStatusId?: string;
  tradeType?: string;
  decorateType?: string;
  rentPrice?: string;
  contacts: readonly OwnerContact[];
}

/** Changes the input. A function gets the newest input, for changes that come after a request. */
export type ChangeListing = (
  change: Partial<EnteredListing> | ((newest: EnteredListing) => Partial<EnteredListing>),
) => void;

/** Called before the next step opens. */
export interface StepHandle {
  /** Answers what is wrong or missing. */
  validate(): string[];
}

export const emptyListing: EnteredListing = {
  leftOut: [],
  houseStatusId: validStatus,
  tradeType: String(transactionTypes.sale),
  contacts: [{ id: 1 }],
};

export const isSold = ({ tradeType }: Partial<EnteredListing>) => Number(tradeType) !== transactionTypes.rent;
export const isLet = ({ tradeType }: Partial<EnteredListing>) => Number(tradeType) !== transactionTypes.sale;
export const isValid = ({ houseStatusId }: Partial<EnteredListing>) => houseStatusId === validStatus;

/** What follows when the user has typed or chosen something in a field. */
export function followingEdit(field: string, listing: Partial<EnteredListing>): Partial<EnteredListing> {
  if (field === 'room') return { isRoomTyped: true };
  return field === 'area' || field === 'totalPrice' || field === 'avgPrice' ? newPrices(field, listing) : {};
}

/** Changes the community. Another one clears the home that was chosen. */
export const withCommunity = (listing: EnteredListing, community: CommunityRecord): Partial<EnteredListing> => ({
  community,
  ...(listing.community && listing.community.residentialQuarterNo !== community.residentialQuarterNo && noHome),
});

/** Takes over saved names of a community, unless the user has chosen another one meanwhile. */
export const withAlias = ({ community }: EnteredListing, of: string, alias: string): Partial<EnteredListing> =>
  community?.residentialQuarterNo === of ? { community: { ...community, alias } } : {};

const noHome: Partial<EnteredListing> = {
  home: null,
  layout: null,
  leftOut: [],
  room: '',
  isRoomTyped: false,
  decorateType: '',
  area: '',
  totalPrice: '',
  avgPrice: '',
  typedPrice: null,
  rentPrice: '',
};

export function withLayout(listing: EnteredListing, layout: RoomLayoutRecord): Partial<EnteredListing> {
  const { room, board, toilet } = layout;
  const area = typedAmount(layout.area) || undefined;
  return {
    layout,
    leftOut: [],
    ...(Number(room) > 0 && !listing.isRoomTyped && { room: [room, board || 0, toilet || 0].join('|') }),
    ...(area && { area, ...newPrices('area', { ...listing, area }) }),
  };
}

export const picturesOf = (layout?: RoomLayoutRecord | null) =>
  readList<LayoutPicture>(layout?.picInfo).filter(({ src }) => src) as (LayoutPicture & { src: string })[];

/** What is sent, without the prices of a kind of trade that isn't chosen any more. */
export function newListing(entered: EnteredListing, user: Partial<UserInfo>, now = Date.now()): NewSecondHouse {
  const { community, home, area, rentPrice, contacts } = entered;
  const photoInfo = layoutAlbum(entered, user, now);
  return {
    residentialQuarterNo: community?.residentialQuarterNo ?? '',
    residentialQuartersName: community?.residentialQuartersName,
    cityCode: community?.cityCode,
    areaCode: community?.areaCode,
    businessCode: community?.businessCode,
    address: community?.address,
    alias: community?.alias ?? '',
    ...home?.room,
    roomlayout: entered.room?.replaceAll('|', '-'),
    houseStatusId: entered.houseStatusId,
    attributeType: isValid(entered) ? attributeTypes.private : attributeTypes.public,
    transactionType: entered.tradeType,
    decorateType: entered.decorateType,
    houseArea: area,
    ...(isSold(entered) && { salePriceSum: entered.totalPrice, salePriceAvg: entered.avgPrice }),
    ...(isLet(entered) && {
      rentPriceSum: rentPrice,
      rentPriceAvg: Number(otherPrice('rent', 'total', rentPrice, area)) || '',
    }),
    ...(photoInfo && { photoInfo }),
    hbShContactsBeanList: contacts.map(({ id: _, ...contact }) => contact),
  };
}

function layoutAlbum({ layout, leftOut }: EnteredListing, user: Partial<UserInfo>, createTime: number) {
  const { employeeId: creator, name: creatorName } = user;
  const pictures = picturesOf(layout).filter(({ src }) => !leftOut.includes(src));
  const imageInfo = pictures.map(
    ({ src, uid = '' }) => ({ src, uid, isShow: true, createTime, creator, creatorName }) as const,
  );
  const album: AlbumGroup[] = [{ id: layoutPhotos, name: '户型图', imageInfo }];
  return imageInfo.length ? JSON.stringify(album) : undefined;
}
