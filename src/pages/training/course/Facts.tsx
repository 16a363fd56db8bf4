/*
 * Lays out short texts, each with an optional icon, in a row that wraps, and builds the two facts
 * that several course views share.
 */
import type { LucideIcon } from 'lucide-react-native';
import Clock from 'lucide-react-native/icons/clock';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors } from '@/components/ui/theme';
import { lengthText } from './courseFacts';

/**
 * The text is also the React key, so the facts of one row need different texts. A fact's own color
 * wins over the color of the row.
 */
interface Fact {
  icon?: LucideIcon;
  text: string;
  color?: Color;
}

/**
 * An unknown length and a length of 0 both read '—', whereas an unknown number of learners below
 * counts as 0 and reads '0人'.
 */
export const lengthFact = (seconds?: number): Fact => ({ icon: Clock, text: lengthText(seconds) });
export const learnersFact = (count?: number): Fact => ({ icon: Users, text: `${count ?? 0}人` });

/** Short facts in a row with thin rules between them. */
export const Facts = ({ facts, color = 'c9' }: { facts: readonly Fact[]; color?: Color }) => (
  <View style={styles.row}>
    {facts.map(({ icon: Icon, text, ...own }, i) => (
      <View key={text} style={[styles.fact, i > 0 && styles.ruled]}>
        {Icon && <Icon size={10} color={colors[own.color ?? color]} />}
        <Txt size={10} color={own.color ?? color}>
          {text}
        </Txt>
      </View>
    ))}
  </View>
);

/**
 * The rule is the left border of each fact but the first, with 6 on either side of it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 2 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  ruled: { marginLeft: 6, paddingLeft: 6, borderLeftWidth: StyleSheet.hairlineWidth, borderColor: colors.cc },
});
