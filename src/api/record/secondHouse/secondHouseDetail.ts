import type { Amount } from '../amount';
import type { BuildingRecord } from '../community/building';
import type { CommunityDetail } from '../community/communityDetail';
import type { ContactEdit } from '../customer/customerEdit';
import type { HousePlace } from '../house/housePlace';
import type { EmployeeRecord } from '../organization/employee';
import type { Flag } from './listingParts';
import type { SecondHouseRecord } from './secondHouse';

// A listing's record in parts: each is written by itself. Dates read "2026-10-01 00:00:00". Emptied fields are sent as
// empty texts; what is left out stays.

export const attributeTypes = { public: 1, private: 2, special: 3, sealed: 4 } as const;

/** How the listing is offered, and the key to it. */
interface ListingSettings {
  /** One of `transactionTypes`. */
  transactionType?: Amount;
  houseStatusId?: string;
  quickSaleFlag?: Flag;
  fineFlag?: Flag;
  recommendSaleFlag?: Flag;
  followUpRemindTime?: string;
  houseLevel?: string;
  /** One of `attributeTypes`. */
  attributeType?: Amount;
  entrustMode?: string;
  entrustState?: string;
  /** Consumers may call the owner themselves. */
  saleDirectFlag?: Flag;
  /** JSON text of `KeyDetails`. */
  keyJson?: string;
  remark?: string;
}

/** Where the home is in its community. */
export interface ListingRoom {
  buildingNo?: string;
  /** A number without leading zeros, or a name in words. */
  buildingName?: string;
  /** All counted from 1; the place on the floor goes through all units. */
  unitNumber?: Amount;
  floorNum?: Amount;
  roomNumber?: Amount;
}

interface ListingHome {
  /** Rooms, halls and toilets joined by "-". */
  roomlayout?: string;
  houseArea?: Amount;
  houseUse?: string;
  houseSunriseId?: string;
  sourceId?: string;
}

/** Totals in units of ten thousand yuan, averages in yuan for a square metre. */
interface ListingSale {
  salePriceSum?: Amount;
  salePriceAvg?: Amount;
  /** The lowest that the owner accepts. */
  saleFloorPriceSum?: Amount;
  saleFloorPriceAvg?: Amount;
  buyTime?: string;
  buyTimeKv?: string;
  buyPrice?: Amount;
  /** The owner's only home. */
  saleUniqueFlag?: Flag;
  /** Who pays the taxes. */
  buyPriceKv?: string;
  payRequireKv?: string;
}

interface ListingState {
  /** JSON text of `SaleState`. */
  saleJson?: string;
  lookStartTime?: string;
  lookEndTime?: string;
  /** Units of ten thousand yuan. */
  decoratePrice?: Amount;
  decorateType?: string;
  decorateTime?: string;
  rentExpireTime?: string;
  saleReason?: string;
}

/** Yuan a month, and for a square metre. */
interface ListingRent {
  rentPriceSum?: Amount;
  rentPriceAvg?: Amount;
  rentFloorPriceSum?: Amount;
  rentExpireTime?: string;
  /** JSON text of `RentTerms`. */
  rentJson?: string;
}

/** JSON texts, each of which is written whole by its own editor. */
interface ListingTexts {
  /** Holds a `Parking`. */
  parkJson?: string;
  /** Holds a `ListingReview`, whose title is also kept as `ownerTitle`. */
  reviewJson?: string;
  ownerTitle?: string;
  /** Holds an `OwnerRecommendation`. */
  ownerRecommendJson?: string;
}

/** Who is responsible for the sale and for the rent, and who else takes part. */
export interface ListingBelongers {
  validSaleUser?: string;
  validSaleDepartment?: string;
  validRentUser?: string;
  validRentDepartment?: string;
  /** JSON text of a list of `BelongerPlace`, with places from 0 to 2. */
  ascriptionManJson?: string;
}

/** What can be written of a listing, whole or in parts. */
interface ListingFacts
  extends ListingSettings,
    ListingRoom,
    ListingHome,
    ListingSale,
    ListingState,
    ListingRent,
    ListingTexts,
    ListingBelongers {
  entrustDate?: string;
  /** The cover picture; `homePageFlag` goes with it. */
  homePage?: string;
}

type EmployeeInfo = Partial<EmployeeRecord>;

/** A listing as its own pages read it; with `selectColumns` only what was asked for. */
export interface SecondHouseDetail
  extends ListingFacts,
    HousePlace,
    Omit<Partial<SecondHouseRecord>, keyof ListingFacts> {
  /** The company that keeps the listing. */
  companyId?: string;
  room?: number;
  thirdUrl?: string;
  liftFlag?: Flag;
  ownershipCode?: string;
  /** JSON texts of lists of `AlbumGroup`. */
  photoInfo?: string;
  videoInfo?: string;
  /** Only when no columns were asked for. */
  hbResidentialQuarterBean?: CommunityDetail;

  createId?: string;
  createTime?: string;
  updateId?: string;
  /** The employee who brought the listing in. */
  entryId?: string;
  entryTime?: string;

  // Names that come with `secondHouseDetailTranslateKeys`.
  houseLevelName?: string;
  entrustModeName?: string;
  houseUseName?: string;
  ownershipCodeName?: string;
  houseSunriseIdName?: string;
  sourceIdName?: string;
  buyPriceKvName?: string;
  payRequireKvName?: string;
  saleReasonName?: string;
  createIdInfo?: EmployeeInfo;
  updateIdInfo?: EmployeeInfo;
  entryIdInfo?: EmployeeInfo;
  validSaleUserInfo?: EmployeeInfo;
  validRentUserInfo?: EmployeeInfo;
}

/** The `translateKeys` of a request for the whole record, so that its ids get their names. */
export const secondHouseDetailTranslateKeys = [
  'createId',
  'updateId',
  'decorateType',
  'houseStatusId',
  'houseLevel',
  'entrustMode',
  'houseUse',
  'ownershipCode',
  'houseSunriseId',
  'sourceId',
  'cityCode',
  'areaCode',
  'businessCode',
  'buyTimeKv',
  'buyPriceKv',
  'entryId',
  'payRequireKv',
  'saleReason',
  'validRentUser',
  'validSaleUser',
] as const satisfies (keyof SecondHouseDetail)[];

export type SecondHouseNo = { secondHouseNo: string };

export interface SecondHouseDetailQuery {
  /** The listing's number. */
  shNo: string;
  /** Columns as the database names them, joined by "|": "second_house_no|park_json". */
  selectColumns?: string;
}

export interface SecondHouseEdit extends SecondHouseNo, Cleared<ListingFacts> {
  /** Says that `homePage` was chosen as the cover. */
  homePageFlag?: 1;
}

/** Any field can be emptied. */
type Cleared<Fields> = { [Field in keyof Fields]?: Fields[Field] | '' };

export interface NewSecondHouse
  extends HousePlace,
    ListingRoom,
    Cleared<ListingSettings & ListingHome & ListingSale & ListingRent> {
  residentialQuarterNo: string;
  residentialQuartersName?: string;
  /** The community's further names joined by "|". */
  alias?: string;
  decorateType?: string;
  /** JSON text of a list with one group: the pictures of the layout. */
  photoInfo?: string;
  hbShContactsBeanList: Pick<ContactEdit, 'name' | 'phone' | 'standbyTelephone'>[];
}

/** Which of a unit's homes have a listing already. */
export interface TakenRoomsQuery {
  residentialQuarterNo: string;
  /** As listings keep it. */
  buildingName: string;
  unitNumber: number;
}

/** The room of a listing with its building, for those who may know it. The backend logs each request for it. */
export interface RevealedRoom {
  roomKey?: string;
  hbFloorInfoBean?: BuildingRecord;
}
