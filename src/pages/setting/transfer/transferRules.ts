import type { ComConfig } from '@/api/record/organization/companyConfig';
import {
  type ChangeConfig,
  type TransferKind,
  type TransferRule,
  transferKinds,
} from '@/api/record/setting/transferRule';
import { readJson } from '@/api/value/readJson';
import type { Onto, Tried } from '@/components/form/editor/useSave';
import { companyConfigChange } from '@/store/companyConfigChange';

/** A rule with the list that it stands in. */
export interface KindedRule extends TransferRule {
  type: TransferKind;
}

export const kindNames = { [transferKinds.toPublic]: '私客转公客', [transferKinds.changeStatus]: '客源转状态' };

const listOf = { [transferKinds.toPublic]: 'privateToPublic', [transferKinds.changeStatus]: 'mcChangeStatus' } as const;

const rulesOf = ({ autoChange }: Partial<ChangeConfig>): KindedRule[] =>
  Object.values(transferKinds).flatMap((type) => (autoChange?.[listOf[type]] ?? []).map((rule) => ({ ...rule, type })));

/** The newest first. */
export const rulesIn = ({ changeConfig }: Pick<ComConfig, 'changeConfig'>) =>
  rulesOf(readJson<ChangeConfig>(changeConfig)).sort((a, b) => (b.updateTime ?? 0) - (a.updateTime ?? 0));

/** Parameters for `write` that change the rules as they are stored by then. */
const changeRules = (change: (rules: KindedRule[]) => KindedRule[]) =>
  companyConfigChange<ChangeConfig>('changeConfig', (now) => {
    const rules = change(rulesOf(now));
    const listed = Object.values(transferKinds).map((kind) => [
      listOf[kind],
      rules.filter(({ type }) => type === kind).map(({ type, ...rule }) => rule),
    ]);
    return { autoChange: { ...now.autoChange, ...Object.fromEntries(listed) } };
  });

/** Saves a rule, new or edited. Only its switch turns it on and off, so the stored `close` stays. */
export function saveRule(edited: KindedRule, onto: Onto<KindedRule>, tried: Tried) {
  const now = Date.now();
  const write = changeRules((rules) => {
    const stored = edited.uid ? rules.find(({ uid }) => uid === edited.uid) : tried(rules);
    const saved = { uid: now, ...(stored ? onto(stored) : edited), close: stored?.close ?? false, updateTime: now };
    return [...rules.filter((rule) => rule !== stored), saved];
  });
  return { ...write, isOnce: !edited.uid };
}

export const switchRule = ({ uid }: KindedRule, close: boolean) =>
  changeRules((rules) => rules.map((rule) => (rule.uid === uid ? { ...rule, close } : rule)));
