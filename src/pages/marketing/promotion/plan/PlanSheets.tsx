import type { MarketingPlan, PlanChange } from '@/api/record/marketing/plan';
import { Toast } from '@/api/toast';
import type { SheetWrite } from '@/components/form/editor/EditorSheet';
import { FormSheet } from '@/components/form/editor/FormSheet';
import { RegionField } from '../../region/RegionField';
import { type ChosenRegion, regionCodes, regionsIn } from '../../region/regionNames';
import { budgetRow } from '../planBudget';

/** For one plan or for several, whose editor starts with what the first one has. */
interface PlanSheetProps {
  visible: boolean;
  title: string;
  plans?: readonly MarketingPlan[];
  onClose(): void;
}

export const changePlans = (plans: readonly MarketingPlan[], change: PlanChange, write: SheetWrite) =>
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
    initValue={{ budget: plans[0]?.budget || '' }}
    forms={[budgetRow]}
    save={({ budget }, write) => changePlans(plans, { budget: budget || 0 }, write)}
  />
);
