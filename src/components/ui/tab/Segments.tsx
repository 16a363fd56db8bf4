/*
 * Draws a choice between a few options as one pill and passes the tapped key to `onChange`. The
 * chosen segment comes from `activeKey`, so the parent has to store the key for the pill to
 * change.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '../Txt';
import { colors, spacings } from '../theme';
import { TabTouch } from './TabTouch';

interface SegmentsProps<Key extends string | number> {
  options: readonly { label: string; key: Key }[];
  /**
   * May be left out while nothing is chosen; all segments can then be pressed.
   */
  activeKey?: Key;
  /**
   * Dims the whole pill and blocks every segment; the active one is blocked by `TabTouch` in any
   * case.
   */
  disabled?: boolean;
  onChange(key: NoInfer<Key>): void;
}

/** One of a few kinds, side by side in one pill. */
export const Segments = <Key extends string | number>({
  options,
  activeKey,
  disabled,
  onChange,
}: SegmentsProps<Key>) => (
  <View style={[styles.row, disabled && styles.disabled]}>
    {options.map(({ label, key }) => {
      const isActive = key === activeKey;
      return (
        <TabTouch
          key={key}
          active={isActive}
          disabled={disabled}
          style={[styles.segment, isActive && styles.active]}
          onPress={() => onChange(key)}
        >
          <Txt color={isActive ? 'cf' : 'c6'}>{label}</Txt>
        </TabTouch>
      );
    })}
  </View>
);

/**
 * The active segment has square corners of its own: `overflow: 'hidden'` cuts its background to
 * the pill's round ends, whose radius is half the segment height of 32.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginHorizontal: spacings.page,
    marginVertical: spacings.card,
    borderRadius: 16,
    backgroundColor: colors.cf,
    overflow: 'hidden',
  },
  disabled: { opacity: 0.5 },
  segment: { flex: 1, height: 32, alignItems: 'center', justifyContent: 'center' },
  active: { backgroundColor: colors.bg1 },
});
