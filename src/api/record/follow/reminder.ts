import type { ImageSource } from '../../value/toUri';

export const remindStatuses = { notBegun: 0, due: 1, completed: 2 } as const;

/** A collaborative reminder: one or two employees are to look after a customer at a given time. */
export interface ReminderRecord {
  id?: string;
  remindNo?: string;
  /** 1 about a customer. */
  remindType?: number;
  /** The customer's `myCustomerNo`. */
  relatedNo?: string;
  relatedNoInfo?: { contactsBase?: string };
  /** "2026-03-01 09:30:00" */
  remindTime?: string;
  /** How many minutes before, joined by "|". */
  preStartRemind?: string;
  /** 1 repeats it every ten minutes once it is due. */
  forceRemind?: number;
  /** 1 when only a call closes it. */
  callLimit?: number;
  /** One or two, joined by "|". */
  remindEmployeeId?: string;
  /** A new house to recommend. */
  recommendNo?: string;
  remark?: string;
  /** A value of `remindStatuses`. */
  remindStatus?: number;
}

/** Who is reminded, as the `Names` of the response tell it. */
export interface RemindedEmployee {
  employeeId?: string;
  name?: string;
  photo?: string | ImageSource;
  companyAlias?: string;
  departmentName?: string;
}

export interface ReminderQuery {
  remindStatusList?: number[];
  startTime?: string;
  endTime?: string;
  /** Joined by "|". */
  remindEmployeeId?: string;
  departmentId?: string;
  /** With `type` 1 the reminders about one customer. */
  relatedNo?: string;
  type?: 1;
  orders?: { asc: boolean; column: string }[];
  size?: number;
}
