import { StyleSheet } from 'react-native';
import { colors, radii, spacings } from '@/components/ui/theme';

/** Styles of the sheets in which rules are edited. */
export const sheetStyles = StyleSheet.create({
  content: { gap: 10, padding: spacings.page, paddingTop: 0 },
  note: { lineHeight: 18 },
  box: { gap: 4, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
});
