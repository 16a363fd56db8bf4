import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { MapBanner } from './MapBanner';

interface TrackMapEntryProps {
  /** The customer. */
  id: string;
  height?: number;
}

/** Leads to the map of a customer's footprints. */
export function TrackMapEntry({ id, height = 40 }: TrackMapEntryProps) {
  const navigation = useNavigation<Navigation>();
  return (
    <MapBanner height={height} onPress={() => navigation.push('TrackMap', { id })}>
      <Txt bold style={styles.text}>
        轨迹地图
      </Txt>
      <ChevronRight size={16} color={colors.c9} />
    </MapBanner>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
