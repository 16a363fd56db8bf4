/*
 * Shows a pin and a city name, as a plain label or as a button.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface CityMarkProps {
  city?: string;
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

/** The city in which the phone was last found. */
export function CityMark({ city, onPress, style }: CityMarkProps) {
  // Without onPress the mark is disabled, as on the banner. A missing city appears as a dash, but
  // a screen reader hears the word for unknown instead. Long names are cut to one line within 160.
  return (
    <Touch
      disabled={!onPress}
      onPress={onPress}
      accessibilityLabel={`所在城市 ${city || '未知'}`}
      style={[styles.mark, style]}
    >
      <MapPin size={14} color={colors.c6} />
      <Txt color="c6" numberOfLines={1} style={styles.city}>
        {city || '——'}
      </Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 44, paddingHorizontal: 16 },
  city: { maxWidth: 160 },
});
