import type { RoleAuthConfig } from '@/api/record/organization/role';
import { type KeyChange, keysFirst } from '@/store/readFirst';

/** Parameters for `write` that set some general rules of a role; undefined lifts a rule. */
export const changeRules = (roleId: string, rules: KeyChange<RoleAuthConfig>) => ({
  fetchName: 'editRole' as const,
  params: { roleId },
  readFirst: keysFirst('roleDetail', { roleId }, 'roleAuthConfig', rules),
});
