/*
 * Draws one side of an ID card as a rounded box that holds the scan, or an icon when `url` is
 * missing or empty.
 */
import { Image } from 'expo-image';
import IdCard from 'lucide-react-native/icons/id-card';
import { StyleSheet, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { colors, radii } from '@/components/ui/theme';

/** One side of an ID card, beside the other. */
export const CardScan = ({ label, url }: { label: string; url?: string }) => (
  <View accessibilityLabel={label} style={styles.scan}>
    {url ? (
      <Image source={toUri(url, 'middle')} style={StyleSheet.absoluteFill} contentFit="cover" />
    ) : (
      <IdCard size={36} color={colors.cc} strokeWidth={1.5} />
    )}
  </View>
);

/**
 * `flex` gives two scans in a row equal widths, and the ratio sets the height: 156 wide is 92
 * high.
 */
const styles = StyleSheet.create({
  scan: {
    flex: 1,
    aspectRatio: 156 / 92,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.card,
    backgroundColor: colors.cf6,
    overflow: 'hidden',
  },
});
