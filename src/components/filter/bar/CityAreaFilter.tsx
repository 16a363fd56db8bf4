/*
 * Shows the place a list is restricted to as one caption and opens a picker to change it. The
 * choice belongs to the parent: `value` comes in as joined codes, is split for the caption, and a
 * pick or a clear goes back through `changeValue`. Only whether the picker is open is kept here.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, View } from 'react-native';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { codesOf, toPlace } from '@/components/picker/city/place';
import { useNames } from '@/components/picker/useNames';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface CityAreaFilterProps {
  /** Codes of city, area and business circle joined by "|". */
  value?: string | null;
  /**
   * Null means that the restriction is lifted; the clear button sends it.
   */
  changeValue(change: { codes: string | null }): void;
}

/** Chooses where a list looks: a city and, if wanted, its area and business circle. */
export function CityAreaFilter({ value, changeValue }: CityAreaFilterProps) {
  const [open, setOpen] = useKeptState('open place', false);
  const codes = codesOf(toPlace(value ?? ''));
  // A code that has no name here is shown as it is: with codes A and B and a name "North" for A
  // only, the caption reads "North-B".
  const names = useNames(codes);

  return (
    <View style={styles.row}>
      <Touch style={styles.caption} onPress={() => setOpen(true)}>
        <Txt color={codes.length ? 'c3' : 'c9'} numberOfLines={1} ellipsizeMode="middle">
          {codes.map((code) => names[code]?.name ?? code).join('-') || '区域-商圈'}
        </Txt>
      </Touch>
      {codes.length ? (
        <Touch style={styles.icon} accessibilityLabel="清除区域" onPress={() => changeValue({ codes: null })}>
          <CircleX size={14} color={colors.caf} />
        </Touch>
      ) : (
        <View style={[styles.icon, styles.inert]}>
          <ChevronDown size={14} color={colors.caf} />
        </View>
      )}
      <CityPicker
        visible={open}
        title="城市-区域-商圈"
        level={3}
        changeOnSelected
        value={value ?? undefined}
        onClose={() => setOpen(false)}
        onChange={(chosen) => {
          // `visible` follows `open` alone, so the picker would stay up after a choice without
          // this.
          setOpen(false);
          changeValue({ codes: chosen });
        }}
      />
    </View>
  );
}

/**
 * Clear button and arrow share one width, so the caption doesn't shift when one replaces the
 * other.
 */
const styles = StyleSheet.create({
  row: { flex: 1, height: 40, flexDirection: 'row', alignItems: 'center' },
  caption: { flex: 1, height: '100%', justifyContent: 'center' },
  icon: { width: 30, height: '100%', alignItems: 'center', justifyContent: 'center' },
  inert: { pointerEvents: 'none' },
});
