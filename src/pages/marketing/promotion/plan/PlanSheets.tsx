import type { MarketingPlan, PlanChange } from '@/api/record/marketing/plan';
import { Toast } from '@/api/toast';
import { typedAmount } from '@/api/value/knownAmount';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import { FormSheet } from '@/components/form/editor/FormSheet';
import { readFirst } from '@/store/readFirst';
import { RegionField } from '../../region/RegionField';
import { type ChosenRegion, regionCodes, regionsIn } from '../../region/regionNames';
import { budgetRow } from '../planBudget';
import { withOthers } from './negativeWords';

/** For one plan or for several, whose editor starts with what the first one has. */
interface PlanSheetProps {
  visible: boolean;
  title: string;
  plans?: readonly MarketingPlan[];
  onClose(): void;
}

export const changePlans = (plans: readonly MarketingPlan[], change: PlanChange, write: EditorWrite) =>
  write({
    fetchName: 'editPlan',
    params: { planIds: plans.map(({ planId }) => planId), ...change },
    success: () => Toast.show('操作成功'),
  });

export const PlanRegionSheet = ({ plans = [], ...sheet }: PlanSheetProps) => (
  <FormSheet<{ regions: ChosenRegion[] }>
    {...sheet}
    initValue={{ regions: regionsIn(plans[0]?.regionTarget) }}
    forms={[{ type: RegionField, key: 'regions', label: '推广地域', required: true }]}
    save={({ regions = [] }, write) => changePlans(plans, { regionTarget: regionCodes(regions) }, write)}
  />
);

export const PlanBudgetSheet = ({ plans = [], ...sheet }: PlanSheetProps) => (
  <FormSheet<Pick<PlanChange, 'budget'>>
    {...sheet}
    initValue={{ budget: typedAmount(plans[0]?.budget) }}
    forms={[budgetRow]}
    save={({ budget }, write) => changePlans(plans, { budget: budget || 0 }, write)}
  />
);

interface NegativeWordsSheetProps {
  visible: boolean;
  plan: MarketingPlan;
  onClose(): void;
}

/** Searches with these words don't show the plan. */
export const NegativeWordsSheet = ({ plan: { planId, negativeWords }, ...sheet }: NegativeWordsSheetProps) => (
  <FormSheet<{ words: string }>
    {...sheet}
    title="修改否定词"
    initValue={{ words: negativeWords?.replaceAll(',', '|') ?? '' }}
    forms={[{ type: 'multipleText', key: 'words', label: '否定词' }]}
    save={({ words = '' }, write) =>
      write({
        fetchName: 'editPlan',
        params: { planIds: [planId] },
        readFirst: readFirst('planDetail', { planId }, (now) => ({
          negativeWords: withOthers(words.replaceAll('|', ','), negativeWords, now.negativeWords),
        })),
        success: () => Toast.show('操作成功'),
      })
    }
  />
);
