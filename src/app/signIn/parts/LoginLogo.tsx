/*
 * Draws the wide logo at 78 by 26, unless the caller's style, which comes last and wins, sets
 * another size.
 */
import type { ImageStyle } from 'expo-image';
import { Image } from 'expo-image';
import { type StyleProp, StyleSheet } from 'react-native';

export function LoginLogo({ style }: { style?: StyleProp<ImageStyle> }) {
  return (
    <Image
      source={require('@/asset/img/brand/logoWide.svg')}
      accessibilityLabel="Tesmora"
      style={[styles.logo, style]}
    />
  );
}

const styles = StyleSheet.create({ logo: { width: 78, height: 26 } });
