/*
 * Puts three figures side by side: balance, daily budget and pending refund. The first two come
 * from one loaded record that the parent owns; the pen beside the budget opens DailyBudgetEditor,
 * which starts from the same record. Column draws each figure with its label and turns it into a
 * button if it is given something to do.
 */
import { useNavigation } from '@react-navigation/native';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PromotionBalance } from '@/api/record/marketing/promotion';
import { toMoney } from '@/api/value/format';
import type { LoadedRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { FitTxt } from '@/components/ui/FitTxt';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { type Color, colors } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';
import { DailyBudgetEditor } from './DailyBudgetEditor';

interface BalanceBudgetCardProps {
  /**
   * Owned by the parent, which also refreshes it; this card calls refresh just from the retry
   * line.
   */
  balance: LoadedRecord<PromotionBalance>;
  /** Only administrators see the balance. */
  isAdmin: boolean;
}

/** The firm's balance for advertising, and the daily budget. */
export function BalanceBudgetCard({ balance, isAdmin }: BalanceBudgetCardProps) {
  const navigation = useNavigation<Navigation>();
  const [editing, setEditing] = useState(false);
  const { data, loading, refresh } = balance;
  // The retry line needs both: no data and no load under way. During the first load the columns
  // stand there with dashes, and data that is already present stays visible during a refresh.
  if (!data && !loading) return <Card apart>{retryLine(refresh)}</Card>;

  // Number() makes 0, '0', '' and a missing budget falsy, so they all read 不限. That is also the
  // result before loading, which is why the column below passes data && ceiling: without the
  // check, an unlimited budget would be shown before anything is known.
  const ceiling = Number(data?.baiduBudget) ? toMoney(data?.baiduBudget) : '不限';
  return (
    <Card apart style={styles.card}>
      <Column
        label="余额"
        tip="低于500元，推广自动暂停"
        value={isAdmin ? data && toMoney(data.companyBalance) : '*****'}
      />
      <Column
        label="日预算(元)"
        value={data && ceiling}
        beside={
          data && (
            <Touch accessibilityLabel="修改日预算" hitSlop={12} onPress={() => setEditing(true)}>
              <SquarePen size={14} color={colors.primary} />
            </Touch>
          )
        }
      />
      {/* Always zero, as the backend doesn't send refunds yet. */}
      <Column
        label="待退金额(元)"
        tip="7日后会以Tesmora币返回到余额"
        value="0.00"
        color="primary"
        onPress={() => navigation.push('RefundList')}
      />
      {data && <DailyBudgetEditor visible={editing} budget={data.baiduBudget} onClose={() => setEditing(false)} />}
    </Card>
  );
}

interface ColumnProps {
  label: string;
  tip?: string;
  /** Missing until loaded. */
  value?: string;
  color?: Color;
  beside?: ReactNode;
  /**
   * Without it the figure's Touch is disabled and has no button role.
   */
  onPress?(): void;
}

/**
 * The dash replaces undefined alone; an empty string would be shown as it is.
 */
const Column = ({ label, tip, value = '—', color, beside, onPress }: ColumnProps) => (
  <View style={styles.column}>
    <View style={styles.line}>
      <Touch
        disabled={!onPress}
        accessibilityRole={onPress ? 'button' : 'none'}
        hitSlop={12}
        style={styles.value}
        onPress={onPress}
      >
        <FitTxt bold size={16} color={color}>
          {value}
        </FitTxt>
      </Touch>
      {beside}
    </View>
    <View style={styles.line}>
      <FitTxt size={12} color="c9" style={styles.value}>
        {label}
      </FitTxt>
      {tip && <Tip message={tip} size={12} />}
    </View>
  </View>
);

/**
 * flex: 1 gives the columns equal widths, and flexShrink lets a long figure or label give way to
 * the pen or the tip beside it.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 4, paddingVertical: 16, boxShadow: '0 3px 6px rgba(0, 144, 255, 0.06)' },
  column: { flex: 1, minWidth: 0, alignItems: 'center', gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%', minHeight: 20 },
  value: { flexShrink: 1 },
});
