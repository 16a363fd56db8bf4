import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** Where something is, on one line. */
export const PlaceLine = ({ text }: { text: string }) => (
  <View style={styles.line}>
    <MapPin size={12} color={colors.caf} />
    <Txt size={12} color="c9" numberOfLines={1} style={styles.text}>
      {text}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // Takes what the pin leaves, and nothing from it.
  text: { flex: 1 },
});
