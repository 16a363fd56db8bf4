import type { Amount } from '../amount';
import type { HouseDetail } from '../house/houseDetail';
import type { HousePlace } from '../house/housePlace';

// A community's record in parts: each is written by an operation of its own. Fields of dictionary ids hold several
// joined by "|"; an unfilled field is missing, empty or zero.

export interface CommunityHead {
  residentialQuartersName?: string;
  /** Further names joined by "|"; see `emptied`. */
  alias?: string;
  customerTag?: string;
  level?: string;
  /** Yuan for a square metre, as users estimate it. */
  averagePrice?: Amount;
  buildNum?: Amount;
  houseNum?: Amount;
  propertyType?: string;
  ownershipCode?: string;
}

/** Sent in the place of an emptied list of names or pictures, as an empty text changes nothing. */
export const emptied = '$';

export interface CommunityAddress extends Pick<HousePlace, 'cityCode' | 'areaCode' | 'businessCode' | 'address'> {
  longitude?: Amount;
  latitude?: Amount;
}

export interface CommunityEstate {
  developers?: string;
  propertyCompany?: string;
  developersPhone?: string;
  propertyPhone?: string;
  /** Yuan a month for a square metre. */
  propertyFee?: Amount;
  briefDescription?: string;
  decorateType?: string;
  /** JSON text of `DecorateDetails`. */
  decorateDetailInfo?: string;
}

/** The decoration of flats that are handed over bare, which has no details. */
export const bareDecoration = 'KV602187008336461824601';

/** The first ten fields hold dictionary ids, the others say whether the houses have it. */
export interface DecorateDetails {
  airConditioningBrand?: string;
  sanitaryWare?: string;
  freshAirSystem?: string;
  door?: string;
  cupboard?: string;
  bedroomFloorMaterials?: string;
  lampblackMachine?: string;
  sterilizer?: string;
  floorHeating?: string;
  roomFloorMaterials?: string;
  wallpaper?: true | '';
  swimmingPool?: true | '';
  gym?: true | '';
  yogaHall?: true | '';
}

export interface CommunityConstruction {
  buildHeight?: string;
  buildPropertyRight?: string;
  buildStructure?: string;
  /** Years joined by "|"; lists tell them as a list. */
  constructionYear?: string;
  landNum?: string;
  /** Square metres. */
  buildArea?: Amount;
  coveredArea?: Amount;
  exteriorWall?: string;
  electricType?: string;
  volumeRate?: Amount;
  /** Per cent. */
  greenRate?: Amount;
}

export interface CommunityParking {
  parkingNum?: Amount;
  parkingFeeUpper?: Amount;
  parkingFeeUnder?: Amount;
}

export interface CommunityFees {
  bathroomWaterFee?: Amount;
  hotWaterFee?: Amount;
  supplyType?: string;
  supplyFee?: Amount;
  gasFee?: Amount;
}

/** What is kept inside the record as text and written by operations of its own. */
export interface CommunityParts {
  /** Keys of facilities joined by "|". */
  facilities?: string;
  /** JSON texts of lists of `AlbumGroup`. */
  photoInfo?: string;
  videoInfo?: string;
  /** JSON text of a list of `ExplainVideo`. */
  explainInfo?: string;
  /** JSON text of a `BuildingPicture`. */
  buildingPicInfo?: string;
  /** JSON text of a list of `PresaleCertificate`. */
  advanceSaleNumInfo?: string;
  /** JSON text of `AroundPlaces`. */
  aroundDeviceInfo?: string;
}

/** A community as its own pages read it; with `selectColumns` only what was asked for. */
export interface CommunityDetail
  extends HouseDetail,
    CommunityHead,
    CommunityAddress,
    CommunityEstate,
    CommunityConstruction,
    CommunityParking,
    CommunityFees,
    CommunityParts {
  averagePrice?: Amount;
  /** What is asked for on average: yuan for a square metre, and a month for a flat of two rooms. */
  saleAveragePrice?: Amount;
  '2avg'?: Amount;
  /** How complete the record is, up to 100. */
  perfectPoint?: number;
  isTop?: Amount;
  /** Only when asked for with `collectFlag`. */
  isCollect?: boolean;
  updateTime?: string;
  customerTagName?: string;
  levelName?: string;
  ownershipCodeName?: string;
  buildHeightName?: string;
  buildPropertyRightName?: string;
  buildStructureName?: string;
  exteriorWallName?: string;
  electricTypeName?: string;
  supplyTypeName?: string;
}

export type CommunityNo = { residentialQuarterNo: string };

export interface CommunityDetailQuery extends CommunityNo {
  collectFlag?: true;
  /** Columns as the database names them, joined by "|": "photo_info|home_page". */
  selectColumns?: string;
}

/** Without a type the fields of the page's head; 2 type, ownership and level; 3 the further names alone. */
export type CommunityHeadEdit = CommunityNo & CommunityHead & { type?: 2 | 3 };

export type NewCommunity = CommunityHead & CommunityAddress & Pick<CommunityConstruction, 'buildHeight'>;

/**
 * The values that the user's company has entered, by field. Users of all companies but the platform's may change a
 * filled field only while its value is among these. Those of an address belong together; for albums they are the `uid`s
 * of the media.
 */
export type ContributionRecord = Record<string, readonly Amount[] | undefined>;
