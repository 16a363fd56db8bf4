import type { ImageSource } from '../../value/toUri';
import type { ContactBase, EmployeeInfo } from '../customer/customer';
import type { HousePlace, RoomCounts } from '../house/housePlace';

/** What the customer wants: to buy, to rent, or either. */
export const tradeTypes = { buy: 1, rent: 2, either: 3 } as const;

/** The dictionaries of a viewing's state and of its approval. */
export const lookStatusDictionary = 'KV636873388538724352908';
export const approvalDictionary = 'KV63687375904256819249';

export const approvalStatuses = {
  /** Never submitted, or withdrawn. */
  open: 'KV636873801975463936996',
  underReview: 'KV636873842031067136816',
  approved: 'KV63687391701263974435',
  rejected: 'KV636873869205962752390',
} as const;

/** A viewing: an agent shows a customer a house. */
export interface TakeLookRecord {
  id: string;
  lookId: string;
  /** A day, written as a time at midnight. */
  lookDate?: string;
  employeeId?: string;
  employeeIdInfo?: EmployeeInfo;
  /** One of `tradeTypes`. */
  tradeType?: number | string;
  lookStatus?: string;
  lookStatusName?: string;
  /** One of `approvalStatuses`. */
  approvalStatus?: string;
  approvalStatusName?: string;
  /** Colleagues who came along, by ids joined by "|". */
  keepEmployeeId?: string;
  keepEmployeeIdName?: string;
  /** The first of them who has a name, and the pictures of all; the lists that show them fill them in. */
  keepName?: string;
  keepPhotos?: (string | undefined)[];
  /** JSON text of an `ApprovalInfo`. */
  approvalInfo?: string;
  /** Who has decided on it; filled in by lists too. */
  approver?: Approver;
  /** Begins with "BNH" or "SH". */
  houseNo?: string;
  residentialQuartersName?: string;
  createTime?: string;
}

/** A viewing with what only its own page tells. */
export interface TakeLookDetail extends TakeLookRecord {
  customerId?: string;
  customerIdInfo?: ViewedCustomer;
  departmentId?: string;
  /** The departments of the colleagues who came along, joined by "|". */
  keepDepartmentId?: string;
  houseDetail?: ViewedHouse;
  /** JSON text of a list of `SignInEntry`. */
  lookSign?: string;
  /** JSON text of a list of `RecordingEntry`. */
  lookRecording?: string;
  /** JSON text of a list of `AttachmentGroup`. */
  attachment?: string;
  createId?: string;
  createIdInfo?: EmployeeInfo;
  updateTime?: string;
}

interface ViewedCustomer {
  customerAvatar?: string;
  /** JSON text of a `ContactBase`. */
  contactsBase?: string | ContactBase;
  entrustDate?: string;
  followDate?: string;
  intentionKvName?: string;
  statusName?: string;
}

export interface ViewedHouse extends HousePlace {
  homePage?: string;
  residentialQuartersName?: string;
  alias?: string;
  /** Yuan for a square metre, of a new house and of a listing. */
  averagePrice?: number | string;
  salePriceAvg?: number | string;
  sellStatusName?: string;
  houseAreaMin?: number;
  houseAreaMax?: number;
  houseArea?: number;
  roomlayoutRoom?: RoomCounts;
  /** Rooms, halls and toilets joined by "-". */
  roomlayout?: string;
  decorateTypeName?: string;
}

/** Who asked for the approval of a viewing and who decided on it, by employee ids. Empty after a withdrawal. */
export interface ApprovalInfo {
  applicant?: string;
  /** A day: "2024/05/01". */
  applicantTime?: string;
  /** Missing until somebody has decided. */
  approver?: string;
  /** Why it was rejected. */
  reason?: string;
}

export interface RecordingEntry {
  uid: string;
  src: string;
  /** Seconds. */
  duration?: number;
  employeeId?: string;
}

export const signInLabels = { start: '起点', manual: '手动' } as const;

/** Where and when somebody was on a viewing. */
export interface SignInEntry {
  addressName?: string;
  /** One of `signInLabels`. */
  label?: string;
  createTime?: string;
  employeeId?: string;
  latitude: number;
  longitude: number;
  /** Only what was entered by hand has a remark and pictures. */
  remark?: string;
  src?: string[];
}

interface Approver {
  name?: string;
  photo?: string | ImageSource;
}

/** What narrows a list of viewings; several values are joined by ",". */
export interface TakeLookQuery {
  customerId?: string;
  /** The viewings of a house. */
  houseNo?: string;
  /** The empty text asks for those of all companies, which only the platform's staff gets. */
  companyId?: string;
  fuzzy?: string;
  employeeId?: string;
  departmentId?: string;
  keepEmployeeId?: string;
  keepDepartmentId?: string;
  startTime?: string;
  endTime?: string;
  tradeType?: string;
  lookStatus?: string;
  approvalStatus?: string;
  current?: number;
  size?: number;
}

export interface NewTakeLook {
  customerId: string;
  employeeId: string;
  houseNo: string;
  /** Joined by "|"; the empty text where nobody comes along. */
  keepEmployeeId: string;
  lookDate: string;
  /** JSON text of one `SignInEntry`. */
  lookSign: string;
  tradeType: number;
}

/** Clears the companions of a viewing. */
export const noCompanions = '$';

export interface TakeLookEdit {
  lookId: string;
  lookDate?: string;
  tradeType?: number | string;
  customerId?: string;
  houseNo?: string;
  /** Joined by "|", or `noCompanions`. */
  keepEmployeeId?: string;
  approvalStatus?: string;
  approvalInfo?: string;
  /** What the viewing's log says of the change. */
  log?: string;
}

/** How often a house was shown: in all and by the user's company, and by how many companies. */
export interface TakeLookCounts {
  lookListings?: number;
  lookCompany?: number;
  companyTakesLook?: number;
}
