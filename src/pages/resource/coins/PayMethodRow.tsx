/*
 * Draws a way to pay as a radio row with icon, name, optional note and a mark. It holds no state:
 * the caller says which row is selected and changes that in `onPress`.
 */
import Coins from 'lucide-react-native/icons/coins';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors } from '@/components/ui/theme';
import { WechatIcon } from '@/components/ui/WechatIcon';

interface PayMethodRowProps {
  method: 'wechat' | 'balance';
  selected: boolean;
  /** Shown under the name. */
  note?: string;
  /**
   * May be left out where there is nothing to choose, as in `Recharge` with its single row. The
   * row can't be pressed without it, nor while it is selected.
   */
  onPress?(): void;
}

/**
 * Keyed by `method`: a further method needs a name here and an icon below, where whatever isn't
 * 'wechat' gets the coins.
 */
const names = { wechat: '微信支付', balance: 'Tesmora币支付' };

/** One way to pay. */
export const PayMethodRow = ({ method, selected, note, onPress }: PayMethodRowProps) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ selected }}
    disabled={selected || !onPress}
    onPress={onPress}
    style={styles.row}
  >
    {method === 'wechat' ? (
      <WechatIcon size={24} color="#22B566" ground={colors.cf} />
    ) : (
      <Coins size={24} color={colors.warning} />
    )}
    <View style={styles.texts}>
      <Txt>{names[method]}</Txt>
      {note && (
        <Txt size={12} color="c9">
          {note}
        </Txt>
      )}
    </View>
    <SelectMark isActive={selected} />
  </Touch>
);

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
});
