import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { MarketingPlan } from '@/api/record/marketing/plan';
import type { PauseHourMap } from '@/api/record/marketing/schedule';
import { Toast } from '@/api/toast';
import type { Navigation } from '@/components/ui/screen/route';
import { useAnswer } from '@/store/useAnswer';
import { useWrite } from '@/store/useWrite';
import { pausedHours, scheduleChange } from '../../schedule/promotionTime';

interface Edited {
  /** Whose time was opened, whatever is ticked by now. */
  planIds: string[];
  /** What the backend hasn't accepted: the same plans open with it again. */
  unsaved?: PauseHourMap;
}

/** Opens the promotion time of one or several plans, at first that of the first one, and stores what comes back. */
export function usePromotionTime(signal: 'schedule' | 'scheduleByPlanList') {
  const { key: opener } = useRoute();
  const navigation = useNavigation<Navigation>();
  const { write } = useWrite();
  const [{ planIds, unsaved }, setEdited] = useState<Edited>({ planIds: [] });

  useAnswer(signal, opener, (value) => {
    setEdited({ planIds, unsaved: value });
    write({
      fetchName: 'editPlan',
      params: { planIds, schedule: scheduleChange(value) },
      success() {
        setEdited({ planIds });
        Toast.show('操作成功');
      },
    });
  });

  return (plans: readonly MarketingPlan[]) => {
    const opened = plans.map(({ planId }) => planId);
    const kept = opened.join() === planIds.join() ? unsaved : undefined;
    setEdited({ planIds: opened, unsaved: kept });
    navigation.push('MarketingSchedule', {
      opener,
      planList: signal === 'scheduleByPlanList',
      value: kept ?? pausedHours(plans[0]?.schedule),
    });
  };
}
