import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';

/** A plain white cover: Android phones that can't blur would leave the customer readable. */
export const LockedCover = () => <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.cf }]} />;
