/*
 * Draws the form of a single plan and passes each edit up as a complete copy of the plan with one
 * field replaced. It keeps no values itself, so what it shows is always the plan it was given. A
 * plan with a `disabled` key shows only its name, locked, and can merely be removed.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { CampaignEntry } from '../marketingForm';
import { budgetProblem } from '../stepProblem';

interface PlanFieldsProps {
  /** The plan's number in its account, from 1. */
  place: number;
  plan: CampaignEntry;
  /**
   * Receives the whole plan, not just the changed field, so the caller can put it straight in the
   * old one's place.
   */
  onChange(plan: CampaignEntry): void;
  /**
   * Takes no argument, as the caller knows the plan's position.
   */
  remove(): void;
}

/** The fields of one plan. A plan that existed before can't be edited here, only removed from the campaign. */
export function PlanFields({ place, plan, onChange, remove }: PlanFieldsProps) {
  // Testing for the key also narrows the type: where `isExisting` is false, the compiler knows
  // that `plan` has both budgets.
  const isExisting = 'disabled' in plan;
  // Budgets stay strings as typed, and each is checked under its own label; left empty, the field
  // reads 不限, no limit.
  return (
    <View style={styles.plan}>
      <View style={styles.head}>
        <Txt bold>
          计划{place}
          {isExisting && '（已有计划）'}
        </Txt>
        <Touch accessibilityLabel={`删除计划${place}`} hitSlop={12} onPress={remove}>
          <Trash size={16} color={colors.red} />
        </Touch>
      </View>
      <CardTextInput
        hiddenCard
        label="计划名称"
        placeholder="请输入计划名称"
        disabled={isExisting}
        value={plan.campaignName}
        changeValue={(campaignName) => onChange({ ...plan, campaignName })}
      />
      {!isExisting && (
        <>
          <CardTextInput
            hiddenCard
            label="PC计划预算(元)"
            placeholder="不限"
            keyboardType="numeric"
            validate={(text) => budgetProblem('pc', text)}
            value={plan.pcBudget}
            changeValue={(pcBudget) => onChange({ ...plan, pcBudget })}
          />
          <CardTextInput
            hiddenCard
            label="移动计划预算(元)"
            placeholder="不限"
            keyboardType="numeric"
            validate={(text) => budgetProblem('移动', text)}
            value={plan.budget}
            changeValue={(budget) => onChange({ ...plan, budget })}
          />
        </>
      )}
    </View>
  );
}

/**
 * `overflow` clips the fields inside to the rounded corners of the border.
 */
const styles = StyleSheet.create({
  plan: {
    marginHorizontal: 12,
    marginBottom: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
    overflow: 'hidden',
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingTop: 10,
  },
});
