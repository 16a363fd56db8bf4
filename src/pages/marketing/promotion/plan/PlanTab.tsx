/*
 * Shows the plans page by page and lets the user change them one by one or in a batch. The filter
 * bar and the search yield params for the list, while useBatch holds the ticks that the cards, the
 * list and the action bar share. Starting, pausing and deleting go through write with a question
 * first; regions and budget open sheets, and the promotion time opens a screen of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { MarketingPlan } from '@/api/record/marketing/plan';
import { List } from '@/components/list/List';
import { useRecord } from '@/components/record/useRecord';
import { useLateSignal } from '@/components/record/useRecordChange';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';
import { pausedHours } from '../../schedule/promotionTime';
import { BatchActionBar } from '../list/BatchActionBar';
import { MarketingListFrame } from '../list/MarketingListFrame';
import { MarketingToolbar, toolbarRoom } from '../list/MarketingToolbar';
import { planFilters } from '../list/planFilters';
import { regionTree } from '../list/promotionFilters';
import { useBatch } from '../list/useBatch';
import { usePromotionFilter } from '../list/usePromotionFilter';
import { pausing, starting, switching } from '../states';
import { PlanCard } from './PlanCard';
import { PlanSharePrompt } from './PlanSharePrompt';
import { PlanBudgetSheet, PlanRegionSheet } from './PlanSheets';

/** Milliseconds after which the search engines know of a change. */
const changedAfter = 1000;

/** The firm's plans at all search engines. */
export function PlanTab() {
  const navigation = useNavigation<Navigation>();
  // The cities become the tree of the region filter. Until they have loaded, regionTree is called
  // with undefined.
  const cities = useRecord({ fetchName: 'getCityByPlan' });
  const { params, search, bar } = usePromotionFilter(planFilters, {
    calendar: true,
    trees: { city: regionTree(cities.data) },
  });
  const batch = useBatch<MarketingPlan>('plan');
  useLateSignal('plan', changedAfter, batch.reload);
  // Kept in this component's state, so closing the prompt lasts as long as the tab stays mounted.
  const [asksToShare, setAsksToShare] = useState(true);

  const { write } = useWrite();
  // Both sheets get their plans through open(selected) and hand them back as about, which the
  // sheets below take as plans.
  const regions = useSheet<MarketingPlan[]>();
  const budget = useSheet<MarketingPlan[]>();

  const { selected } = batch;
  // Derived from the ticks on each render, for deleting and for the promotion time.
  const planIds = selected.map(({ planId }) => planId);
  // With three plans ticked, about('删除') reads 确认删除当前所选的【3】个计划？
  const about = (action: string) => `确认${action}当前所选的【${selected.length}】个计划？`;
  // Serves the switch on a card as well as the batch bar. The ids come from the plans passed in,
  // not from planIds, so a tap on one card's switch leaves the ticked plans alone. The action
  // doubles as the label of the confirming button.
  const switchTo = (
    plans: MarketingPlan[],
    { action, validStatus }: typeof starting | typeof pausing,
    message: string,
  ) =>
    write({
      ask: { message, okText: action },
      fetchName: 'editPlan',
      params: { planIds: plans.map(({ planId }) => planId), validStatus },
    });
  const remove = () =>
    write({
      ask: { message: about('删除'), okText: '删除' },
      fetchName: 'deletePlan',
      params: { planIds },
    });

  /** Edits the promotion time of the ticked plans, starting with that of the first one. */
  const editTime = () => navigation.push('MarketingSchedule', { planIds, value: pausedHours(selected[0]?.schedule) });

  // batch.list and batch.bar are spread first, so the props written out after them win over any of
  // the same name.
  return (
    <MarketingListFrame goBack={navigation.goBack} search={search} bar={bar}>
      {asksToShare && <PlanSharePrompt onClose={() => setAsksToShare(false)} />}
      <List
        {...batch.list}
        fetchName="planList"
        params={params}
        size={10}
        endRoom={toolbarRoom}
        renderItem={(plan) => (
          <PlanCard
            info={plan}
            isTicked={batch.isSelected(plan)}
            toggle={() => batch.toggle(plan)}
            open={() => navigation.push('PlanDetail', { id: plan.planId })}
            toggleRunning={() => switchTo([plan], switching(plan), `确认${switching(plan).action}当前计划？`)}
          />
        )}
      />
      <MarketingToolbar add={() => navigation.push('AddMarketing')} />
      <BatchActionBar
        {...batch.bar}
        actions={[
          { label: '删除', onPress: remove },
          { label: '暂停', onPress: () => switchTo(selected, pausing, about('暂停')) },
          { label: '启用', onPress: () => switchTo(selected, starting, about('启用')) },
          { label: '修改地域', onPress: () => regions.open(selected) },
          { label: '修改预算', onPress: () => budget.open(selected) },
          { label: '修改推广时间', onPress: editTime },
        ]}
      />
      <PlanRegionSheet {...regions.state} title="修改地域" plans={regions.about} />
      <PlanBudgetSheet {...budget.state} title="修改预算" plans={budget.about} />
    </MarketingListFrame>
  );
}
