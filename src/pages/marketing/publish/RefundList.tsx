/*
 * Draws a fixed preview of a refund list: a header, a strip with two totals and three equal cards
 * in a scroll view. The cards read one constant at module level, while the totals are written into
 * the markup, so changing the constant doesn't change them. Nothing is fetched. The working
 * actions are going back and copying the order number.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Copy from 'lucide-react-native/icons/copy';
import Megaphone from 'lucide-react-native/icons/megaphone';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors, radii, spacings } from '@/components/ui/theme';
import { copyText } from '@/platform/clipboard';

/** A sample: the backend doesn't list refunds. */
const refund = {
  amount: 19,
  orderNo: 'PO202303151024380016725',
  house: '湖东公馆',
  facts: '工业园区-湖东 | 89-143㎡ | 2/3/4室 | 精装修',
  time: '2023-03-15 10:24:38',
};

/** A preview of the refunds that the firm gets for shared advertising. */
export const RefundList = ({ navigation }: ScreenProps<'RefundList'>) => (
  <Page backgroundColor={colors.bg}>
    <Header title="示例：共享待退款额(元)" goBack={navigation.goBack} />
    <View style={styles.summary}>
      <Txt size={10} color="primary">
        退款总金额：1,000.00元
      </Txt>
      <Txt size={10} color="primary">
        待退金额：500.00元
      </Txt>
    </View>
    <ScrollView contentContainerStyle={styles.list}>
      <RefundCard />
      <RefundCard />
      <RefundCard />
    </ScrollView>
  </Page>
);

/**
 * Takes no props: each card shows the same refund, so a list of different refunds would first need
 * the record passed in. As a function declaration it is hoisted, which is why the screen above can
 * use it.
 */
function RefundCard() {
  // Copies the number from the constant rather than from the screen, so the user gets it whole
  // even where the text is cut in the middle.
  const copy = () => {
    copyText(refund.orderNo);
    Toast.show('复制成功');
  };
  // From top to bottom: the kind of refund, the amount, the channel with its order number, the
  // house, and the state with its time. The ribbon comes after the thumbnail because later
  // siblings are drawn on top. It is placed within the house row, the nearest parent view, and so
  // takes no room between the thumbnail and the texts.
  return (
    <Card apart style={styles.card}>
      <View style={styles.row}>
        <TagChip color={colors.primary} bgColor={colors.bg3}>
          退款-推广费
        </TagChip>
      </View>
      <Txt size={22} bold>
        +{refund.amount}元
      </Txt>
      <View style={styles.row}>
        <Megaphone size={14} color={colors.primary} />
        <Txt size={12}>百度推广-共享</Txt>
        <Txt size={10} color="c9" numberOfLines={1} ellipsizeMode="middle" style={styles.order}>
          {refund.orderNo}
        </Txt>
        <Touch accessibilityLabel="复制订单号" hitSlop={12} onPress={copy}>
          <Copy size={14} color={colors.c9} />
        </Touch>
      </View>
      <View style={[styles.row, styles.house]}>
        <HouseThumb />
        <View style={styles.ribbon}>
          <Txt size={8} color="cf">
            新房
          </Txt>
        </View>
        <View style={styles.texts}>
          <Txt bold numberOfLines={1}>
            {refund.house}
          </Txt>
          <Txt size={10} color="c9" numberOfLines={2}>
            {refund.facts}
          </Txt>
        </View>
        <ChevronRight size={16} color={colors.c9} />
      </View>
      <View style={[styles.row, styles.foot]}>
        <TagChip color={colors.warning} bgColor={colors.warningBg}>
          待退
        </TagChip>
        <Txt size={10} color="c9">
          {refund.time}
        </Txt>
      </View>
    </Card>
  );
}

/**
 * The ribbon's left and bottom offsets of 8 equal the padding of the house row, which lines it up
 * with the lower left of the row's content; a change to that padding has to be made in all three
 * places. Styles later in an array win, so the house row gets a gap of 10 instead of the 6 of a
 * plain row. The order number takes the free width and aligns right, which keeps it next to its
 * copy mark.
 */
const styles = StyleSheet.create({
  summary: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: colors.bg3,
  },
  list: { paddingTop: spacings.card },
  card: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  order: { flex: 1, textAlign: 'right' },
  house: { gap: 10, padding: 8, borderRadius: radii.card, backgroundColor: colors.cf9 },
  ribbon: {
    position: 'absolute',
    left: 8,
    bottom: 8,
    width: 50,
    alignItems: 'center',
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: 'rgba(0, 144, 255, 0.6)',
  },
  texts: { flex: 1, gap: 4 },
  foot: { justifyContent: 'space-between' },
});
