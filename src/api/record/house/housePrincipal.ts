import type { EmployeeRecord } from '../organization/employee';

/** An employee who is responsible for a house. */
export interface HousePrincipal {
  employeeId: string;
  employeeIdInfo?: Partial<EmployeeRecord>;
  companyId?: string;
  /** Roles joined by "|"; see `principalRole`. */
  tag?: string;
  /** Yesterday's points. */
  integral?: number;
  time?: string;
}

export const principalRole = { guide: '0', companion: '1', outdoor: '2', extension: '3' };

export interface PrincipalQuery {
  /** The number of a community (`type` 1) or a new house (2). */
  no: string;
  type: 1 | 2;
}
