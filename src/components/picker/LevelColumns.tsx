import { type ReactElement, useRef } from 'react';
import {
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';

interface LevelColumnsProps {
  /** A list that scrolls for each level, with a key. */
  children: readonly ReactElement[];
  style?: StyleProp<ViewStyle>;
}

/** Wide enough to tell names apart in two lines each: those below each other often begin alike. */
const leastWidth = 170;

/** The levels of a tree side by side, of which the last is always in view. */
export function LevelColumns({ children, style }: LevelColumnsProps) {
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollViewInstance>(null);
  return (
    <ScrollView
      ref={strip}
      horizontal
      style={[styles.strip, style]}
      showsHorizontalScrollIndicator={false}
      // Android would scroll before the newest column is there.
      onContentSizeChange={() => requestAnimationFrame(() => strip.current?.scrollToEnd({ animated: false }))}
    >
      {children.map((list) => (
        <View key={list.key} style={[styles.column, { width: Math.max(leastWidth, width / children.length) }]}>
          {list}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  column: { flexDirection: 'row', borderRightWidth: 1, borderColor: colors.cf6 },
});
