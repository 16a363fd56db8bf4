import { createSelector } from 'reselect';
import { platformCompanyId } from '@/api/appConfig';
import type { UserInfo } from '@/api/record/app/signIn';
import type { State } from './section/sections';
import { useAppState } from './store';

const nobody: Partial<UserInfo> = {};

const appInfo = createSelector(
  [
    (state: State) => state.loginInfo,
    (state: State) => state.deviceInfo,
    (state: State) => state.commonInfo,
    (state: State) => state.systemInfo.barHeight,
    (state: State) => state.systemInfo.screenHeight,
  ],
  (loginInfo, deviceInfo, commonInfo, barHeight, screenHeight) => {
    const userInfo = loginInfo?.userInfo ?? nobody;
    return {
      isAdmin: userInfo.loginName === 'admin',
      deviceInfo,
      userInfo,
      deptTree: loginInfo?.deptTree ?? [],
      isPlatform: userInfo.companyId === platformCompanyId,
      avatar: userInfo.photo,
      // The id and name of the user's company, its short name, the id of the department, the user's own id and name.
      cId: userInfo.companyId,
      cName: userInfo.companyName,
      aName: userInfo.companyAlias,
      dId: userInfo.departmentId,
      eId: userInfo.employeeId,
      eName: userInfo.name,
      barHeight,
      screenHeight,
      ...commonInfo,
    };
  },
);

/** The signed-in user and what the screens share. */
type AppInfo = ReturnType<typeof appInfo>;

/** Returns the whole `AppInfo`, or with `pick` one value: then only a change of that value renders again. */
export function useAppInfo(): AppInfo;
export function useAppInfo<Picked>(pick: (info: AppInfo) => Picked): Picked;
export function useAppInfo<Picked>(pick?: (info: AppInfo) => Picked) {
  return useAppState((state) => (pick ? pick(appInfo(state)) : appInfo(state)));
}
