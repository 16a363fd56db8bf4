import type { Amount } from '../amount';

// What a listing keeps as JSON texts. Fields are dictionary ids where nothing else is said; what nobody chose is empty
// or missing.

export type Flag = 0 | 1;

export interface KeyDetails {
  keyType?: string;
  keyName?: string;
  keyNo?: string;
  /** The employee who holds it. */
  keyOwner?: string;
}

/** The state in which a home is sold. */
export interface SaleState {
  houseSituation?: string;
  watchSituation?: string;
  furniture?: string;
  /** Free text. */
  remark?: string;
  isPublic?: Flag;
  pattern?: string;
  loans?: string;
  /** What is left of the loan, in units of ten thousand yuan. */
  leftPrice?: Amount;
  isMortgage?: string;
  isAdvanceFund?: string;
  commission?: string;
  hasSchool?: string;
  /** "2026-10-01" */
  schoolTime?: string;
  handInTime?: string;
  accountInfo?: string;
  isSign?: Flag;
  saleCycle?: string;
}

/** Written by three editors: each replaces its own keys of what is stored then. */
export interface RentTerms {
  rentDuration?: string;
  rentType?: string;
  rentSituation?: string;
  rentTime?: string;
  /** Free text. */
  remark?: string;

  /** "2026-10-01" */
  checkTime?: string;
  /** 1 men, 2 women, empty for anybody. */
  rentLimit?: 1 | 2 | '';
  remould?: Flag;
  commission?: string;
  /** Per cent. */
  rate?: number | '';
  property?: string;
  /** Yuan a month for a square metre. */
  propertyFee?: number | '';

  services?: RentFacility[];
}

export const rentFacilities = {
  bed: '床',
  broadband: '宽带',
  tv: '电视',
  refrigerator: '冰箱',
  airConditioner: '空调',
  waterHeater: '热水器',
  kitchenHood: '抽烟机',
  elevator: '电梯',
  sofa: '沙发',
  inductionCooker: '电磁炉',
  microwaveOven: '微波炉',
  closet: '衣柜',
  heating: '暖气',
  gasStove: '燃气灶',
  washingMachine: '洗衣机',
  naturalGas: '天然气',
};

export type RentFacility = keyof typeof rentFacilities;

export interface Parking {
  stallType?: string;
  garageType?: string;
  remark?: string;
}

export interface ListingReview {
  title?: string;
  desc?: string;
}

export interface OwnerRecommendation {
  info?: string;
}
