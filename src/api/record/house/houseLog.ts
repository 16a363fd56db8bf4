import type { EmployeeRecord } from '../organization/employee';

/** One change of a house's record. */
export interface HouseLog {
  id: string;
  createTime?: string;
  createId?: string;
  createIdInfo?: Partial<EmployeeRecord>;
  /** What has changed. */
  remarks?: string;
  remark?: string;
}
