import type { PlaceCodes } from '../app/place';
import type { EmployeeRecord } from './employee';

/** A department with those below it. */
export interface DeptNode {
  departmentId: string;
  name: string;
  children?: DeptNode[];
  [field: string]: unknown;
}

/** Department id to itself and every department below it. */
export type DeptMap = Record<string, string[] | undefined>;

/** A department as it is kept; those below it are asked for apart. */
export interface DepartmentRecord extends Partial<PlaceCodes> {
  id: string;
  /** The id by which everything else names the department. */
  departmentId: string;
  /** `noParent` at the top. */
  parentId: string;
  name: string;
  telephone?: string;
  /** The firm pays for calls, and not the employee. */
  callDeduction?: boolean;
  address?: string;
  latitude?: number;
  longitude?: number;
  childrenCount?: number;
  /** Several managers are joined by "|". */
  managerId?: string;
  managerIdInfo?: Partial<EmployeeRecord> | Partial<EmployeeRecord>[];
  /** How many people work there. */
  deptPersonnelSum?: number;
}

export const noParent = '0';

export interface DepartmentQuery {
  /** Counts those who have left too. */
  isResign: boolean;
  current?: number;
  size?: number;
  orders?: { asc: boolean; column: string }[];
}

type DepartmentFields = Omit<
  DepartmentRecord,
  'id' | 'departmentId' | 'parentId' | 'childrenCount' | 'managerId' | 'managerIdInfo' | 'deptPersonnelSum'
>;

export type NewDepartment = DepartmentFields & Pick<DepartmentRecord, 'parentId'>;
/** All that a list tells of it is sent back. */
export type DepartmentEdit = Omit<Partial<DepartmentRecord>, 'managerIdInfo'> & Pick<DepartmentRecord, 'id'>;
