import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, radii, spacings } from '@/components/ui/theme';

/** The props of each card in a list. */
export interface RowProps<Row> {
  info: Row;
  isTicked: boolean;
  toggle(): void;
  open(): void;
}

interface TickedCardProps extends Omit<RowProps<unknown>, 'info'> {
  name?: string;
  /** `marks` stand right behind the name, `right` at the end of its line. */
  marks?: ReactNode;
  right?: ReactNode;
  children: ReactNode;
}

/** A row of a list of plans, units, keywords or creatives: a tap opens it, its mark ticks it for `useBatch`. */
export const TickedCard = ({ name, marks, right, isTicked, toggle, open, children }: TickedCardProps) => (
  // Not announced as a button, since it contains others.
  <Touch accessibilityRole={undefined} style={styles.card} onPress={open}>
    <View style={styles.head}>
      <Touch
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isTicked }}
        accessibilityLabel={`选择${name || '—'}`}
        hitSlop={12}
        onPress={toggle}
      >
        <SelectMark isActive={isTicked} />
      </Touch>
      <View style={styles.name}>
        {/* Three lines, as the names of one firm often differ only at their end. */}
        <Txt size={16} bold numberOfLines={3} style={styles.text}>
          {name || '—'}
        </Txt>
        <View style={styles.marks}>{marks}</View>
      </View>
      {right}
    </View>
    {children}
  </Touch>
);

/** A line of small text in a card. */
export const CardLine = ({ children }: { children: ReactNode }) => (
  <Txt size={12} color="c9" numberOfLines={2}>
    {children}
  </Txt>
);

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    padding: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
  marks: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
