/*
 * Supplies the three cards below the firm on the page that orders seats. The purchase card is
 * controlled: the page owns the count, and the stepper, which has a minimum of 1, reports changes
 * through setCount. The payable card takes no input, and the payment card keeps its choice to
 * itself, so the count is the one value that reaches the page from here.
 */
import Coins from 'lucide-react-native/icons/coins';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { NumberStepper } from '@/components/ui/NumberStepper';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

// The platform doesn't tell prices yet: the amounts are samples, whatever is bought.

export const SeatPurchaseCard = ({ count, setCount }: { count: number; setCount(count: number): void }) => (
  <Card apart style={styles.card}>
    <Txt size={16} bold>
      坐席购买
    </Txt>
    <View style={styles.row}>
      <Txt>购买坐席数量</Txt>
      <NumberStepper value={count} minValue={1} onChange={setCount} />
    </View>
    <View style={styles.row}>
      <Txt color="c6">当前单价</Txt>
      <Txt>示例：80元/个/月</Txt>
    </View>
    <View style={styles.row}>
      <Txt color="c6">总价</Txt>
      <Txt>示例：160元/月</Txt>
    </View>
    <View style={styles.row}>
      <Txt color="warning">折扣值</Txt>
      <Txt color="warning">示例：160元/月</Txt>
    </View>
    <Txt size={12} color="primary">
      *购买后，每个月会自动扣除费用
    </Txt>
  </Card>
);

/**
 * Uses the row style on the card itself, which puts the label and the amount at opposite ends.
 */
export const PayableCard = () => (
  <Card apart style={styles.row}>
    <Txt>需支付(元/月)</Txt>
    <Txt size={18} bold color="primary">
      示例：160.00
    </Txt>
  </Card>
);

/** How the firm would pay; nothing depends on it yet. */
export function PaymentMethodCard() {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // For the platform this stays at its first value, since the row that sets 'wechat' is rendered
  // just for a firm. The row already chosen is disabled, so a choice can be changed but not
  // cleared.
  const [method, setMethod] = useState<'kzb' | 'wechat'>('kzb');
  // The platform's text names the current company, as the coins aren't those of the user:
  // 示例：当前公司Tesmora币：0, against 示例：Tesmora币：0 for a firm.
  const coins = `示例：${isPlatform ? '当前公司' : ''}Tesmora币：0`;
  return (
    <Card apart style={styles.card}>
      <Txt size={16} bold>
        付款方式
      </Txt>
      <Touch style={styles.method} disabled={method === 'kzb'} onPress={() => setMethod('kzb')}>
        <Coins size={24} color={colors.warning} />
        <View style={styles.texts}>
          <Txt>Tesmora币</Txt>
          <Txt size={12} color="c9">
            {coins}
          </Txt>
        </View>
        <SelectMark isActive={method === 'kzb'} />
      </Touch>
      {!isPlatform && (
        <Touch style={styles.method} disabled={method === 'wechat'} onPress={() => setMethod('wechat')}>
          <MessageCircle size={24} color={colors.success} />
          <Txt style={styles.texts}>微信</Txt>
          <SelectMark isActive={method === 'wechat'} />
        </Touch>
      )}
    </Card>
  );
}

/**
 * Both payment rows let their texts take the free width, which pushes the select mark to the right
 * edge.
 */
const styles = StyleSheet.create({
  card: { gap: spacings.card },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 24 },
  method: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  texts: { flex: 1, gap: 4 },
});
