import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';

/** Not every phone can blur; the others would only brighten what must not be read. */
export const LockedCover = () => <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.cf }]} />;
