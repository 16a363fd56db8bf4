/*
 * Shows the commission share and the price of a number search as two boxes in a `ConfigCard`. The
 * stored share is turned into a percentage once, and the same settings are both displayed and
 * given to the editor.
 */
import { StyleSheet, View } from 'react-native';
import type { SoloOther } from '@/api/record/resource/soloPrices';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { ConfigCard } from './ConfigCard';
import { shownAmount, toPercent } from './soloPrices';

interface SoloOtherCardProps {
  config?: SoloOther | null;
  /** Missing until it is known what is stored. */
  onEdit?(settings: SoloOther): void;
}

/** What single agents pay beside the leads. */
export function SoloOtherCard({ config, onEdit }: SoloOtherCardProps) {
  // The editor counts on the percentage, since it converts an edited share back with `toShare`. A
  // null or missing `config` leaves the search price undefined.
  const settings: SoloOther = {
    proportional: toPercent(config?.proportional),
    searchConditions: config?.searchConditions,
  };
  // Passes a missing `onEdit` on as missing, which disables the pencil; a bare arrow function
  // would enable it.
  return (
    <ConfigCard title="其他" onEdit={onEdit && (() => onEdit(settings))}>
      <View style={styles.row}>
        <Box value={`${shownAmount(settings.proportional)}%`} label="抽成比例" />
        <Box value={`${shownAmount(settings.searchConditions)}币/条`} label="不满足条件查号金额" />
      </View>
    </ConfigCard>
  );
}

const Box = ({ value, label }: { value: string; label: string }) => (
  <View style={styles.box}>
    <Txt size={16} bold>
      {value}
    </Txt>
    <Txt size={12} color="c9">
      {label}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  box: { flex: 1, alignItems: 'center', gap: 6, padding: 12, borderRadius: radii.card, backgroundColor: colors.cf9 },
});
