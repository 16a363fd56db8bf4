/** The check of many phone numbers at once. */
export interface PhoneVerifyTask {
  id: string;
  taskNo: string;
  createTime?: string;
  total?: number;
  /** Anything else than `phoneTaskStates` names is running too. */
  taskStatus?: number;
  /** JSON text of a list of `PhoneCount`. */
  statusInfo?: string;
}

export const phoneTaskStates = { running: 1, succeeded: 2, failed: 3 } as const;

/** How many numbers are of a kind. */
export interface PhoneCount {
  status: number;
  count: number | string;
}

/** What a number can turn out to be, in the order in which people read it. */
export const phoneKinds = [
  { status: 1, name: '实号' },
  { status: 0, name: '空号' },
  { status: 2, name: '停机' },
  { status: 3, name: '库无' },
  { status: 4, name: '沉默号' },
  { status: 5, name: '风险号' },
] as const;

export type PhoneKind = (typeof phoneKinds)[number]['status'];
