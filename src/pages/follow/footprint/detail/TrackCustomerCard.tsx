/*
 * Shows a card with the visitor on top and a row of counts for the sites below. Whether the
 * visitor is known depends on `myCustomerNo` alone: with a number the top opens the customer's
 * page, without one it shows an empty picture and a disabled button. The counts are shown in both
 * cases.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import type { FootprintCounts, FootprintVisitor } from '@/api/record/follow/footprint';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { trackPlatforms } from '../trackPlatforms';
import { callsTag, Visitor } from '../Visitor';

interface TrackCustomerCardProps {
  /** Empty for a visitor who isn't a known customer. */
  myCustomerNo: string;
  /**
   * May be missing even though there is a customer number; the row then shows a dash for the name
   * and still leads to the customer.
   */
  customerInfo?: FootprintVisitor;
  /**
   * An empty object is fine, as each missing count is shown as 0.
   */
  counterInfo: FootprintCounts;
}

/** Who the visitor is, and how often each site was visited. */
export function TrackCustomerCard({ myCustomerNo, customerInfo, counterInfo }: TrackCustomerCardProps) {
  const navigation = useNavigation<Navigation>();
  // Some of these can be false or undefined, which `Visitor` filters out. `callsTag` copes with a
  // missing customer by its default argument.
  const tags = [callsTag(customerInfo), customerInfo?.statusName, customerInfo?.intentionKvName];
  // The sites keep the order of `trackPlatforms` here and aren't sorted by count. The label serves
  // as the key, so two sites must not share one.
  return (
    <Card style={styles.card}>
      {myCustomerNo ? (
        <Touch style={styles.customer} onPress={() => navigation.push('CustomerDetail', { id: myCustomerNo })}>
          <Visitor visitor={customerInfo} photo={customerInfo?.avatar} size={40} tags={tags} />
          <ChevronRight size={16} color={colors.c9} />
        </Touch>
      ) : (
        <View style={styles.customer}>
          <Avatar size={40} />
          <Txt color="c9" style={styles.nobody}>
            暂无关联客户
          </Txt>
          <Button disabled size="small" kind="light" label="去关联" color={colors.c9} />
        </View>
      )}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.counts}>
        {trackPlatforms.map(({ label, count }) => (
          <View key={label} style={styles.count}>
            <Txt size={16} bold>
              {counterInfo[count] || 0}
            </Txt>
            <Txt size={12} color="c9" style={styles.label}>
              {label}
            </Txt>
          </View>
        ))}
      </ScrollView>
    </Card>
  );
}

/**
 * The card has no padding, so the touch area of the customer reaches its edges; the parts inside
 * bring their own.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  customer: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
  nobody: { flex: 1 },
  counts: { marginHorizontal: 10, borderTopWidth: 1, borderColor: colors.cf6 },
  label: { lineHeight: 16 },
  count: { minWidth: 48, alignItems: 'center', gap: 4, paddingVertical: 10 },
});
