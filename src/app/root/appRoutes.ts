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
import { registered } from './screenOf';

/** Signed in: all that the home screen leads to. */
export const appRoutes = registered([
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
