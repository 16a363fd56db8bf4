/*
 * Edits the list of plans of one account, which the caller holds: each action builds a new list
 * and hands it to `onChange`. An empty or missing list stands for the default plan, and the
 * radio's value is derived from that. New plans are typed in place, while existing ones come by
 * name from a sheet and are marked by their `disabled` key.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PromoEngine } from '@/api/record/marketing/campaign';
import { CardRadio } from '@/components/form/choice/CardRadio';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { type CampaignEntry, engineNames, type NewPlan, type PromoAccount } from '../marketingForm';
import { ExistingPlanSheet } from './ExistingPlanSheet';
import { PlanFields } from './PlanFields';

interface AccountPlansProps {
  engine: PromoEngine;
  info: PromoAccount;
  /** Called without plans for the account's default plan. */
  onChange(plans?: CampaignEntry[]): void;
}

/**
 * Every new plan starts as this same object, so a plan must be replaced by a changed copy and
 * never altered in place.
 */
const newPlan: NewPlan = { campaignName: '', pcBudget: '', budget: '' };
/**
 * The presence of the key decides, since a new plan doesn't have it at all.
 */
const isExisting = (plan: CampaignEntry) => 'disabled' in plan;
/**
 * A new plan counts as typed once any field holds more than blanks: a budget of 50 without a name
 * is enough.
 */
const isTyped = (plan: CampaignEntry) => isExisting(plan) || Object.values(plan).some((text) => text.trim());

const choices = [
  { label: '默认计划', key: 'default' },
  { label: '自定义计划', key: 'own' },
] as const;

/** Chooses the plans of an account in which the campaign runs. */
export function AccountPlans({ engine, info, onChange }: AccountPlansProps) {
  // Removing the last plan leaves an empty list, which switches the radio back to the default
  // plan.
  const { account, domain, campaignInfo: plans = [] } = info;
  const [picking, setPicking] = useState(false);

  const addExisting = (names: string[]) => {
    // Only existing plans are compared, so a new plan that was typed with the same name doesn't
    // keep the existing one out.
    const isHeld = (name: string) => plans.some((plan) => isExisting(plan) && plan.campaignName === name);
    const added = names.filter((name) => !isHeld(name));
    // Untouched new plans make way for the picked ones: one blank plan plus the names A and B
    // gives just A and B, with no empty form left to fill in.
    onChange([...plans.filter(isTyped), ...added.map((campaignName) => ({ campaignName, disabled: true as const }))]);
  };

  // Choosing own plans begins with one blank plan, because an empty list would still read as the
  // default. Choosing the default discards all plans of the account.
  return (
    <Card apart style={styles.card}>
      <View style={styles.head}>
        <Txt bold>
          账户：{account}（{engineNames[engine]}）
        </Txt>
        <Txt size={12} color="c9">
          所属域名：{domain}
        </Txt>
      </View>
      <CardRadio
        hiddenCard
        label="计划"
        options={choices}
        value={plans.length ? 'own' : 'default'}
        changeValue={(key) => onChange(key === 'own' ? [newPlan] : undefined)}
      />
      {plans.length > 0 && (
        <View style={styles.actions}>
          <Button
            square
            kind="light"
            size="small"
            label="新增新计划"
            style={styles.action}
            onPress={() => onChange([...plans, newPlan])}
          />
          <Button
            square
            kind="light"
            size="small"
            label="选择已有计划"
            style={styles.action}
            onPress={() => setPicking(true)}
          />
        </View>
      )}
      {plans.map((plan, at) => (
        <PlanFields
          // biome-ignore lint/suspicious/noArrayIndexKey: new plans are told apart by their place only
          key={at}
          place={at + 1}
          plan={plan}
          onChange={(changed) => onChange(plans.map((one, i) => (i === at ? changed : one)))}
          remove={() => onChange(plans.filter((_, i) => i !== at))}
        />
      ))}
      <ExistingPlanSheet
        visible={picking}
        account={account}
        domain={domain}
        onChange={addExisting}
        onClose={() => setPicking(false)}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, paddingBottom: 2 },
  head: { gap: 6, paddingHorizontal: 12, paddingTop: 12 },
  actions: { flexDirection: 'row', gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
  action: { flex: 1 },
});
