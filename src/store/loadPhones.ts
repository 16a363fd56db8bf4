import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import { updateInfo } from './section/commonInfo';
import { store } from './store';

/** Shared by all requests, so that only the newest response counts, even when another user has signed in meanwhile. */
const cancelFlag: CancelFlag = {};

/** Reads the numbers from which the user can call; those that are known stay when that fails. */
export const loadPhones = () =>
  request({
    fetchName: 'selfPhone',
    cancelFlag,
    success(found) {
      const phones = found.map(({ belongAddress, phoneNo, displayType }) => ({ belongAddress, phoneNo, displayType }));
      store.dispatch(updateInfo({ phones }));
    },
    fail({ message }) {
      if (!store.getState().commonInfo.phones?.length) Toast.failedLoad(message);
    },
  });

/** Forgets the numbers, and cancels a request for them that is still running. */
export function dropPhones() {
  cancelFlag.cancel?.();
  store.dispatch(updateInfo({ phones: [] }));
}
