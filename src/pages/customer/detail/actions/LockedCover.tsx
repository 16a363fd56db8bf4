import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

/** Makes what lies under it unreadable. */
export const LockedCover = () => <BlurView intensity={70} tint="light" style={StyleSheet.absoluteFill} />;
