import { StyleSheet, View } from 'react-native';
import { Txt } from '../Txt';
import { useTextScale } from '../textScale';
import { colors } from '../theme';

interface TagListProps {
  tags?: readonly string[];
  /** Stands where there are no tags. */
  text?: string;
  /** All tags in one pair of colours. */
  tint?: boolean;
  bgColor?: string;
  color?: string;
  small?: boolean;
  /** One more tag says "..." for the rest. */
  maxLength?: number;
  wrap?: boolean;
}

const pairs = [
  { backgroundColor: '#FFEFE5', color: '#F88325' },
  { backgroundColor: '#EBF1FD', color: '#2E78FE' },
  { backgroundColor: '#F6F1FA', color: '#C775CE' },
  { backgroundColor: '#F3FAF1', color: '#89C93F' },
];

/** A row of small coloured tags: those that it has no room for are left out whole, unless they `wrap`. */
export function TagList({
  tags = [],
  text = '无标识',
  tint,
  bgColor = '#F2F2F2',
  color = colors.c9,
  ...props
}: TagListProps) {
  const { small, maxLength = Number.POSITIVE_INFINITY, wrap } = props;
  const rowHeight = lineHeight * useTextScale() + 2 * padding;
  if (!tags.length)
    return (
      <View style={styles.row}>
        <Txt size={12} color="cc" style={[styles.tag, { backgroundColor: '#f8f8f8' }]}>
          {text}
        </Txt>
      </View>
    );
  return (
    <View style={[styles.row, !wrap && { maxHeight: rowHeight }]}>
      {tags.slice(0, maxLength + 1).map((tag, i) => (
        <Txt
          // biome-ignore lint/suspicious/noArrayIndexKey: a tag may stand in the list twice
          key={i}
          size={small ? 10 : 12}
          numberOfLines={1}
          style={[styles.tag, tint ? { backgroundColor: bgColor, color } : pairs[i % pairs.length]]}
        >
          {i < maxLength ? tag : '...'}
        </Txt>
      ))}
    </View>
  );
}

const lineHeight = 16;
const padding = 3;

const styles = StyleSheet.create({
  row: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 6,
    rowGap: 6,
    maxWidth: '100%',
    overflow: 'hidden',
  },
  tag: {
    maxWidth: '100%',
    lineHeight,
    borderRadius: 6,
    paddingHorizontal: 6,
    paddingVertical: padding,
    overflow: 'hidden',
  },
});
