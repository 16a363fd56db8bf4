/*
 * Draws a heading of a legal text, which screen readers announce as one, in size 16 by default.
 */
import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import type { FontSize } from '@/components/ui/theme';

export const LegalTitle = ({ text, size = 16 }: { text: string; size?: FontSize }) => (
  <Txt bold size={size} accessibilityRole="header" style={styles.title}>
    {text}
  </Txt>
);

const styles = StyleSheet.create({ title: { marginTop: 16, marginBottom: 6 } });
