/*
 * Paints the top of the workstation: a blue gradient that fades to transparent, with the banner
 * picture and its shadow on it.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { radii, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { headerHeight } from './WorkStationHeader';

export function WorkStationBanner() {
  // The header floats above the content and takes up no space, so the padding must leave it free:
  // with a status bar of 24 the picture starts at 24 + 64 = 88.
  const barHeight = useAppInfo((info) => info.barHeight);
  return (
    <LinearGradient
      colors={['#52AEFE', 'rgba(82, 174, 254, 0)']}
      style={[styles.sky, { paddingTop: barHeight + headerHeight }]}
    >
      <ShadowBox radius={radii.card} distance={12} startColor="rgba(0, 90, 180, 0.18)" offset={{ x: 0, y: 4 }}>
        <Image source={require('@/asset/img/home/banner.svg')} style={styles.picture} contentFit="cover" />
      </ShadowBox>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  sky: { paddingHorizontal: spacings.page },
  // A browser would drag the picture instead of scrolling.
  picture: { width: '100%', height: 150, borderRadius: radii.card, pointerEvents: 'none' },
});
