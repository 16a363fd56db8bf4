import { StyleSheet } from 'react-native';
import { colors, radii } from '@/components/ui/theme';

/** The frame around one limit, or around one group of it. */
export const { limitBox } = StyleSheet.create({
  limitBox: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
});
