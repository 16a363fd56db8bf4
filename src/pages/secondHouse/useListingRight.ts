import { usePermission } from '@/store/rights';

const menu = 'MU1648612531203133441';
const paths = {
  /** See the whole room number. */
  fullRoom: 'PA1664521707173093378',
  /** Choose another room. */
  roomKey: 'PA1650366313782181890',
  /** Say that the owner has asked for the sale anew. */
  entrustDate: 'PA1650366313782181890',
};

/** What only some may do with listings. */
export const useListingRight = (key: keyof typeof paths) => usePermission(menu, { pathId: paths[key], key });
