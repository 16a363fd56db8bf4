import type { EmployeeInfo } from '../customer/customer';

/** Where some employees were between two times. */
export interface TraceQuery {
  employeeIds: string[];
  startTime: string;
  endTime: string;
}

export interface TracePoint {
  id: string;
  employeeId: string;
  employeeIdInfo?: EmployeeInfo;
  startTime?: string;
  /** JSON text with an `address`. */
  position?: string;
  latitude: number | string;
  longitude: number | string;
}
