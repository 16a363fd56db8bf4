import { createElement } from 'react';
import { isApproval } from '@/api/appConfig';
import { lazyScreen, type RouteEntry } from '@/components/ui/screen/route';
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

/** Loaded with the first script, but run only when it is drawn. */
const login: RouteEntry = {
  path: 'Login',
  title: '登录页',
  component: (props) => createElement(Login, props),
};

/** For the signed-out user; the first one opens. Store reviewers sign in by account. */
export const loginRoutes: RouteEntry[] = [
  ...(isApproval ? [] : [login]),
  {
    path: 'AccountLogin',
    title: '账号登录',
    component: lazyScreen(() => import('./AccountLogin').then((m) => m.AccountLogin)),
  },
  {
    path: 'PhoneLogin',
    title: '手机号登录',
    component: lazyScreen(() => import('./PhoneLogin').then((m) => m.PhoneLogin)),
  },
  {
    path: 'Forget',
    title: '忘记密码',
    component: lazyScreen(() => import('./Forget').then((m) => m.Forget)),
  },
  {
    path: 'BindAccount',
    title: '绑定账号',
    component: lazyScreen(() => import('./BindAccount').then((m) => m.BindAccount)),
  },
  {
    path: 'PersonRegister',
    title: '个人注册',
    component: lazyScreen(() => import('./register/PersonRegister').then((m) => m.PersonRegister)),
  },
  {
    path: 'AdditionInfo',
    title: '补充信息',
    component: lazyScreen(() => import('./register/AdditionInfo').then((m) => m.AdditionInfo)),
  },
];
