import type { ComConfig } from '@/api/record/organization/companyConfig';
import {
  type ChangeConfig,
  type TransferKind,
  type TransferRule,
  transferKinds,
} from '@/api/record/setting/transferRule';
import { readJson } from '@/api/value/readJson';
import type { Onto } from '@/components/form/editor/useSave';
import { companyConfigChange } from '@/store/companyConfigChange';

/** A rule with the list that it stands in. */
export interface KindedRule extends TransferRule {
  type: TransferKind;
}

export const kindNames = { [transferKinds.toPublic]: '私客转公客', [transferKinds.changeStatus]: '客源转状态' };

const listOf = { [transferKinds.toPublic]: 'privateToPublic', [transferKinds.changeStatus]: 'mcChangeStatus' } as const;

/** The newest first. */
export function rulesIn({ changeConfig }: Pick<ComConfig, 'changeConfig'>): KindedRule[] {
  const { autoChange } = readJson<ChangeConfig>(changeConfig);
  const rules = Object.values(transferKinds).flatMap((type) =>
    (autoChange?.[listOf[type]] ?? []).map((rule) => ({ ...rule, type })),
  );
  return rules.sort((a, b) => (b.updateTime ?? 0) - (a.updateTime ?? 0));
}

/** Parameters for `write` that change one list of rules as it is stored by then. */
const changeRules = (type: TransferKind, change: (rules: TransferRule[]) => TransferRule[]) =>
  companyConfigChange<ChangeConfig>('changeConfig', ({ autoChange }) => ({
    autoChange: { ...autoChange, [listOf[type]]: change(autoChange?.[listOf[type]] ?? []) },
  }));

/** Saves a rule, new or edited. Only its switch turns it on and off, so the stored `close` stays. */
export function saveRule({ type, close, ...edited }: KindedRule & { uid: number }, onto: Onto<KindedRule>) {
  const now = Date.now();
  return changeRules(type, (rules) => {
    const stored = rules.find(({ uid }) => uid === edited.uid);
    const saved = { ...(stored ? onto(stored) : edited), close: stored?.close ?? false, updateTime: now };
    return [...rules.filter((rule) => rule !== stored), saved];
  });
}

export const switchRule = ({ type, uid }: KindedRule, close: boolean) =>
  changeRules(type, (rules) => rules.map((rule) => (rule.uid === uid ? { ...rule, close } : rule)));
