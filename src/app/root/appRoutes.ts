import { createElement } from 'react';
import { attendanceRoutes } from '@/pages/attendance/routes';
import { callRoutes } from '@/pages/call/routes';
import { communityRoutes } from '@/pages/community/routes';
import { customerRoutes } from '@/pages/customer/routes';
import { followRoutes } from '@/pages/follow/routes';
import { homeRoutes } from '@/pages/home/routes';
import { marketingRoutes } from '@/pages/marketing/routes';
import { newHouseRoutes } from '@/pages/newHouse/routes';
import { organizationRoutes } from '@/pages/organization/routes';
import { resourceRoutes } from '@/pages/resource/routes';
import { secondHouseRoutes } from '@/pages/secondHouse/routes';
import { settingRoutes } from '@/pages/setting/routes';
import { trainingRoutes } from '@/pages/training/routes';
import { viewingRoutes } from '@/pages/viewing/routes';
import { Home } from '../home/Home';
import { registered } from './screenOf';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Home: undefined;
    }
  }
}

/** Signed in: the first route is the one that opens. */
export const appRoutes = registered([
  {
    path: 'Home',
    title: '主页',
    // Comes with the first script, and runs when it is drawn.
    component: (props) => createElement(Home, props),
  },
  ...resourceRoutes,
  ...communityRoutes,
  ...newHouseRoutes,
  ...secondHouseRoutes,
  ...organizationRoutes,
  ...customerRoutes,
  ...followRoutes,
  ...homeRoutes,
  ...marketingRoutes,
  ...attendanceRoutes,
  ...trainingRoutes,
  ...viewingRoutes,
  ...callRoutes,
  ...settingRoutes,
]);
