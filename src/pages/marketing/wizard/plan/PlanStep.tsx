/*
 * Lays out one wizard step as a controlled page: the values shown come from `form`, and edits go
 * back through handleUpdate, so no draft is kept here. The region and the bid are edited in place,
 * and an edited plan replaces its account's entry in that engine's list. The schedule is edited on
 * a screen of its own, which is pushed with the present value and whose answer comes back through
 * useAnswer.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { PromotionRegion } from '@/api/record/marketing/promotion';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import type { LoadedRecord } from '@/components/record/useRecord';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { spacings } from '@/components/ui/theme';
import { useAnswer } from '@/store/useAnswer';
import { RegionField } from '../../region/RegionField';
import { pauseSchedule } from '../../schedule/promotionTime';
import { accountsOf, type StepProps } from '../marketingForm';
import { AccountPlans } from './AccountPlans';

interface PlanStepProps extends StepProps {
  regions: LoadedRecord<PromotionRegion[]>;
}

/** Step 3: where, when and for how much the campaign is shown, and the plans of each account that it goes into. */
export function PlanStep({ form, handleUpdate, regions }: PlanStepProps) {
  const navigation = useNavigation<Navigation>();
  // This key goes out with the push as `opener` and is also what useAnswer listens under. Both
  // must stay the same value, or the changed schedule would not reach this step.
  const { key: opener } = useRoute();
  const { schedule } = form;
  useAnswer('schedule', opener, (changed) => handleUpdate('schedule', changed));

  // An edited account is found in its engine's list by identity (===), not by name, so accountsOf
  // has to hand out the form's own objects. With copies no entry would match and the edit would be
  // dropped.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <RegionField
        required
        label="推广地域"
        regions={regions}
        value={form.citys}
        changeValue={(citys) => handleUpdate('citys', citys)}
      />
      <CardTextInput
        required
        isDouble
        label="单元出价"
        keyboardType="numeric"
        value={form.unitPrice}
        changeValue={(unitPrice) => handleUpdate('unitPrice', unitPrice)}
      />
      {accountsOf(form).map(({ engine, account }) => (
        <AccountPlans
          key={`${engine} ${account.account}`}
          engine={engine}
          info={account}
          onChange={(campaignInfo) =>
            handleUpdate(
              engine,
              form[engine]?.map((one) => (one === account ? { ...account, campaignInfo } : one)),
            )
          }
        />
      ))}
      <ChoiceRow
        label="推广时段"
        text={pauseSchedule(schedule).length ? '非全时段' : '全时段'}
        onPress={() => navigation.push('MarketingSchedule', { value: schedule, opener })}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: spacings.card } });
