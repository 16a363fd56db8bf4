import { StyleSheet, View } from 'react-native';
import { colors } from './theme';

/** A plain white cover: on Android the package blurs only a `BlurTargetView`, and stays nearly clear elsewhere. */
export const Blur = (_: { intensity: number }) => (
  <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.cf }]} />
);
