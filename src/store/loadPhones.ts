import type { PhoneEntry } from '@/api/record/app/signIn';
import { type CancelFlag, request } from '@/api/request';
import { updateInfo } from './section/commonInfo';
import { store } from './store';

/** Of several answers, also those for users one after the other, only the newest counts. */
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

/** For a user who has none. */
export function dropPhones() {
  cancelFlag.cancel?.();
  store.dispatch(updateInfo({ phones: [] }));
}
