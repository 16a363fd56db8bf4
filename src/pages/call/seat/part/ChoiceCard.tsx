import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectMode } from '@/components/list/useSelection';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { spacings } from '@/components/ui/theme';

export interface ChoiceCardProps {
  /** Set in a picker, where a tap chooses the row. */
  selectMode?: SelectMode;
  isActive?: boolean;
  onPress?(): void;
  /** Buttons at the foot of the card, hidden while rows are being chosen. */
  actions?: ReactNode;
  children: ReactNode;
}

/** A seat or a number in its list, or in the picker that the list becomes. */
export function ChoiceCard({ selectMode, isActive, onPress, actions, children }: ChoiceCardProps) {
  if (selectMode)
    return (
      <Card style={[styles.card, styles.choice]}>
        <SelectMark isActive={isActive} />
        <View style={[styles.content, styles.shrink]}>{children}</View>
      </Card>
    );
  return (
    <Card style={styles.card}>
      <Touch style={styles.content} onPress={onPress}>
        {children}
      </Touch>
      {actions}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: spacings.page, marginTop: spacings.card, padding: 0 },
  choice: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12 },
  content: { gap: 10, padding: 12 },
  shrink: { flex: 1 },
});
