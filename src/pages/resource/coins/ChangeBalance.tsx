/*
 * Lets staff book a recharge or a deduction by hand on one account, an employee's or a company's.
 * The route params settle which of the two it is, and that choice runs through the balance that is
 * loaded, the refresh listener and the account type that is sent. The input lives in one draft;
 * confirming checks the amount, writes the change and, on success, leaves the screen. Until then
 * the form is locked, so that one input is booked once.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { accountTypes, type BalanceChange, coinTransactions } from '@/api/record/resource/payment';
import { Toast } from '@/api/toast';
import { CardSelect } from '@/components/form/choice/CardSelect';
import { amountIn } from '@/components/form/text/amounts';
import { CardTextArea } from '@/components/form/text/CardTextArea';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { useRecord } from '@/components/record/useRecord';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { useLeave } from '@/components/ui/screen/leave/useLeave';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { AccountBalanceHeader } from './AccountBalanceHeader';

const changeKinds = [
  { key: coinTransactions.recharge, label: '充值' },
  { key: coinTransactions.consumption, label: '扣费' },
] as const;

/**
 * The chosen `id` is sent as `idPrefix`, and only with a deduction. The draft starts with the
 * first one, so this required field is never empty.
 */
const deductionTypes = [
  { id: 'MUBF', name: '推广费' },
  { id: 'POPN', name: '小号收费' },
  { id: 'POAE', name: '账号收费' },
];

interface Draft {
  kind: BalanceChange['transactionType'];
  deduction: string;
  /**
   * Kept as typed, since a half-typed number must survive in the field; `amountIn` judges it on
   * confirming.
   */
  amount: string;
  remark: string;
}

/** The platform's staff put coins into an account, or take some out. */
export function ChangeBalance({ route, navigation }: ScreenProps<'ChangeBalance'>) {
  const { params } = route;
  // The mere presence of the key decides, not its value: params for a company must not carry
  // `employeeId`, not even an undefined one.
  const isPerson = 'employeeId' in params;
  const accountRelatedId = isPerson ? params.employeeId : params.companyId;
  // Hooks must run in the same order on each render, so both records are declared and the one that
  // doesn't apply gets no fetchName.
  const own = useRecord({ fetchName: isPerson ? 'userBalance' : undefined, params: { employeeId: accountRelatedId } });
  const company = useRecord({
    fetchName: isPerson ? undefined : 'companyBalance',
    params: { companyId: accountRelatedId },
  });
  useRefreshListener('balance', isPerson ? own.refresh : company.refresh);
  const { write, writing } = useWrite();
  const { leave, leaving } = useLeave();
  // Leaving counts as well: after a successful write the form and the button stay blocked until
  // the screen is gone, or a second tap could book the amount again.
  const saving = writing || leaving;
  // Unlike in other editors, unsaved input isn't kept: restored later, it could be booked a second time.
  const [draft, setDraft] = useState<Draft>({
    kind: coinTransactions.recharge,
    deduction: 'MUBF',
    amount: '',
    remark: '',
  });
  const { kind, deduction, amount, remark } = draft;
  const isRecharge = kind === coinTransactions.recharge;
  const label = isRecharge ? '充值' : '扣费';
  // Starts from the draft of the current render. Two calls in one handler would both build on the
  // same old draft and the second would drop the first's change, so fields that change together
  // belong in one call.
  const change = (changed: Partial<Draft>) => setDraft({ ...draft, ...changed });

  const confirm = () => {
    // Stops on any falsy result, thus on an amount of 0 too. The parsed number serves only for
    // this check; the request carries the text as typed.
    if (!amountIn(amount)) return Toast.show('请输入合法的金额');
    Keyboard.dismiss();
    // An empty remark is filled in from the kind, so a deduction without one is sent with '平台扣费'.
    // For a recharge the spread of `false` adds no `idPrefix`, even if a deduction type was picked
    // before the tab was switched.
    write({
      fetchName: 'manualChangeBalance',
      params: {
        accountRelatedId,
        changeFee: amount,
        accountType: isPerson ? accountTypes.personal : accountTypes.company,
        transactionType: kind,
        remark: remark || `平台${label}`,
        ...(!isRecharge && { idPrefix: deduction }),
      },
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title="公司余额充值" goBack={navigation.goBack} />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <AccountBalanceHeader
          isPerson={isPerson}
          name={params.name}
          logo={params.logo}
          balance={
            isPerson ? own.data && (own.data.userBalance ?? 0) : company.data && (company.data.companyBalance ?? 0)
          }
        />
        <View pointerEvents={saving ? 'none' : 'auto'}>
          <CardTabs tabs={changeKinds} activeKey={kind} onChange={(chosen) => change({ kind: chosen })} />
          {!isRecharge && (
            <CardSelect
              required
              label="扣费类型"
              options={deductionTypes}
              value={deduction}
              changeValue={(chosen) => change({ deduction: chosen })}
            />
          )}
          <CardTextInput
            required
            label={`${label}金额`}
            keyboardType="numeric"
            value={amount}
            changeValue={(typed) => change({ amount: typed })}
          />
          <CardTextArea multiline label="备注" value={remark} changeValue={(typed) => change({ remark: typed })} />
        </View>
      </ScrollView>
      <BottomActions disabled={!amount} busy={saving} onLeft={navigation.goBack} onRight={confirm} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingVertical: 10 },
});
