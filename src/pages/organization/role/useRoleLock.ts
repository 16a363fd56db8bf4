import { type RoleRecord, roleTypes } from '@/api/record/organization/role';
import { Toast } from '@/api/toast';
import { useAppInfo } from '@/store/useAppInfo';
import { useRole } from './useRole';
import { useRoleRight } from './useRoleRight';

/** Why the user can't change a role; empty where they can. */
type RoleLock = '' | '无权限' | '管理员' | '模板';

/** Users without the right get the answer before the role has loaded. */
export function useRoleLock(role: RoleRecord | undefined): RoleLock {
  const mayEdit = useRoleRight('edit');
  const isPlatform = useAppInfo((info) => info.isPlatform);
  if (!mayEdit) return '无权限';
  const type = Number(role?.roleType);
  if (type === roleTypes.administrator) return '管理员';
  return type === roleTypes.template && !isPlatform ? '模板' : '';
}

/** The lock by the role's id. A screen waits for `role`, which is missing when the user may edit no role anyway. */
export function useLockOf(roleId: string) {
  const role = useRole({ roleId, permissionFlag: true });
  const lock = useRoleLock(role.data);
  return { lock, role: lock === '无权限' ? undefined : role };
}

export const tellLock = (lock: RoleLock) =>
  Toast.show(lock === '无权限' ? '您暂无该无权限' : `该角色为${lock}角色，无法修改`);
