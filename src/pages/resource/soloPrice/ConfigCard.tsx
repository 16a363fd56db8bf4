/*
 * Lays out a titled card with a small note, a pencil button and whatever settings the caller puts
 * inside. The price cards of this folder use it and decide through `onEdit` whether editing is
 * possible.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface ConfigCardProps {
  title: string;
  note?: string;
  /**
   * Without it the pencil stays in place, but grey and disabled.
   */
  onEdit?(): void;
  children: ReactNode;
}

/** One group of settings, and the way to its editor. */
export const ConfigCard = ({ title, note, onEdit, children }: ConfigCardProps) => (
  <Card apart style={styles.card}>
    <View style={styles.head}>
      <Txt size={16} bold>
        {title}
      </Txt>
      <Txt size={10} color="c9" style={styles.note}>
        {note}
      </Txt>
      <Touch hitSlop={10} accessibilityLabel={`编辑${title}`} disabled={!onEdit} onPress={onEdit}>
        <SquarePen size={18} color={onEdit ? colors.primary : colors.cc} />
      </Touch>
    </View>
    {children}
  </Card>
);

/**
 * The note's text is rendered even when empty; its `flex: 1` pushes the pencil to the right edge.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: { flex: 1 },
});
