/*
 * Shows totals side by side, each a number above its caption. `TrackViewCounts` decides which
 * totals the owner gets and turns the loaded counts into numbers or nothing, and `Total` decides
 * whether a number can be tapped.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { FootprintViewCounts } from '@/api/record/follow/footprint';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import type { FootprintOwner } from '../routes';

interface TrackViewCountsProps {
  /**
   * Does double duty: `isAll` adds the last two totals, and the whole object becomes the params of
   * the house list.
   */
  owner: FootprintOwner;
  /** Missing when they couldn't be loaded. */
  views?: FootprintViewCounts;
}

/** How many houses and pages were looked at; in the list of all customers also how many visitors are known. */
export function TrackViewCounts({ owner, views }: TrackViewCountsProps) {
  const navigation = useNavigation<Navigation>();
  const { houseCount, urlCount, myCustomerCount, phoneCount } = views ?? {};
  // Without `views` it gives undefined, which `Total` shows as a dash. Once `views` is there, a
  // missing count becomes 0.
  const told = (count?: number) => views && (count || 0);
  return (
    <View style={styles.row}>
      <Total label="浏览楼盘数" count={told(houseCount)} onPress={() => navigation.push('TrackHouse', owner)} />
      <Total label="浏览页面数" count={told(urlCount)} />
      {owner.isAll && <Total label="关联客户" count={told(myCustomerCount)} />}
      {owner.isAll && <Total label="设备/手机" count={told(phoneCount)} />}
    </View>
  );
}

function Total({ label, count, onPress }: { label: string; count?: number; onPress?(): void }) {
  // A total is a link only with both a handler and a count above zero, so neither 0 nor a dash
  // leads to an empty list.
  const isLink = Boolean(onPress && count);
  return (
    <Touch disabled={!isLink} accessibilityRole={isLink ? 'button' : undefined} style={styles.total} onPress={onPress}>
      <Txt size={16} bold color={isLink ? 'primary' : 'c3'} style={isLink && styles.link}>
        {count ?? '—'}
      </Txt>
      <Txt size={12} color="c9">
        {label}
      </Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  total: { flex: 1, alignItems: 'center', gap: 4 },
  link: { textDecorationLine: 'underline' },
});
