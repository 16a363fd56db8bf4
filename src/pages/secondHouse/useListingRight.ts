import { menuConfig } from '@/api/appConfig';
import { usePermission } from '@/store/rights';

const paths = {
  /** See the whole room number. */
  fullRoom: 'PA1664521707173093378',
  /** Choose another room. */
  roomKey: 'PA1650366313782181890',
  /** Renew the date on which the owner asked for the sale. */
  entrustDate: 'PA1650366313782181890',
};

/** Whether the user has one of the special rights on listings. */
export const useListingRight = (key: keyof typeof paths) =>
  usePermission(menuConfig.secondHouseDetail, { pathId: paths[key], key });
