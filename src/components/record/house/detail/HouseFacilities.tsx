/*
 * Turns the facility text of a record into a grid of icons with labels. `FacilityMark` draws a
 * single one and also serves the sheet where facilities are chosen, which passes `active` itself.
 */
import { StyleSheet, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { Grid } from '@/components/ui/Grid';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { type Facility, facilityKeys, facilitys } from './facilitys';

interface FacilityMarkProps {
  facility: Facility;
  /** What a community lacks is grey. */
  active?: boolean;
}

export const FacilityMark = ({ facility: { icon: Icon, label }, active = true }: FacilityMarkProps) => (
  <View style={styles.mark}>
    <Icon size={24} color={active ? colors.primary : colors.cc} />
    <Txt size={12} color="c6">
      {label}
    </Txt>
  </View>
);

/** What a community has, by its record's text. */
export function HouseFacilities({ facilities }: { facilities?: string }) {
  const keys = facilityKeys(facilities);
  // Filtering the known list, not the record's keys, fixes the order and draws a key once even if
  // the record repeats it; unknown keys are skipped.
  const shown = facilitys.filter(({ key }) => keys.includes(key));
  if (!shown.length) return <Empty tips="暂无设施信息~" />;
  return <Grid columns={4} items={shown.map((facility) => <FacilityMark key={facility.key} facility={facility} />)} />;
}

const styles = StyleSheet.create({ mark: { alignItems: 'center', gap: 6, paddingVertical: 6 } });
