/*
 * Lays out a title row, a dividing line and the children in a `Card` without padding, so the
 * children reach its edges unless they bring their own margins. They get a `SectionBoundary` of
 * their own, inside the one that `Card` puts around everything.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from './Card';
import { SectionBoundary } from './screen/Sections';
import { Txt } from './Txt';
import { colors, type FontSize } from './theme';

interface SectionCardProps {
  /**
   * An empty title gives the placeholder too, not just a missing one.
   */
  title?: string;
  titleSize?: FontSize;
  /** At the far end of the title's row. */
  right?: ReactNode;
  hiddenLine?: boolean;
  bordered?: boolean;
  children?: ReactNode;
}

/** A titled card that groups the rows of a detail screen. */
export function SectionCard({ title, titleSize = 16, right, hiddenLine, bordered, children }: SectionCardProps) {
  return (
    <Card style={[styles.card, bordered && styles.bordered]}>
      <View style={styles.titleRow}>
        <Txt size={titleSize} bold style={styles.title}>
          {title || '请传入标题'}
        </Txt>
        {right}
      </View>
      {!hiddenLine && <View style={styles.line} />}
      <SectionBoundary>{children}</SectionBoundary>
    </Card>
  );
}

/**
 * `card` undoes the padding of `Card` because that puts the given style last.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  bordered: { borderWidth: 1, borderColor: colors.cf6 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, margin: 10 },
  line: { height: 1, marginHorizontal: 10, backgroundColor: colors.cf6 },
});
