import type { RoleQuery } from '@/api/record/organization/role';
import { useRecord } from '@/components/record/useRecord';
import { useRefreshListener } from '@/store/useRefreshListener';

/** One role, as it is after every change to it. */
export function useRole(params: RoleQuery) {
  const role = useRecord({ fetchName: 'roleDetail', params });
  useRefreshListener('role', role.refresh);
  return role;
}
