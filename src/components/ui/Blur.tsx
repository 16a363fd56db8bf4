import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

/** Makes what lies under it unreadable. */
export const Blur = ({ intensity }: { intensity: number }) => (
  <BlurView intensity={intensity} tint="light" style={StyleSheet.absoluteFill} />
);
