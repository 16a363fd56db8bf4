import type { Operations } from '../../backend/operation';
import { records } from '../../backend/records';

/** What the firm demands of the phones that its staff work with; tests change it. */
export const demands = records(() => ({
  /** The lowest version of the client that is still served. */
  miniVersion: '1.7.2',
  /** Devices that may work without the permissions that the app demands. */
  whiteList: [] as string[],
}));

export const device: Operations = {
  checkVersion: { public: true, run: ({ firm }) => ({ miniVersion: demands(firm).miniVersion }) },
  checkWhite: { public: true, run: ({ params, firm }) => demands(firm).whiteList.includes(params.macAddress) },
};
