import { menuConfig } from '@/api/appConfig';
import { usePermission } from '@/store/rights';

const paths = {
  /** Add and copy roles. */
  add: 'PA1550025121527570433',
  detail: 'PA1550025194198081538',
  /** Change a role's name and its rights. */
  edit: 'PA1550025043647733762',
  bind: 'PA1557564919016591362',
  unbind: 'PA1557565014961295362',
};

/** What the user may do with roles. */
export const useRoleRight = (key: keyof typeof paths) => usePermission(menuConfig.role, { pathId: paths[key], key });
