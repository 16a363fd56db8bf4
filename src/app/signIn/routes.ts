import { createElement } from 'react';
import { isApproval } from '@/api/appConfig';
import { type RouteEntry, screen } from '@/components/ui/screen/route';
import { Login } from './Login';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Login: undefined;
      AccountLogin: undefined;
      PhoneLogin: undefined;
      Forget: undefined;
      /** `code` is the WeChat sign-in code of the identity to bind. */
      BindAccount: { code: string };
      PersonRegister: undefined;
      /** `token` is the new account's. */
      AdditionInfo: { token: string };
    }
  }
}

/** In the start bundle, but its module runs only when it is first rendered. */
const login: RouteEntry = {
  path: 'Login',
  title: '登录页',
  component: (props) => createElement(Login, props),
};

/** For the signed-out user; the first one opens. Store reviewers sign in by account. */
export const loginRoutes: RouteEntry[] = [
  ...(isApproval ? [] : [login]),
  screen('AccountLogin', '账号登录', () => import('./AccountLogin')),
  screen('PhoneLogin', '手机号登录', () => import('./PhoneLogin')),
  screen('Forget', '忘记密码', () => import('./Forget')),
  screen('BindAccount', '绑定账号', () => import('./BindAccount')),
  screen('PersonRegister', '个人注册', () => import('./register/PersonRegister')),
  screen('AdditionInfo', '补充信息', () => import('./register/AdditionInfo')),
];
