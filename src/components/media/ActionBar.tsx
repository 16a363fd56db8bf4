/*
 * Draws a row of equally wide buttons over the bottom of the nearest positioned parent. Callers
 * may put `false` in place of an action, and it is skipped. An action without `onPress` keeps its
 * place in the row, but is grey and can't be pressed.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { useFoot } from '@/components/ui/screen/useFoot';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, isDeletion, radii } from '@/components/ui/theme';

interface Action {
  icon: LucideIcon;
  /**
   * Also the React key, so two actions in one bar need different labels.
   */
  label: string;
  /** Missing where the user may not, or has nothing to do. */
  onPress?(): void;
}

/** Floats below a photo, a video or another file with what can be done with it. */
export function ActionBar({ actions }: { actions: readonly (Action | false)[] }) {
  // The bar stays at least 16 from the bottom: a foot of 0 gives 16, one of 34 gives 34.
  const bottom = useFoot();
  return (
    <View style={[styles.place, { bottom: Math.max(16, bottom) }]}>
      <ShadowBox radius={radii.card} style={styles.bar}>
        {actions.map((action) => action && <ActionButton key={action.label} {...action} />)}
      </ShadowBox>
    </View>
  );
}

function ActionButton({ icon: Icon, label, onPress }: Action) {
  const color = isDeletion(label) ? 'red' : 'c3';
  // A missing handler wins over the red of a deletion.
  const shown = onPress ? color : 'cc';
  return (
    <Touch disabled={!onPress} style={styles.action} onPress={onPress}>
      <Icon size={18} color={colors[shown]} />
      <Txt size={10} color={shown} numberOfLines={1}>
        {label}
      </Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16 },
  bar: { flexDirection: 'row', backgroundColor: colors.cf },
  action: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center', gap: 4 },
});
