import type { DataScope } from './record/organization/dataScope';
import type { DeptMap, DeptNode } from './record/organization/department';

/**
 * What plain functions read about the signed-in user and the network. `store.ts` copies the user's values here whenever
 * they change. Components read the store instead.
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
