import { StyleSheet } from 'react-native';
import { Txt } from '../Txt';
import { colors, type FontSize } from '../theme';

interface TagChipProps {
  bgColor?: string;
  color?: string;
  size?: FontSize;
  children: string;
}

/** A small coloured tag; a `TagList` chooses the colours of its tags by itself. */
export const TagChip = ({ bgColor, color = colors.c3, size = 12, children }: TagChipProps) => (
  <Txt size={size} numberOfLines={1} style={[styles.chip, { color, backgroundColor: bgColor }]}>
    {children}
  </Txt>
);

const styles = StyleSheet.create({
  chip: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 6, overflow: 'hidden' },
});
