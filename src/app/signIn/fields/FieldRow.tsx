import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface FieldRowProps {
  /** An icon, or a short text such as "+86". */
  leading: LucideIcon | string;
  focused?: boolean;
  children: ReactNode;
}

/** One line of a sign-in form. */
export function FieldRow({ leading: Leading, focused, children }: FieldRowProps) {
  return (
    <View style={[styles.row, focused && styles.focused]}>
      <View style={styles.leading}>
        {typeof Leading === 'string' ? <Txt color="c6">{Leading}</Txt> : <Leading size={18} color={colors.c9} />}
      </View>
      <View style={styles.rule} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 52, borderBottomWidth: 1, borderColor: colors.cd9 },
  focused: { borderColor: colors.primary },
  // Large texts need more for the country's code.
  leading: { minWidth: 32, alignItems: 'center' },
  rule: { width: 1, height: 14, marginHorizontal: 10, backgroundColor: colors.cd9 },
});
