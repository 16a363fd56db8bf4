/*
 * Draws the greeting, logo, slogan and city over a picture that fills the banner. The city comes
 * from the caller, while the status bar's height is read from the store.
 */
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { useAppInfo } from '@/store/useAppInfo';
import { CityMark } from './parts/CityMark';
import { LoginLogo } from './parts/LoginLogo';

/** The welcome across the top of the first screen. */
export function LoginBanner({ city }: { city?: string }) {
  // Follows the window, so a rotation or resize works out the height anew.
  const { height } = useWindowDimensions();
  const barHeight = useAppInfo((info) => info.barHeight);
  // The banner leaves at least 222 for what lies below and stops growing at 464: a window of 667
  // gives 445, one of 800 gives 464. A bar height that is missing or 0 counts as 44, which makes
  // the top padding 74.
  return (
    <View style={[styles.banner, { height: Math.min(464, height - 222), paddingTop: (barHeight || 44) + 30 }]}>
      <Image
        source={require('@/asset/img/login/banner.svg')}
        contentFit="cover"
        contentPosition="bottom"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.welcome}>
        <Txt size={24} bold>
          欢迎使用
        </Txt>
        <LoginLogo />
      </View>
      <Image
        source={require('@/asset/img/brand/slogan.svg')}
        accessibilityLabel="让每一次带看都有回响"
        style={styles.slogan}
      />
      <CityMark city={city} style={styles.city} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Large texts below take some of its room.
  banner: { flexShrink: 1 },
  welcome: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 32 },
  slogan: { width: 220, height: 28, marginTop: 14, marginLeft: 32 },
  city: { alignSelf: 'flex-start', paddingHorizontal: 32 },
});
