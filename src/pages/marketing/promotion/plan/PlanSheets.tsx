/*
 * Provides the sheets that change a plan's regions, daily budget and negative words. Each opens
 * with the plan's present values and writes only on saving. Regions and words go through
 * `planEntries`, whose callback gets the plan as it is `now`, so that `onto` can apply the edit to
 * that state; the budget is sent outright, the same for every plan.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MarketingPlan, PlanChange } from '@/api/record/marketing/plan';
import { Toast } from '@/api/toast';
import { typedAmount } from '@/api/value/knownAmount';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { FormSheet } from '@/components/form/editor/FormSheet';
import { useRecord } from '@/components/record/useRecord';
import { colors } from '@/components/ui/theme';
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

export function PlanRegionSheet({ plans = [], ...sheet }: PlanSheetProps) {
  // Turns true at the first opening and stays so. The cities are thus not requested for a sheet
  // that nobody opens, and closing it doesn't take the `fetchName` away again.
  const [wasOpened, setOpened] = useState(false);
  useEffect(() => {
    if (sheet.visible) setOpened(true);
  }, [sheet.visible]);
  const all = useRecord({ fetchName: wasOpened ? 'getMarketingCity' : undefined });

  return (
    <EditorSheet<{ regions: ChosenRegion[] }>
      {...sheet}
      about={idsOf(plans)}
      opened={{ regions: regionsIn(plans[0]?.regionTarget) }}
      save={({ regions = [] }, write, onto) => {
        // An empty choice stops here, before any write.
        if (!regions.length) return Toast.show('推广地域不得为空');
        write({
          ...planEntries(idsOf(plans), (now) => {
            // Regions are matched by `cityCode`. Without a `now` there is nothing to merge with,
            // and the choice made in the sheet is sent as it is.
            const merged = now && onto({ regions: regionsIn(now.regionTarget) }, { regions: 'cityCode' }).regions;
            // Without any region the plan would be shown in the whole country.
            return { regionTarget: regionCodes(merged?.length ? merged : regions) };
          }),
        });
      }}
    >
      {({ regions }, change) => (
        <View style={styles.regions}>
          <RegionField required regions={all} value={regions} changeValue={(chosen) => change({ regions: chosen })} />
        </View>
      )}
    </EditorSheet>
  );
}

/**
 * An emptied field is sent as 0, which `PlanCard` shows as 不限. With several plans, the field opens
 * with the first one's budget, and saving gives that one amount to them all.
 */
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

/**
 * The plan separates words with commas, the field with "|": "a,b" is edited as "a|b" and turned
 * back on saving. Both the opening text and the current one pass through here, so that `onto`
 * works on the same format. A missing list gives an empty text.
 */
const wordsIn = (negativeWords = '') => ({ words: negativeWords.replaceAll(',', '|') });

const styles = StyleSheet.create({ regions: { paddingTop: 10, backgroundColor: colors.bg } });
