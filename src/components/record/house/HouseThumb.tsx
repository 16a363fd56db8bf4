import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface HouseThumbProps {
  url?: string;
  /** In the corner of the picture. */
  label?: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The small picture of a house at the start of its row. */
export const HouseThumb = ({ url, label, color = colors.primary, style }: HouseThumbProps) => (
  <View style={[styles.thumb, style]}>
    <Image
      source={url ? toUri(url) : require('@/asset/img/record/house.svg')}
      // Without any key, Android keeps the photo of a reused row until the drawn house has loaded.
      recyclingKey={url || ''}
      style={StyleSheet.absoluteFill}
    />
    {label && (
      <Txt size={8} color="cf" style={[styles.label, { backgroundColor: color }]}>
        {label}
      </Txt>
    )}
  </View>
);

const styles = StyleSheet.create({
  thumb: { width: 50, height: 40, borderRadius: 6, overflow: 'hidden', backgroundColor: colors.bg },
  label: { alignSelf: 'flex-start', paddingHorizontal: 3, lineHeight: 13, borderBottomRightRadius: 6 },
});
