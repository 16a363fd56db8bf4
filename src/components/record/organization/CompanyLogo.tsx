import { Image } from 'expo-image';
import Building2 from 'lucide-react-native/icons/building-2';
import { StyleSheet, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { colors } from '@/components/ui/theme';

/** A firm's own picture, or a drawn one. */
export const CompanyLogo = ({ logo }: { logo?: string }) =>
  logo ? (
    <Image source={toUri(logo)} style={styles.logo} />
  ) : (
    <View style={styles.logo}>
      <Building2 size={24} color={colors.bg1} />
    </View>
  );

const styles = StyleSheet.create({
  logo: {
    width: 46,
    height: 46,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bg3,
  },
});
