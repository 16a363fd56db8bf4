import { menuConfig } from '@/api/appConfig';
import { usePermission } from '@/store/rights';

/** Whether the user may authorise login devices, or withdraw that. */
export const useDeviceRight = (key: 'confirm' | 'cancel') =>
  usePermission(menuConfig.login, { pathId: 'PA1550023905603035137', key });
