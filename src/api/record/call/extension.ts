import type { EmployeeRecord } from '../organization/employee';

/** Calls to a project's extension reach the seats that it is bound to, unless one has paused it for itself. */
export const extensionStatuses = { inUse: 1, paused: 2 } as const;

export interface ExtensionBinding {
  /** Extension numbers of projects. */
  extNoList: string[];
  seatNo: string;
}

export interface ExtensionStatus extends ExtensionBinding {
  /** One of `extensionStatuses`. */
  status: 1 | 2;
}

/** Releases the listed extensions, or all of a seat; with `forceType` also those that no other seat has. */
export type ExtensionRelease =
  (ExtensionBinding & { type: 1 }) | { seatNo: string; forceType: boolean; type: 2; extNoList?: undefined };

/** A seat that an extension is bound to, with what is known of its employee. */
export interface BoundPerson extends Partial<EmployeeRecord> {
  seatNo?: string;
  distributeEmployeeId?: string;
}
