/*
 * Shows the company's logo, name and city on a card, with the number of leads left below. Name,
 * role and bar height come from the app's own state, while logo, city and count come from `info`,
 * so the name can be there before the rest has loaded.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import type { ResourcePackageInfo } from '@/api/record/resource/packages';
import { readJson } from '@/api/value/readJson';
import { CompanyLogo } from '@/components/record/organization/CompanyLogo';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

/** Who buys, and how many leads are left; that only the administrator sees. */
export function BuyResourceHeader({ info }: { info?: ResourcePackageInfo }) {
  const { cName, isAdmin, barHeight } = useAppInfo();
  const companyBean = info?.companyBean;
  // Tells "not loaded" from "none": without `info` it is a dash, and a loaded `info` that has no
  // count gives 0. Others than the administrator see asterisks in either case.
  const left = info ? (info.totalRemainingNum ?? 0) : '—';
  // The top margin adds 130 to the bar height, so part of the banner that `BuyResource` puts
  // behind the content stays visible above the card.
  return (
    <Card apart style={[styles.card, { marginTop: barHeight + 130 }]}>
      <View style={styles.company}>
        <CompanyLogo logo={readJson<{ url: string }>(companyBean?.logoJson).url} />
        <View style={styles.texts}>
          <Txt size={16} bold numberOfLines={2}>
            {cName || '—'}
          </Txt>
          <View style={styles.place}>
            <MapPin size={12} color={colors.c9} />
            <Txt size={12} color="c9">
              {companyBean?.mainCityCodeName || '—'}
            </Txt>
          </View>
        </View>
      </View>
      <View style={styles.left}>
        <Txt color="c6">
          资源剩余数：
          <Txt bold color="primary">
            {isAdmin ? left : '*****'}
          </Txt>
        </Txt>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14, padding: 14 },
  company: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 6 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  left: { padding: 10, alignItems: 'center', borderWidth: 1, borderColor: colors.bg4, borderRadius: radii.card },
});
