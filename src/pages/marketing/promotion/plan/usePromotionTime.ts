import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { MarketingPlan } from '@/api/record/marketing/plan';
import type { PauseHourMap } from '@/api/record/marketing/schedule';
import type { Navigation } from '@/components/ui/screen/route';
import { useAnswer } from '@/store/useAnswer';
import { pausedHours, scheduleChange } from '../../schedule/promotionTime';
import { useUnsaved } from '../useUnsaved';

interface Edited {
  planIds: string[];
  paused: PauseHourMap;
}

/** Opens the promotion time of one or several plans, at first that of the first one, and stores what comes back. */
export function usePromotionTime(signal: 'schedule' | 'scheduleByPlanList') {
  const { key: opener } = useRoute();
  const navigation = useNavigation<Navigation>();
  /** Whose time it is, whatever is ticked by now. */
  const [planIds, setPlanIds] = useState<string[]>([]);
  const { unsaved, save } = useUnsaved<Edited>();
  useAnswer(signal, opener, (paused) =>
    save({ planIds, paused }, { fetchName: 'editPlan', params: { planIds, schedule: scheduleChange(paused) } }),
  );

  return (plans: readonly MarketingPlan[]) => {
    const opened = plans.map(({ planId }) => planId);
    const isUnsaved = unsaved?.planIds.join() === opened.join();
    setPlanIds(opened);
    navigation.push('MarketingSchedule', {
      opener,
      planList: signal === 'scheduleByPlanList',
      value: isUnsaved ? unsaved?.paused : pausedHours(plans[0]?.schedule),
    });
  };
}
