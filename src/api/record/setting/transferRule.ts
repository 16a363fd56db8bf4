/** A rule by which the backend moves a department's customers by itself, once a date of theirs lies too far back. */
export interface TransferRule {
  /** When it was made, in milliseconds. */
  uid?: number;
  departmentId?: string;
  dateType?: DateType;
  exceededDays?: string;
  intentionKv?: string;
  /** The status that the customers have to have. */
  statusId?: string;
  /** Entries of the dictionary, joined by "|". */
  propertyType?: string;
  isGood?: '1' | '2';
  /** For rules that change a status: private or public customers. */
  attributeId?: '1' | '2';
  /** For rules that change a status: the new one. */
  changeToStatusId?: string;
  /** Switched off. */
  close?: boolean;
  /** Milliseconds. */
  updateTime?: number;
}

export const transferKinds = { toPublic: '1', changeStatus: '2' } as const;
export type TransferKind = (typeof transferKinds)[keyof typeof transferKinds];

/** Which date of a customer counts. */
export const dateTypes = [
  { key: '1', label: '最近更新日期' },
  { key: '2', label: '委托日' },
  { key: '3', label: '录入日' },
  { key: '4', label: '最晚通话日期' },
  { key: '5', label: '最后手动跟进日期' },
] as const;

type DateType = (typeof dateTypes)[number]['key'];

/** What `changeConfig` of a company's configuration holds. */
export interface ChangeConfig {
  autoChange?: { privateToPublic?: TransferRule[]; mcChangeStatus?: TransferRule[] };
}
