import type { MarketingPlan, PlanChange } from '@/api/record/marketing/plan';
import { typedAmount } from '@/api/value/knownAmount';
import { FormSheet } from '@/components/form/editor/FormSheet';
import { RegionField } from '../../region/RegionField';
import { type ChosenRegion, regionCodes, regionsIn } from '../../region/regionNames';
import { budgetRow } from '../planBudget';
import { planEntries } from './planEntries';

/** The props of sheets that edit one plan or several; they start with the values of the first plan. */
interface PlanSheetProps {
  visible: boolean;
  title: string;
  plans?: readonly MarketingPlan[];
  onClose(): void;
}

const idsOf = (plans: readonly MarketingPlan[]) => plans.map(({ planId }) => planId);

export const PlanRegionSheet = ({ plans = [], ...sheet }: PlanSheetProps) => (
  <FormSheet<{ regions: ChosenRegion[] }>
    {...sheet}
    about={idsOf(plans)}
    opened={{ regions: regionsIn(plans[0]?.regionTarget) }}
    forms={[{ type: RegionField, key: 'regions', label: '推广地域', required: true }]}
    save={({ regions = [] }, write, onto) =>
      write({
        ...planEntries(idsOf(plans), (now) => {
          const merged = now && onto({ regions: regionsIn(now.regionTarget) }, { regions: 'cityCode' }).regions;
          // Without any region the plan would be shown in the whole country.
          return { regionTarget: regionCodes(merged?.length ? merged : regions) };
        }),
      })
    }
  />
);

export const PlanBudgetSheet = ({ plans = [], ...sheet }: PlanSheetProps) => (
  <FormSheet<Pick<PlanChange, 'budget'>>
    {...sheet}
    about={idsOf(plans)}
    opened={{ budget: typedAmount(plans[0]?.budget) }}
    forms={[budgetRow]}
    save={({ budget }, write) =>
      write({ fetchName: 'editPlan', params: { planIds: idsOf(plans), budget: budget || 0 } })
    }
  />
);

interface NegativeWordsSheetProps {
  visible: boolean;
  plan: MarketingPlan;
  onClose(): void;
}

/** Edits the words that keep a plan's advertisements out of a search. */
export const NegativeWordsSheet = ({ plan: { planId, negativeWords }, ...sheet }: NegativeWordsSheetProps) => (
  <FormSheet<{ words: string }>
    {...sheet}
    title="修改否定词"
    about={planId}
    opened={wordsIn(negativeWords)}
    forms={[{ type: 'multipleText', key: 'words', label: '否定词' }]}
    save={(_, write, onto) =>
      write({
        ...planEntries([planId], (now) => ({
          negativeWords: onto(wordsIn(now?.negativeWords)).words.replaceAll('|', ','),
        })),
      })
    }
  />
);

const wordsIn = (negativeWords = '') => ({ words: negativeWords.replaceAll(',', '|') });
