import { soloCompanyId, urlConfig } from '@/api/appConfig';
import type { LoginInfo, UserInfo } from '@/api/record/app/signIn';
import type { Names } from '@/api/record/names';
import { session } from '@/api/session';
import { portraitOf } from '@/api/value/toUri';
import { push } from '@/platform/push';
import { dropPhones, loadPhones } from '@/store/loadPhones';
import { treeToMap } from '@/store/rights';
import { setAuth } from '@/store/section/authInfo';
import { updateInfo } from '@/store/section/commonInfo';
import { setInfo as setCity } from '@/store/section/currentCity';
import { login } from '@/store/section/loginInfo';
import { setTempCity } from '@/store/section/tempCity';
import { store } from '@/store/store';
import { startReporter } from './startReporter';

/** Every way to sign in or to register ends here: the backend's response becomes the signed-in user. */
export function handleLoginSuccess(result: LoginInfo, names: Names) {
  // Somebody has signed in meanwhile: a late response to an earlier try must not replace them.
  if (store.getState().loginInfo) return;
  const { companyId, unionId, cityCode, mainCityCode } = result.userInfo ?? {};
  const isSolo = companyId === soloCompanyId;
  // What still came for the former user: their numbers, and a notification that was tapped while nobody was signed in.
  dropPhones();
  push.clear().catch((error) => console.log('push', error));
  store.dispatch(
    updateInfo({
      dontReminderPay: false,
      hiddenHelper: false,
      showIntro: Boolean(unionId),
      showBindWechat: !unionId,
      didCallInfo: false,
      AISeatInfo: '',
      AITaskId: '',
      RecordLookId: '',
      unReadNoticeCount: 0,
      unReadMsgCount: 0,
      unReadNoticeCountDetail: {},
      isSolo,
    }),
  );
  store.dispatch(setAuth(result.dataScope ?? {}));
  store.dispatch(setCity(cityCode || mainCityCode || ''));
  store.dispatch(setTempCity(null));
  // Last: the signed-in screens replace this one at once and find the rest in place.
  store.dispatch(
    login({
      ...result,
      userInfo: completed(result.userInfo, names),
      deptMap: treeToMap(result.deptTree),
      baseUrl: session.baseUrl || urlConfig.ppe,
    }),
  );
  if (!isSolo) loadPhones();
  void startReporter();
}

/** The response names the user only by id; its `Names` tell the rest. */
function completed(answered: UserInfo, names: Names): UserInfo {
  const user = { ...answered };
  const referrer = names[user.referralEmployeeId ?? ''];
  if (!user.recommendName && referrer) user.recommendName = referrer.name;
  const entry = names[user.employeeId];
  if (!entry) return user;
  const { photo, gender } = entry;
  return { ...user, ...entry, photo: portraitOf(photo, gender), ...(photo && { avatar: photo }) } as UserInfo;
}
