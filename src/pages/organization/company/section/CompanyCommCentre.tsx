/*
 * Shows the numbers of phones, seats and other lines opened for a company as a row of small boxes.
 * The entries of counters name both the label and the key to look up in the JSON of
 * authorizedOpening, so their order is the order on screen. The button to apply is left out when
 * settle is set.
 */
import { StyleSheet, View } from 'react-native';
import type { BusinessOpening, CompanyDetail } from '@/api/record/organization/companyDetail';
import { readJson } from '@/api/value/readJson';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { Button } from '@/components/ui/button/Button';
import { notYet } from '@/components/ui/notYet';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

const counters = [
  { key: 'authorizedQuantity', label: '手机数(个)' },
  { key: 'seat', label: '开通坐席(个)' },
  { key: 'ai', label: 'AI机器人' },
  { key: 'fj', label: '分机号(个)' },
  { key: 'zj', label: '座机数(个)' },
] as const;

/** The numbers of phone lines and seats that the company has. */
export function CompanyCommCentre({ company, settle }: { company: CompanyDetail; settle: boolean }) {
  // A number that is missing, empty or zero is shown as 0. The free quota of accounts is kept in
  // this same JSON.
  const opening = readJson<BusinessOpening>(company.authorizedOpening);
  return (
    <DetailCard title="通讯中心开通情况">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.counters}>
        {counters.map(({ key, label }) => (
          <View key={key} style={styles.counter}>
            <Txt size={16} bold>
              {opening[key] || 0}
            </Txt>
            <Txt size={12} color="c6">
              {label}
            </Txt>
          </View>
        ))}
      </ScrollView>
      {!settle && <Button label="申请开通" kind="light" size="small" style={styles.apply} onPress={notYet} />}
    </DetailCard>
  );
}

/**
 * Five boxes of 90 with four gaps of 8 take 482 points, more than a phone held upright usually
 * offers, so the row scrolls sideways.
 */
const styles = StyleSheet.create({
  counters: { gap: 8 },
  counter: {
    width: 90,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 8,
    backgroundColor: colors.cf9,
  },
  apply: { alignSelf: 'center' },
});
