import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { type LeadTransfer, type TransferAnswer, transferResults } from '@/api/record/resource/transfer';
import { Toast } from '@/api/toast';
import { madeOfLead } from '@/api/value/madeOfLead';
import { Overlay } from '@/components/ui/dialog/Overlay';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { readFirst } from '@/store/readFirst';
import { store } from '@/store/store';
import { holdAll } from '@/store/taps';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { type BlockedActionHandle, BlockedActionNotice } from '../BlockedActionNotice';
import { CoinPayConfirm } from './CoinPayConfirm';
import { LowBalanceView } from './LowBalanceView';
import { type RefusedTransfer, refusedTransfer } from './refusedTransfer';
import { TransferFailure, TransferSuccess } from './TransferResult';

export interface TransferInfo extends LeadTransfer {
  /** Into a listing and not into a customer. */
  toHouse?: boolean;
}

export interface TransferHandle {
  /**
   * `onDone` hears the number of the new record, or one of `transferMarks`. The title is what a fee is paid for.
   */
  transfer(info: TransferInfo, onDone?: (result: string) => void, title?: string): void;
}

type Step =
  | { kind: 'busy' }
  | { kind: 'done'; answer: TransferAnswer }
  /** No answer came: the lead may have been taken over and paid for. */
  | { kind: 'unknown' }
  | Exclude<RefusedTransfer, { kind: 'blocked' }>;
/** Each step knows its lead: consent to a fee must never reach another one. */
type Shown = Step & { lead: Parameters<TransferHandle['transfer']> };

/** The agencies that sell a new house are transferred with the `keyType` of estimates, but can't be read as leads. */
const isLead = ({ keyType, poolNo }: TransferInfo) => keyType !== '10-0' || Boolean(poolNo);

/** Turns a lead of the platform into the user's own customer or listing, and asks for the fee if there is one. */
export function TransferDialog({ ref }: { ref?: Ref<TransferHandle> }) {
  const navigation = useNavigation<Navigation>();
  const notice = useRef<BlockedActionHandle>(null);
  const isSolo = useAppInfo((info) => info.isSolo);
  const { write } = useWrite();
  const [step, setStep] = useState<Shown>();
  const [info, onDone, title] = step?.lead ?? [{}];
  const toHouse = Boolean(info.toHouse);
  const close = () => setStep(undefined);

  const transfer: TransferHandle['transfer'] = (...lead) => {
    if (step?.kind === 'busy') return;
    const [{ keyType, relatedNo, poolNo, personalPay, toHouse: isHouse }, done] = lead;
    if (!keyType || !(relatedNo || poolNo)) return Toast.show('数据异常，请检查');
    const show = (next: Step) => {
      // The fee takes the place of the wait in a dialog that is open already.
      holdAll();
      setStep({ ...next, lead });
    };
    const succeed = (answer: TransferAnswer) => {
      const id = isHouse ? answer.houseNo : answer.myCustomerNo;
      show({ kind: 'done', answer });
      if (id) done?.(id);
    };
    const key = { keyType, relatedNo, poolNo };
    const pays = store.getState().commonInfo.dontReminderPay ? 1 : personalPay;
    const isBegun = write({
      fetchName: isHouse ? 'transferHouse' : 'transferCustomer',
      params: { ...key, personalPay: pays },
      // It may be paid for already, where the answer was lost.
      readFirst:
        pays && isLead(key)
          ? readFirst('getCornucopiaDetail2', key, (now) => {
              const [made = ''] = madeOfLead(now, keyType, isSolo);
              if (!made.startsWith(isHouse ? 'SH' : 'KY')) return {};
              succeed({ type: transferResults.merged, ...(isHouse ? { houseNo: made } : { myCustomerNo: made }) });
            })
          : undefined,
      success(answer) {
        if (answer.type) succeed(answer);
        else show({ kind: 'failed', reason: isHouse ? '转房源失败' : '转客户失败' });
      },
      fail(refusal) {
        const refused = refusedTransfer(refusal);
        if (refused.kind === 'blocked') {
          close();
          return notice.current?.show(refused.notice);
        }
        show(refused);
        if (refused.kind === 'failed' && refused.mark) done?.(refused.mark);
      },
      final(_, isUnanswered) {
        if (!isUnanswered) return;
        show({ kind: 'unknown' });
        emitRefresh('cornucopia');
      },
    });
    if (isBegun) show({ kind: 'busy' });
  };
  useImperativeHandle(ref, () => ({ transfer }));

  const openRecord = (id: string) => {
    close();
    navigation.push(toHouse ? 'SecondHouseDetail' : 'CustomerDetail', { id });
  };
  const goCharge = () => {
    close();
    navigation.push('Recharge', { isOwn: true });
  };

  return (
    <>
      <Overlay visible={Boolean(step)} modal onClose={step?.kind === 'busy' ? undefined : close}>
        {step?.kind === 'busy' && (
          <View style={styles.busy}>
            <Txt>努力转换中...</Txt>
            <ActivityIndicator color={colors.primary} />
          </View>
        )}
        {step?.kind === 'pay' && (
          <CoinPayConfirm
            title={title}
            info={step.payment}
            confirmPay={() => transfer({ ...info, personalPay: 1 }, onDone, title)}
            onClose={close}
          />
        )}
        {step?.kind === 'short' && <LowBalanceView info={step.payment} onClose={close} goCharge={goCharge} />}
        {step?.kind === 'failed' && <TransferFailure toHouse={toHouse} reason={step.reason} onClose={close} />}
        {step?.kind === 'unknown' && <TransferFailure toHouse={toHouse} onClose={close} />}
        {step?.kind === 'done' && (
          <TransferSuccess toHouse={toHouse} answer={step.answer} openRecord={openRecord} onClose={close} />
        )}
      </Overlay>
      <BlockedActionNotice ref={notice} navigation={navigation} />
    </>
  );
}

const styles = StyleSheet.create({
  busy: { gap: 12, padding: 24, borderRadius: radii.card, backgroundColor: colors.cf },
});
