/*
 * Shows the step named by `step` and passes what it yields to the caller's `save`. The company is
 * loaded here by its id and handed to the step along with that step's draft. Typing goes up
 * through `keep`, so drafts live with the caller and outlast this component; the step's data is
 * fetched through `handle` when the right button is pressed.
 */
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { SettlementStep } from '@/api/record/organization/companyDetail';
import { useRecord } from '@/components/record/useRecord';
import { existing, WhenLoaded } from '@/components/record/WhenLoaded';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { FormScroll } from '@/components/ui/screen/FormScroll';
import { colors } from '@/components/ui/theme';
import { CompanyDetailView } from '../detail/CompanyDetailView';
import type { EnteredOpening } from './businessOpening';
import type { EnteredClientOpening } from './clientOpening';
import type { EnteredFacts } from './companyFacts';
import { SettleBasicStep } from './SettleBasicStep';
import { SettleBusinessStep } from './SettleBusinessStep';
import { SettleClientStep } from './SettleClientStep';
import { SettlePermissionStep } from './SettlePermissionStep';
import type { StepHandle } from './StepProps';

/** What was typed in each step and isn't saved. */
export interface Drafts {
  basic?: Partial<EnteredFacts>;
  permission?: string[];
  /**
   * Whole rather than partial, though the fields of `EnteredOpening` that are counts or periods
   * are optional in themselves.
   */
  business?: EnteredOpening;
  client?: Partial<EnteredClientOpening>;
}

interface SettleStepProps {
  /**
   * The last step has no entry in `Drafts`, since nothing is typed there.
   */
  step: keyof Drafts | 'finish';
  /** Missing for a new company. */
  companyId?: string;
  drafts: Drafts;
  saving: boolean;
  /**
   * Each call carries just the key of the open step, such as `{ basic }`; the drafts of the others
   * aren't in it.
   */
  keep(draft: Drafts): void;
  save(data: SettlementStep): void;
  goBack(): void;
}

/**
 * One step with its ways on and back, made anew for each. It opens with the company as it is by then: what was saved in
 * another step, or changed at the end, isn't undone here.
 */
export function SettleStep({ step, companyId, drafts, saving, keep, save, goBack }: SettleStepProps) {
  // A new company names no record to fetch; the empty id merely fills the parameter.
  const record = existing(
    useRecord({ fetchName: companyId ? 'companyDetail' : undefined, params: { companyId: companyId ?? '' } }),
  );
  // Undefined both for a new company and while an existing one loads. The right button tells the
  // two apart by `companyId` and is disabled in the second case.
  const company = record.data;
  // Passed to the form steps as `ref`. It has no step to point to on 'finish', which is why
  // `confirm` has fixed data for that one.
  const handle = useRef<StepHandle>(null);
  const confirm = () => {
    Keyboard.dismiss();
    const data = step === 'finish' ? ({ settleNode: 5 } as const) : handle.current?.goNext();
    // When `goNext` gives nothing, no save is started and the user stays on the step. The id is
    // spread in last, so it wins over one in `data`, and it is undefined for a new company.
    if (data) save({ ...data, id: company?.id });
  };

  // What the four form steps have in common; `unsaved` and `keep` are given separately because
  // their types differ by step.
  const shared = { ref: handle, company };
  return (
    <>
      <View style={styles.step} pointerEvents={saving ? 'none' : 'auto'}>
        <WhenLoaded record={record}>
          {step === 'finish' ? (
            companyId && <CompanyDetailView settle id={companyId} />
          ) : (
            <FormScroll contentContainerStyle={styles.content}>
              {step === 'basic' && (
                <SettleBasicStep {...shared} unsaved={drafts.basic} keep={(basic) => keep({ basic })} />
              )}
              {step === 'permission' && (
                <SettlePermissionStep
                  {...shared}
                  unsaved={drafts.permission}
                  keep={(permission) => keep({ permission })}
                />
              )}
              {step === 'business' && (
                <SettleBusinessStep {...shared} unsaved={drafts.business} keep={(business) => keep({ business })} />
              )}
              {step === 'client' && (
                <SettleClientStep {...shared} unsaved={drafts.client} keep={(client) => keep({ client })} />
              )}
            </FormScroll>
          )}
        </WhenLoaded>
      </View>
      <BottomActions
        hiddenLeftText={step === 'basic'}
        leftText="上一步"
        leftTextColor={saving ? colors.cc : undefined}
        rightText={step === 'finish' ? '完成' : '下一步'}
        disabled={Boolean(companyId) && !company}
        busy={saving}
        onLeft={saving ? undefined : goBack}
        onRight={confirm}
      />
    </>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  content: { paddingTop: 10, paddingBottom: 40 },
});
