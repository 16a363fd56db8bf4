/*
 * Shows one dot for each slide and stretches the current one; the titles serve as keys, so they
 * have to differ.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/ui/theme';

interface IntroDotsProps {
  infos: readonly { title: string }[];
  /** The current slide. */
  index: number;
}

export function IntroDots({ infos, index }: IntroDotsProps) {
  return (
    <View style={styles.row}>
      {infos.map(({ title }, i) => (
        <View key={title} style={[styles.dot, i === index && styles.current]} />
      ))}
    </View>
  );
}

/**
 * The row lies over its parent's content, 36 from the bottom; `current` widens a dot from 4 to 16.
 */
const styles = StyleSheet.create({
  row: { position: 'absolute', bottom: 36, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 4, height: 4, marginHorizontal: 2, borderRadius: 2, backgroundColor: colors.bg4 },
  current: { width: 16, backgroundColor: colors.bg1 },
});
