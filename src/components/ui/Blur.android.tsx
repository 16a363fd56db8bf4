import { StyleSheet, View } from 'react-native';
import { colors } from './theme';

/** A plain white cover: the package blurs on Android only what it was told of before, and stays nearly clear elsewhere. */
export const Blur = (_: { intensity: number }) => (
  <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.cf }]} />
);
