import type { PhoneEntry } from '@/api/record/app/signIn';
import { type CancelFlag, request } from '@/api/request';
import { updateInfo } from './section/commonInfo';
import { store } from './store';

/** Shared by all calls, so that only the newest answer counts, even when another user has signed in meanwhile. */
const cancelFlag: CancelFlag = {};

/** Reads the numbers from which the user can call; after a failure there are none. */
export function loadPhones() {
  let phones: PhoneEntry[] = [];
  request({
    fetchName: 'selfPhone',
    cancelFlag,
    success(found) {
      phones = found.map(({ belongAddress, phoneNo, displayType }) => ({ belongAddress, phoneNo, displayType }));
    },
    final: () => store.dispatch(updateInfo({ phones })),
  });
}

/** For users who have no numbers to call from. */
export function dropPhones() {
  cancelFlag.cancel?.();
  store.dispatch(updateInfo({ phones: [] }));
}
