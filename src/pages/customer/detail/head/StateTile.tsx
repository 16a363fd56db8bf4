/*
 * Draws one tile: an icon with the value, who changed it last and on which day, and a button
 * across the bottom. It holds no state and saves nothing. The caller passes the colours as a look,
 * the texts as props, and decides in onPress what the button does.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { LucideIcon } from 'lucide-react-native';
import Clock from 'lucide-react-native/icons/clock';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import type { NameRecord } from '@/api/record/names';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii } from '@/components/ui/theme';

/**
 * The colours and the icon that set one kind of tile apart from another.
 */
export interface TileLook {
  icon: LucideIcon;
  /**
   * Used for both the icon and the text of the value.
   */
  color: string;
  backgroundColor: string;
  /**
   * Runs from left to right across the button, first colour to second.
   */
  gradient: readonly [string, string];
}

interface StateTileProps {
  look: TileLook;
  /**
   * A missing or empty value is shown as a dash.
   */
  value?: string;
  /** Who changed it last, and when. */
  change?: { time?: string; employee?: NameRecord };
  /** The text of the button, in place of the one for changing the value. */
  label?: string;
  /**
   * Blocks the press and also fades the button to half its opacity.
   */
  disabled: boolean;
  onPress(): void;
}

/** One value of a customer's state, with the button that changes it. */
export function StateTile({ look, value, change, label, disabled, onPress }: StateTileProps) {
  // The icon is renamed with a capital because JSX takes a lowercase tag for a built-in element,
  // not for a variable.
  const { icon: Icon, color, backgroundColor, gradient } = look;
  // The fallback keeps the destructuring from throwing when there is no change. Time and employee
  // may also be missing one by one, and each then has its own dash.
  const { time, employee } = change ?? {};
  // Only the day of the change is shown: '2024-05-01 10:20:00' is cut at the space to
  // '2024-05-01'. Without a label the button has the pencil and the default text; a label replaces
  // both.
  return (
    <View style={[styles.tile, { backgroundColor }]}>
      <View style={styles.row}>
        <Icon size={14} color={color} />
        <Txt bold numberOfLines={1} style={[styles.shrink, { color }]}>
          {value || '—'}
        </Txt>
      </View>
      <View style={styles.change}>
        <View style={styles.row}>
          <Avatar size={14} photo={employee?.photo} />
          <Txt size={10} color="c6" numberOfLines={1} style={styles.shrink}>
            {employee?.name || '—'}
          </Txt>
        </View>
        <View style={styles.row}>
          <Clock size={12} color={colors.c9} />
          <FitTxt size={10} color="c9" style={styles.shrink}>
            {time?.split(' ')[0] || '—'}
          </FitTxt>
        </View>
      </View>
      <Touch disabled={disabled} onPress={onPress} style={disabled && styles.disabled}>
        <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.button}>
          {!label && <SquarePen size={12} color={colors.cf} />}
          <Txt size={12} color="cf">
            {label ?? '修改'}
          </Txt>
        </LinearGradient>
      </Touch>
    </View>
  );
}

/**
 * The texts may shrink, so a long name gives way inside the row instead of pushing past the edge
 * of the tile.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, gap: 8, padding: 8, borderRadius: radii.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  change: { gap: 4, padding: 6, borderRadius: 6, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  button: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 15,
  },
  disabled: { opacity: 0.5 },
});
