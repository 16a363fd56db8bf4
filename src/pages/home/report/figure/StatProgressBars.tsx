/*
 * Draws one row per count: label, bar and number. The caller works out `percent`; the bar's width
 * stops at 100, while the number shows `value` unchanged.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface StatBar {
  /**
   * Also the React key of the row, so it must be unique among the bars.
   */
  label: string;
  value: number;
  /** Of the bar's width, in percent. */
  percent: number;
  /**
   * Needs the form #rrggbb, because `55` is appended as the alpha of the gradient's pale start.
   */
  color?: string;
  onPress?(): void;
}

/** Counts as bars, for comparing them. */
export const StatProgressBars = ({ bars }: { bars: readonly StatBar[] }) => (
  <View>
    {bars.map(({ label, value, percent, color = colors.primary, onPress }) => (
      <Touch
        key={label}
        style={styles.row}
        disabled={!onPress}
        accessibilityRole={onPress ? 'button' : 'none'}
        onPress={onPress}
      >
        <Txt size={12} color="c6" style={styles.label} numberOfLines={1}>
          {label}
        </Txt>
        <View style={styles.track}>
          <LinearGradient
            colors={[`${color}55`, color]}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            // Small counts stay visible. A bar thinner than a pixel would also spoil a browser's picture.
            style={[styles.bar, { width: `${Math.min(100, percent)}%`, minWidth: percent ? 2 : 0 }]}
          />
        </View>
        <Txt size={12} bold style={[styles.value, { color }]} numberOfLines={1}>
          {value}
        </Txt>
      </Touch>
    ))}
  </View>
);

/**
 * The fixed label width lets all tracks start at the same place. A number wider than 40 shortens
 * its own track, and with it the length that a percent stands for.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 34, gap: 8 },
  label: { width: 80, textAlign: 'right' },
  track: { flex: 1, height: 20, borderRadius: 4, backgroundColor: colors.cf6, overflow: 'hidden' },
  bar: { height: 20, borderRadius: 4 },
  value: { minWidth: 40 },
});
