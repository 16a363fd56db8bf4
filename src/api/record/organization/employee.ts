import type { ImageSource } from '../../value/toUri';

/** An employee as the lists and pickers show one. */
export interface EmployeeRecord {
  id: string;
  employeeId: string;
  name?: string;
  photo?: ImageSource | string;
  gender?: '男' | '女';
  companyId?: string;
  companyName?: string;
  companyAlias?: string;
  departmentId?: string;
  departmentName?: string;
  isDeptManager?: boolean;
  isBroker?: boolean;
  roleName?: string;
  jobName?: string;
  jobLevelName?: string;
  userStatusName?: string;
  createTime?: string;
  /** Coins of a personal-edition user. */
  userBalance?: number;
  /** From the `Names` of the response. */
  employeeIdInfo?: Partial<EmployeeRecord>;
}

/** An employee as a filter or a form keeps one. */
export interface PickedEmployee {
  employeeId: string;
  name?: string;
  photo?: ImageSource | string;
}

/** What narrows a list of employees; several ids are joined by ",". */
export interface EmployeeQuery {
  size?: number;
  hideAdminFlag?: boolean;
  fuzzySearch?: string;
  companyId?: string;
  deptId?: string;
  employeeId?: string;
  jobLevel?: string;
  userStatus?: string;
  /** Only those who are still employed. */
  dimissionFlag?: boolean;
  startTime?: string;
  endTime?: string;
}
