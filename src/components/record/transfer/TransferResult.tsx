/*
 * Shows how turning a lead into a listing or a customer has ended, each outcome in a
 * `TransferCard` with a picture and two texts. After a success a timer leads on to the new record
 * by itself; after a failure the user reads the reason or, when the result is unknown, the advice
 * to check first. `toHouse` picks the wording in both and, on success, which number of the answer
 * is opened.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { type TransferAnswer, transferResults } from '@/api/record/resource/transfer';
import { Txt } from '@/components/ui/Txt';
import { TransferCard } from './TransferCard';

interface TransferSuccessProps {
  toHouse: boolean;
  answer: TransferAnswer;
  /** Leads to the new record, a moment later. */
  openRecord(id: string): void;
  onClose(): void;
}

const opensAfter = 1200;

export function TransferSuccess({ toHouse, answer, openRecord, onClose }: TransferSuccessProps) {
  const id = toHouse ? answer.houseNo : answer.myCustomerNo;
  // `openRecord` may be a new function at each render. As an effect event it is no dependency, so
  // a render doesn't restart the wait.
  const open = useEffectEvent(openRecord);
  useEffect(() => {
    // Without a number there is nothing to open, and no timer starts.
    if (!id) return;
    const timer = setTimeout(() => open(id), opensAfter);
    // Once the card is gone, the record must no longer open.
    return () => clearTimeout(timer);
  }, [id]);

  return (
    <TransferCard onClose={onClose}>
      <Image source={require('@/asset/img/record/transferred.svg')} style={styles.picture} />
      <Txt size={16} bold color="primary" style={styles.text}>
        恭喜您转{toHouse ? '房源' : '客源'}成功{Number(answer.type) === transferResults.merged && '(重复，已合并)'}~
      </Txt>
      <Txt size={12} color="c9">
        即将为您跳转{toHouse ? '房源' : '客户'}详情页({id ? 1 : 2}s)
      </Txt>
    </TransferCard>
  );
}

interface TransferFailureProps {
  toHouse: boolean;
  /** Missing when nobody knows whether it has failed. */
  reason?: string;
  onClose(): void;
}

/**
 * An empty `reason` counts as unknown too, since only its truthiness is tested.
 */
export function TransferFailure({ toHouse, reason, onClose }: TransferFailureProps) {
  const made = toHouse ? '房源' : '客源';
  return (
    <TransferCard onClose={onClose}>
      <Image source={require('@/asset/img/record/notTransferred.svg')} style={styles.picture} />
      <Txt size={16} bold color={reason ? 'red' : 'warning'}>
        转{made}
        {reason ? '失败' : '结果未知'}
      </Txt>
      <Txt size={12} color="c9" style={styles.text}>
        {reason ? `操作失败。${reason}` : `没有收到结果，可能已经转换并扣费。请先核对${made}和余额，再重新转换。`}
      </Txt>
    </TransferCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: 120, height: 80 },
  text: { lineHeight: 20, textAlign: 'center' },
});
