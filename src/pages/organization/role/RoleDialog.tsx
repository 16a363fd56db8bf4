/*
 * Asks for the name of a new role and creates it, either empty or as a copy of another one. A copy
 * starts from the shown name with "-1" added; a blank name cannot be saved.
 */
import type { RoleRecord } from '@/api/record/organization/role';
import { shownName } from './RoleCard';
import { TextSheet } from './TextSheet';

interface RoleDialogProps {
  visible: boolean;
  /** Missing for a role that begins without rights. */
  copied?: RoleRecord;
  onClose(): void;
}

/** Names a new role. */
export const RoleDialog = ({ copied, ...sheet }: RoleDialogProps) => (
  <TextSheet
    {...sheet}
    isComplete={(roleName) => Boolean(roleName.trim())}
    title={copied ? '复制角色' : '新增角色'}
    label="角色名称"
    about={[copied?.roleId]}
    opened={copied && `${shownName(copied)}-1`}
    save={(roleName, write) => {
      // The source is told by its id, as the name typed here belongs to the new role.
      if (copied) write({ fetchName: 'copyRole', params: { roleId: copied.roleId, roleName } });
      else write({ fetchName: 'addRole', params: { roleName } });
    }}
  />
);
