/*
 * Draws the cards of the two bill lists. BillCard and PackageLogCard each turn their record into a
 * kind, a number, an amount and a short text, and hand these to MovementCard, which lays them out
 * together with the creator, the time and the remark. Only coin bills add a further row, with the
 * balances before and after.
 */
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BillRecord, ResourcePackageLog } from '@/api/record/resource/bills';
import { coinTransactions } from '@/api/record/resource/payment';
import { coinBalance } from '@/api/value/coinBalance';
import { toMoney } from '@/api/value/format';
import { CopyMark } from '@/components/ui/button/CopyMark';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { billKind, billTypeName, type Kind, logKind } from './billKinds';

/** One movement of an account's coins. */
export function BillCard({ bill }: { bill: BillRecord }) {
  const { transactionType, businessId, changeFee, giftAmount } = bill;
  // The kind's text ends in a dash, and the type is appended below: "消费-" and a type make one
  // label. A kind that isn't known has no text, so the type stands alone.
  const kind = billKind(transactionType);
  const type = billTypeName(businessId);
  // Number lets the comparison hold for a numeric string as well. Only consumption gets a minus;
  // recharges and refunds both get a plus.
  const sign = Number(transactionType) === coinTransactions.consumption ? '-' : '+';
  // The balance and the gift amount go in together, here and for the amount of the bill itself, so
  // that the three figures on the card are worked out alike. An empty result is shown as 0.00.
  const before = coinBalance({ userBalance: bill.beforeBalance, userGiftAmount: bill.beforeGiftAmount });
  const after = coinBalance({ userBalance: bill.afterBalance, userGiftAmount: bill.afterGiftAmount });
  return (
    <MovementCard
      movement={bill}
      kind={{ ...kind, text: `${kind.text}${type}` }}
      number={businessId}
      amount={`${sign}${toMoney(coinBalance({ userBalance: changeFee, userGiftAmount: giftAmount }))}元`}
      what={
        <>
          <ReceiptText size={14} color={colors.c9} />
          <Txt size={12}>{type}</Txt>
        </>
      }
    >
      <View style={[styles.row, styles.balances]}>
        <Txt size={12} color="c6">
          消费前余额：{before || '0.00'}元
        </Txt>
        <Txt size={12} color="c6">
          消费后余额：{after || '0.00'}元
        </Txt>
      </View>
    </MovementCard>
  );
}

/** One change of how many leads a company has left. */
export function PackageLogCard({ entry }: { entry: ResourcePackageLog }) {
  // A missing count is taken as 0: an entry with only an after of 50 reads as a change of 50.
  const { type, before = 0, after = 0, packageLogNo } = entry;
  const kind = logKind(type);
  // From 10 to 8 gives "-2条", with the minus coming from the number itself; from 3 to 10 gives
  // "7条", without a plus. A change of 0 is coloured like a loss.
  const change = after - before;
  return (
    <MovementCard
      movement={entry}
      kind={kind}
      number={packageLogNo}
      amount={`${change}条`}
      isLess={change <= 0}
      what={
        <Txt size={12} color="primary">
          {kind.name}
        </Txt>
      }
    />
  );
}

interface MovementCardProps {
  /**
   * Just the fields that both kinds of record share, so either fits without conversion.
   */
  movement: Pick<BillRecord, 'id' | 'createTime' | 'createIdInfo' | 'remark'>;
  kind: Kind;
  number?: string;
  amount: string;
  /**
   * Colours the amount. Coin bills leave it out and show their direction by the sign alone.
   */
  isLess?: boolean;
  what: ReactNode;
  children?: ReactNode;
}

/**
 * Copes with gaps in the record: without a number it shows a dash and no copy mark, without a
 * creator "未知" for department and name, and without a remark no line for it. A long number is cut
 * in the middle, which keeps its start, the part that tells the type of a bill.
 */
function MovementCard({ movement, kind, number, amount, isLess, what, children }: MovementCardProps) {
  const { createTime, createIdInfo: creator, remark } = movement;
  return (
    <Card apart style={styles.card}>
      <Txt size={12} style={[styles.kind, { color: kind.color, backgroundColor: kind.ground }]}>
        {kind.text}
      </Txt>
      <Txt size={20} bold style={isLess && styles.less}>
        {amount}
      </Txt>
      <View style={styles.row}>
        <View style={styles.what}>{what}</View>
        <View style={styles.number}>
          <Txt size={12} color="c9" numberOfLines={1} ellipsizeMode="middle" style={styles.shrinks}>
            {number || '—'}
          </Txt>
          {number && <CopyMark text={number} label={`复制${number}`} size={12} />}
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.creator}>
          <Avatar photo={creator?.photo} size={20} />
          <View style={styles.office}>
            <Txt size={12} color="c6">
              {creator?.departmentName || '未知'} |
            </Txt>
            <Txt size={12} color="c6">
              {creator?.name || '未知'}
            </Txt>
          </View>
        </View>
        <Txt size={12} color="c9" style={styles.whole}>
          {createTime || '—'}
        </Txt>
      </View>
      {remark && (
        <Txt size={12} color="c6" style={styles.remark}>
          备注：{remark}
        </Txt>
      )}
      {children}
    </Card>
  );
}

/**
 * In the row of the creator the office may shrink and wrap while the time keeps its full width.
 * The label of the kind hides its overflow so that the ground follows the rounded corners.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginTop: 2, padding: 12 },
  kind: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    lineHeight: 20,
    borderRadius: 6,
    overflow: 'hidden',
  },
  less: { color: '#FF7700' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  what: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  whole: { flexShrink: 0 },
  shrinks: { flexShrink: 1 },
  creator: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  /** The name goes under a department that needs the whole line. */
  office: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  remark: { lineHeight: 18 },
  balances: { flexWrap: 'wrap', paddingTop: 10, borderTopWidth: 1, borderColor: colors.cf6 },
});
