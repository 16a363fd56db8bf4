/*
 * Turns a viewing's departments and employees, both the kept ones and its own, into one permission
 * question.
 */
import { menuConfig } from '@/api/appConfig';
import type { TakeLookDetail } from '@/api/record/viewing/takeLook';
import { usePermission } from '@/store/rights';

/**
 * `'a|b'` gives `['a', 'b']`; a missing or empty string gives no ids.
 */
const idsOf = (ids?: string) => (ids ? ids.split('|') : []);
const known = (ids: readonly (string | undefined)[]) => ids.filter((id) => id !== undefined);

/** Whether the user may see a viewing's attachments or, with `originImg`, the original files. */
export function useAttachmentRight(viewing?: TakeLookDetail, status?: 'originImg') {
  const isAllowed = usePermission(menuConfig.takeLook, {
    pathId: 'PA1668898119599505410',
    key: 'attachment',
    depts: known([...idsOf(viewing?.keepDepartmentId), viewing?.departmentId]),
    empId: known([...idsOf(viewing?.keepEmployeeId), viewing?.employeeId]),
    status: status && [status],
  });
  // The permission hook runs even without a viewing, as hooks must run on each render; the answer
  // is then false.
  return Boolean(viewing) && isAllowed;
}
