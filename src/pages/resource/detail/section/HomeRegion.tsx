/*
 * Draws a map pin and the phone's region in one small row; with no region known, the label 归属地
 * stands in for it, so the row is never blank.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { LeadInfo } from '../leadInfo';

/** Where the lead's phone number is registered. */
export const HomeRegion = ({ lead }: { lead: LeadInfo }) => (
  <View style={styles.row}>
    <MapPin size={12} color={colors.caf} />
    <Txt size={12} color="c9" numberOfLines={1}>
      {lead.phoneLocation || '归属地'}
    </Txt>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 2 } });
