import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

interface TimeRowProps {
  label: string;
  time?: string;
  /** Who did it. */
  name?: string;
  /** Icons of the devices or sites that were used. */
  icons?: readonly LucideIcon[];
}

/** When something last happened to the customer's record. */
export const TimeRow = ({ label, time, name, icons = [] }: TimeRowProps) => (
  <View style={styles.row}>
    <Txt size={12} color="c9">
      {label}：
    </Txt>
    <Txt size={12} color="c6">
      {time || '—'}
    </Txt>
    {name && (
      <Txt size={12} color="c6" numberOfLines={1} style={styles.name}>
        {name}
      </Txt>
    )}
    {icons.map((Icon, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they never move
      <Icon key={i} size={10} color={colors.primary} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 10, marginHorizontal: spacings.page },
  name: { flexShrink: 1 },
});
