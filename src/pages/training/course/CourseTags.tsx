import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors, type FontSize } from '@/components/ui/theme';

interface CourseTagsProps {
  /** The tags, joined by "、". */
  names?: string;
  /** A tag to show before the others. */
  first?: string;
  size?: FontSize;
  /** For a dark background. */
  light?: boolean;
}

/** The tags of a course in one line, which cuts off what doesn't fit. */
export function CourseTags({ names, first, size = 12, light }: CourseTagsProps) {
  const tags = names?.split('、').filter(Boolean) ?? [];
  const shown = [...(first ? [first] : []), ...(tags.length ? tags : ['无标签'])];
  return (
    <View style={styles.line}>
      {shown.map((tag, i) => (
        <Txt
          // biome-ignore lint/suspicious/noArrayIndexKey: a tag may have the same name as `first`
          key={i}
          size={size}
          color={light ? 'bg2' : 'primary'}
          numberOfLines={1}
          style={styles.tag}
        >
          {tag}
        </Txt>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 4, overflow: 'hidden' },
  tag: { paddingHorizontal: 4, borderWidth: 1, borderColor: colors.bg2, borderRadius: 4, overflow: 'hidden' },
});
