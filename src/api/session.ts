import type { DataScope } from './record/organization/dataScope';
import type { DeptMap, DeptNode } from './record/organization/department';

/**
 * The signed-in user's values for plain functions that have no store: kept in step with it by the
 * root. Components read the store, or the hooks over these.
 */
export const session = {
  /** Base address of the backend in use; empty means production. */
  baseUrl: '',
  /** Complete value of the `Authorization` header; empty while signed out. */
  token: '',
  /** Kind of network, or the cellular generation; empty until the user agreed to the terms. */
  netType: '',
  selfDept: '',
  selfEmpId: '',
  auth: {} as DataScope,
  deptMap: {} as DeptMap,
  deptTree: [] as DeptNode[],
  /** Partner of the open chat, or "all" while the conversation list shows: no banners for these. */
  chatId: '',
};
