import type { Amount } from '../amount';
import type { EmployeeInfo } from '../customer/customer';
import type { RoomCounts } from '../house/housePlace';

/** How far the search for customers who may be the visitor has come; empty or 0 before it is started. */
export const suspectSearch = { running: 1, done: 3 } as const;

/** The `relevanceId` that lists give a shared lead which this agent can't take any more. */
export const takenByOthers = 'KY';

/** Why a lead can't be unlocked: the account has too few coins. */
export const tooFewCoins = 121001;

/** The house that a lead came from, as the `Names` of the response tell it. */
export interface LeadHouse {
  name?: string;
  residentialQuartersName?: string;
  homePage?: string;
  secondHouseNo?: string;
  newHouseNo?: string;
  residentialQuarterNo?: string;
  /** 1 for sale, 2 to let, 3 both. */
  transactionType?: Amount;
  /** Yuan for a square metre. */
  averagePrice?: Amount;
  /** Ten thousand yuan. */
  salePriceSum?: Amount;
  /** Yuan a month. */
  rentPriceSum?: Amount;
  /** Square metres. */
  houseArea?: Amount;
  houseAreaMin?: Amount;
  houseAreaMax?: Amount;
  roomlayoutRoom?: RoomCounts;
  /** Rooms, halls and further counts: "3-2-1". */
  roomlayout?: string;
  /** Ten thousand yuan. */
  commissionMin?: Amount;
  commissionMax?: Amount;
  areaName?: string;
  businessName?: string;
}

interface LeadPlace {
  cityCode?: string;
  areaCode?: string;
  businessCode?: string;
}

/** The visitor's phone and entry page, as the JSON text `extend` of a lead tells them. */
export interface LeadExtend {
  phoneInfo?: { brand?: string; platform?: string; version?: string };
  alias?: string;
}

/** The record that a lead was made from. Which fields there are depends on its kind; flags may be texts. */
export interface LeadDetail extends LeadPlace {
  /** Its own id. */
  id?: Amount;
  phone?: string;
  phoneLocation?: string;
  cityCodeName?: string;
  areaCodeName?: string;
  businessCodeName?: string;
  houseNo?: string;
  houseNoInfo?: LeadHouse;
  residentialQuarterNo?: string;
  residentialQuarterNoInfo?: LeadHouse;
  houseName?: string;
  /** The company that the lead was given to. */
  companyId?: string;
  companyIdName?: string;
  /** Code of the site or mini program; `platformName` tells its name. */
  application?: string;
  createTime?: string;
  updateTime?: string;
  relevanceId?: string;
  shareFlag?: Amount;
  /** The page by which the visitor came. The visitor's browser sends it, so it can be any text. */
  url?: string;
  domainAlias?: string;
  /** JSON text of a `LeadExtend`. */
  extend?: string;
  latitude?: Amount;
  longitude?: Amount;
  /** Seconds on the site. */
  footmarkDuration?: number;

  // Calls.
  callRecordNo?: string;
  calledRecordNo?: string;
  callNumber?: string;
  calledNumber?: string;
  /** The advertised or the virtual number. */
  number?: string;
  /** Set for a number that was lent for this call. */
  numberFlag?: Amount;
  extensionNumber?: string;
  /** Seconds. */
  callTime?: Amount;
  callState?: '已接通' | '未接通';
  startTime?: string;
  endTime?: string;
  employeeId?: string;
  employeeIdInfo?: EmployeeInfo & { employeeId?: string; companyName?: string };
  sourceId?: string;
  remarks?: string;
  markStatus?: string;
  markStatusName?: string;

  // Appointments and users of the firm's sites.
  appointmentNo?: string;
  appointmentTime?: string;
  /** Key of `AppointType`. */
  appointmentType?: Amount;
  customerName?: string;
  profilePhoto?: string;
  customerNo?: string;
  question?: string;
  loginLastTime?: string;

  // Visitors caught with a phone number.
  resourceNo?: string;
  /** When the visit was. */
  accessTime?: string;
  /** 1 with the real phone number, else the number is virtual. */
  trueFlag?: Amount;
  payFlag?: Amount;
  /** Key of `leadMarks`. */
  markLevel?: Amount;
  operFlag?: Amount;
  /** The channel of promotion, 1 to 4. */
  promotionFlag?: Amount;
  footmarkFlag?: Amount;
  footmarkCount?: Amount;
  /** Parts joined by "|", "0" for one that isn't known; `ipPlaces` reads it. */
  ipAddress?: string;
  ip?: string;
  /** The search for customers who may be the visitor, see `suspectSearch`, and how many it found. */
  suspectFlag?: Amount;
  suspectNum?: Amount;
  /** The same by the visitor's address. */
  suspectFlag2?: Amount;
  suspectNum2?: Amount;
  /** When and by whom the lead was unlocked. */
  suspectTime?: string;
  suspectEmployeeId?: string;
  suspectEmployeeIdInfo?: EmployeeInfo;

  // Requests for a franchise.
  joinNo?: string;
  name?: string;
  /** Key of `JoinType`. */
  joinType?: Amount;

  // Owners and seekers of houses; each kind has a number of its own.
  shForSaleNo?: string;
  shSaleNo?: string;
  shForRentNo?: string;
  shRentNo?: string;
  /** The listing that was made of it. */
  secondHouseNo?: string;
  buildingName?: string;
  unitNumber?: Amount;
  roomNumber?: Amount;
  houseArea?: Amount;
  roomlayout?: string;
  orientation?: string;
  orientationName?: string;
  /** Ten thousand yuan: the wished and the net price. */
  saleFloorPriceSum?: Amount;
  salePriceSum?: Amount;
}

/** A lead of the lead pool. */
export interface CornucopiaItem extends LeadPlace {
  /** In lists the detail's id, "|" and `keyType`; the `cornucopia` signal names leads by it. */
  id: string;
  type: Amount;
  subType?: Amount;
  /** Added by lists: "4-0", in most cases one of `resourceTypes`. */
  keyType?: string;
  detail?: LeadDetail;
  poolNo?: string;
  /** The customer or the listing that it has become; several are joined by "|" or listed. */
  relevanceId?: string | string[];
  /** Set when single agents may take the lead too; then how often in all, and how often still. */
  shareFlag?: Amount;
  changeTotalNum?: Amount;
  changeRemainingNum?: Amount;
  /** Single agents who have taken it. */
  personalEmployeeId?: string | string[];
  /** The records that the user has made of the lead. Only the detail has them. */
  personalRelevanceId?: string[];
  houseName?: string;
  phone?: string;
  phoneLocation?: string;
  companyId?: string;
  companyIdName?: string;
  updateTime?: string;
  /** Only the detail has it. */
  resourcePoolBean?: { searchKeyword?: string };

  // Added by lists.
  /** How many times a shared lead was taken. */
  transferCount?: number;
  markLevel?: Amount;
  /** 1 once it is unlocked. */
  payFlag?: Amount;
  suspectTime?: string;
  suspectEmployeeIdInfo?: EmployeeInfo;
}
