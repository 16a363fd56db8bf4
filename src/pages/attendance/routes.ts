import type { RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Attendance: undefined;
    }
  }
}

export const attendanceRoutes: RouteEntry[] = [];
