/*
 * Draws the heading row of a rule: a checkbox with a title and an optional note, then whatever the
 * caller passes as children. It holds no state; a tap calls `toggle`, and the mark changes once
 * the caller passes another `isOn`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';

interface RuleTitleProps {
  title: string;
  note?: string;
  /**
   * Feeds both the drawn mark and `aria-checked`, so that screen readers hear the state that is
   * seen.
   */
  isOn: boolean;
  toggle(): void;
  /** Drawn at the far end; taps there don't switch the rule. */
  children?: ReactNode;
}

/** Names a rule, and switches it on and off. */
export const RuleTitle = ({ title, note, isOn, toggle, children }: RuleTitleProps) => (
  <View style={styles.row}>
    <Touch
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      aria-checked={isOn}
      style={styles.title}
      onPress={toggle}
    >
      <SelectMark size={18} isActive={isOn} />
      <View style={styles.texts}>
        <Txt>{title}</Txt>
        {note && (
          <Txt size={12} color="c9" style={styles.note}>
            {note}
          </Txt>
        )}
      </View>
    </Touch>
    {children}
  </View>
);

/**
 * `title` takes the width the children leave. Its height is a minimum, so a long note can make the
 * row taller than 50.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  title: { flex: 1, minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  texts: { flex: 1, gap: 4 },
  note: { lineHeight: 18 },
});
