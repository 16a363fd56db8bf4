import { StyleSheet, View } from 'react-native';
import { Txt } from '../Txt';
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

/** A row of small coloured tags. */
export function TagList({
  tags = [],
  text = '无标识',
  tint,
  bgColor = '#F2F2F2',
  color = colors.c9,
  ...props
}: TagListProps) {
  const { small, maxLength = Number.POSITIVE_INFINITY, wrap } = props;
  if (!tags.length)
    return (
      <View style={styles.row}>
        <Txt size={12} color="cc" style={[styles.tag, { backgroundColor: '#f8f8f8' }]}>
          {text}
        </Txt>
      </View>
    );
  return (
    <View style={[styles.row, wrap && styles.wrap]}>
      {tags.slice(0, maxLength + 1).map((tag, i) => (
        <Txt
          // biome-ignore lint/suspicious/noArrayIndexKey: a tag may stand in the list twice
          key={i}
          size={small ? 10 : 12}
          numberOfLines={1}
          style={[
            styles.tag,
            tint ? { backgroundColor: bgColor, color } : pairs[i % pairs.length],
            wrap && styles.apart,
          ]}
        >
          {i < maxLength ? tag : '...'}
        </Txt>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 6, maxWidth: '100%', overflow: 'hidden' },
  wrap: { flexWrap: 'wrap' },
  tag: { lineHeight: 16, borderRadius: 6, paddingHorizontal: 6, paddingVertical: 3, overflow: 'hidden' },
  apart: { marginBottom: 6 },
});
