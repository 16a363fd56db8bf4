import type { RoleAuthConfig } from '@/api/record/organization/role';
import { type KeyChange, keysFirst } from '@/store/readFirst';

/** To write some general rules of a role, as they are set or, where undefined, lifted. */
export const changeRules = (roleId: string, rules: KeyChange<RoleAuthConfig>) => ({
  fetchName: 'editRole' as const,
  params: { roleId },
  readFirst: keysFirst('roleDetail', { roleId }, 'roleAuthConfig', rules),
});
