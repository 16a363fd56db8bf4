/*
 * Shows a company's address as a line of text with a map preview below it. An empty address
 * becomes a dash, while the coordinates are handed to the map as they are, with longitude as x and
 * latitude as y.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import type { CompanyDetail } from '@/api/record/organization/companyDetail';
import { MapPreview } from '@/components/form/place/MapPreview';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

export const CompanyAddress = ({ company: { address, longitude, latitude } }: { company: CompanyDetail }) => (
  <DetailCard title="公司详情地址">
    <View style={styles.line}>
      <MapPin size={14} color={colors.primary} />
      <Txt style={styles.text}>公司地址：{address || '—'}</Txt>
    </View>
    <MapPreview marginTop={0} x={longitude} y={latitude} />
  </DetailCard>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flex: 1 },
});
