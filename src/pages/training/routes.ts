import type { RouteEntry } from '@/components/ui/screen/route';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Opens at a section where `videoNo` names one. */
      CourseDetail: { id: string; videoNo?: string };
      /** `type` is the place in the app that courses are linked to. */
      LearningSetting: { type: string };
    }
  }
}

export const trainingRoutes: RouteEntry[] = [];
