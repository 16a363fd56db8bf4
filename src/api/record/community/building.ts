import type { Amount } from '../amount';
import type { EmployeeRecord } from '../organization/employee';
import type { CommunityNo } from './communityDetail';
import type { RoomLayoutRecord } from './roomLayout';

interface BuildingFacts {
  /** Units, floors, and of each unit the lifts and the households on a floor. */
  unitNum?: Amount;
  floorTotal?: Amount;
  liftNum?: Amount;
  floorNum?: Amount;
  /** 1 when there is a lift. */
  liftFlag?: 0 | 1;
  saleStatus?: string;
  /** Employee ids joined by "|"; the `Names` may lack some of them. */
  manager?: string;
  /** JSON text of `BuildingRules`. */
  buildingRule?: string;
  /** JSON text of a list of `RoomPosition`. */
  unitInfo?: string;
}

/** One building of a community. */
export interface BuildingRecord extends BuildingFacts {
  id: string;
  buildingNo: string;
  residentialQuarterNo?: string;
  /** "001", or free text where the rules say so; two buildings can have the same name. */
  buildingName?: string;
  /** 1 hides it from the picture of the buildings. */
  picShow?: 0 | 1;
  saleStatusName?: string;
  /** A list when there are several. */
  managerInfo?: Partial<EmployeeRecord> | Partial<EmployeeRecord>[];
}

export const unsold = 'KV602524293242290176533';

/** How the names of a building, its units and its rooms are written. */
export interface BuildingRules {
  /** 1 a number with `buildingUnit` after it, 2 free text. */
  nameRule: '1' | '2';
  buildingUnit: '幢' | '栋' | '弄';
  /** 1 digits, 2 letters, 3 一二三, 4 甲乙丙. */
  unitRule: '1' | '2' | '3' | '4';
  /** 1 601, 2 0601, 3 6-01, 4 6-A, 5 6A, 6 06A. */
  roomRule: '1' | '2' | '3' | '4' | '5' | '6';
}

/** A place on the floors of one unit, with copies from the layout that all homes there have. */
export interface RoomPosition
  extends Partial<Pick<RoomLayoutRecord, 'roomLayoutNo' | 'area' | 'room' | 'board' | 'toilet' | 'totalPrice'>> {
  /** Both from 1; places are counted within their unit. */
  unit: number;
  index: number;
}

/** One page has room for all buildings of a community. */
export type BuildingQuery = CommunityNo & { size: 999 };

export type NewBuilding = CommunityNo & BuildingFacts & { buildingName: string };

/** Buildings that differ in their names only. */
export interface NewBuildings extends CommunityNo {
  /** Numbers from 100 on go as such. */
  buildingNameList: (string | number)[];
  hbFloorInfoDTO: BuildingFacts;
}

/** What is left out stays. */
export type BuildingEdit = { buildingNo: string } & Partial<NewBuilding> & Pick<BuildingRecord, 'picShow'>;
