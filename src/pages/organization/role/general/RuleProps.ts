import type { RoleAuthConfig } from '@/api/record/organization/role';

/** What every general rule of a role is shown with. */
export interface RuleProps {
  roleId: string;
  rules: Partial<RoleAuthConfig>;
  /** The user can't change the rules. */
  locked: boolean;
}
