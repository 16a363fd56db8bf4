/*
 * Loads one plan by the id in its route, shows its settings, trend and counts, and opens an editor
 * for each setting. A single `useSheet` serves all the sheets at the bottom, told apart by the
 * setting it is about. After a signal for plans, units or ideas the record is loaded again, and
 * the cards and sheets get the new plan through their props.
 */
import { pushToAndroid } from '@/api/appConfig';
import type { MarketingPlan } from '@/api/record/marketing/plan';
import { useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { pausedHours } from '../../schedule/promotionTime';
import { CountTiles } from '../card/CountTiles';
import { PromotionDetailToolbar, syncQuestion } from '../card/PromotionDetailToolbar';
import { PromotionPage } from '../card/PromotionPage';
import { SettingRow } from '../card/SettingRow';
import { switching } from '../states';
import { TrendChartCard } from '../TrendChartCard';
import { PlanInfoCard } from './PlanInfoCard';
import { PlanNameEditor } from './PlanNameEditor';
import { NegativeWordsSheet, PlanBudgetSheet, PlanRegionSheet } from './PlanSheets';

/**
 * Each value belongs to one sheet below. The hours are not among them, as they are edited on a
 * screen of their own.
 */
type Edited = 'name' | 'regions' | 'budget' | 'words';

/** One plan, whose settings are changed one at a time. */
export function PlanDetail({ route, navigation, title }: ScreenProps<'PlanDetail'>) {
  const { id: planId } = route.params;
  const record = useRecord({ fetchName: 'planDetail', params: { planId } });
  // The page counts the plan's units and creatives, so changes to those can outdate it as much as
  // changes to the plan.
  useRefreshListener('plan', record.refresh);
  useRefreshListener('unit', record.refresh);
  useRefreshListener('idea', record.refresh);
  // Until the record arrives, a plan with little more than the route's id stands in, so the
  // children below have something to read.
  const plan: MarketingPlan = record.data ?? { id: '', planId };

  const { write } = useWrite();
  const editor = useSheet<Edited>();
  // The sheets share one editor state, so without the comparison they would all open together.
  // After `editor.open('budget')` only the budget sheet is visible.
  const sheet = (edited: Edited) => ({ ...editor.state, visible: editor.state.visible && editor.about === edited });
  // The wording and the new `validStatus` come from the same `switching(plan)` call, so the
  // question matches what is sent once it is confirmed.
  const toggleRunning = () => {
    const { action, validStatus } = switching(plan);
    write({
      ask: { title: `${action}计划`, message: `是否确认${action}该计划？`, okText: action },
      fetchName: 'editPlan',
      params: { planIds: [planId], validStatus },
    });
  };

  return (
    <PromotionPage
      title={title}
      goBack={navigation.goBack}
      record={record}
      bar={
        !pushToAndroid && (
          <PromotionDetailToolbar
            sync={() => write({ ask: syncQuestion, fetchName: 'syncHouseByPlan', params: { planId } })}
          />
        )
      }
    >
      <PlanInfoCard plan={plan} toggleRunning={toggleRunning} edit={editor.open} />
      <Card apart>
        <SettingRow
          label="推广时段"
          value={plan.schedule ? '自定义时间段' : '全天候推广'}
          onPress={() => navigation.push('MarketingSchedule', { planIds: [planId], value: pausedHours(plan.schedule) })}
        />
        <SettingRow
          label="否定词"
          value={plan.negativeWords?.replaceAll(',', '、') || '暂无'}
          onPress={() => editor.open('words')}
        />
      </Card>
      <TrendChartCard />
      <CountTiles
        tiles={[
          { label: '计划内楼盘', count: plan.adgroupCount, onPress: () => navigation.push('InnerUnit', { planId }) },
          {
            label: '计划内关键词',
            count: plan.keywordCount,
            // `push` adds a screen even if one of that name is already on the stack, so going back
            // leads to this plan.
            onPress: () => navigation.push('InnerKeyword', { planId }),
          },
          { label: '计划内创意', count: plan.creativesCount, onPress: () => navigation.push('InnerIdea', { planId }) },
        ]}
      />
      <PlanNameEditor {...sheet('name')} plan={plan} />
      <PlanRegionSheet {...sheet('regions')} title="修改推广地域" plans={[plan]} />
      <PlanBudgetSheet {...sheet('budget')} title="修改每日预算" plans={[plan]} />
      <NegativeWordsSheet {...sheet('words')} plan={plan} />
    </PromotionPage>
  );
}
