/** Whose figures a report shows, and of which time. */
export interface ReportFilter {
  /** 1 a company, 2 a department, 3 employees. */
  idType: 1 | 2 | 3;
  /** Several employees are joined by "|". */
  ids: string;
  /** "2026-03-10 00:00:00" */
  startTime: string;
  endTime: string;
}

type HouseKind = 'nh' | 'sh' | 'rd';

/** What a firm spent on leads and what became of them; a figure may be missing. Leads ask for new, second-hand houses or communities. */
export interface Consumption extends Partial<Record<`${HouseKind}${'Appointment' | 'Resource'}`, number>> {
  /** Of those, customers whom the firm had already. */
  repeatAppointment?: number;
  repeatResource?: number;
  /** Resources whose phone number was had. */
  resourceObtainedNumber?: number;
  /** Yuan. */
  totalConsumption?: number;
  transferredCustomer?: number;
  notTransferredCustomer?: number;
  /** Of the transferred customers. */
  notDialed?: number;
  notConnected?: number;
}
