/*
 * Draws a firm's logo as a rounded square or, when `logo` is missing or empty, a building icon at
 * half the square's size. The image is keyed by the raw `logo`, so a recycled row doesn't go on
 * showing another firm's picture while its own loads.
 */
import { Image } from 'expo-image';
import Building2 from 'lucide-react-native/icons/building-2';
import { StyleSheet, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { colors } from '@/components/ui/theme';

/** A firm's own picture, or a drawn one. */
export const CompanyLogo = ({ logo, size = 46 }: { logo?: string; size?: number }) =>
  logo ? (
    <Image source={toUri(logo)} recyclingKey={logo} style={[styles.logo, { width: size, height: size }]} />
  ) : (
    <View style={[styles.logo, { width: size, height: size }]}>
      <Building2 size={size / 2} color={colors.bg1} />
    </View>
  );

const styles = StyleSheet.create({
  logo: {
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bg3,
  },
});
