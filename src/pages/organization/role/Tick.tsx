/*
 * Draws a mark with a label and an optional tip, the whole row being one touch target. It does not
 * change its own state: a tap only calls onPress, and the owner has to pass a new checked value.
 * Screen readers hear a radio button or a checkbox, depending on single.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { Tip } from '@/components/ui/tip/Tip';

interface TickProps {
  label?: string;
  tips?: string;
  checked: boolean;
  /** Only one of several can be chosen. */
  single?: boolean;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

/** Something that is chosen or not. */
export const Tick = ({ label = '未知', tips, checked, single, onPress, style }: TickProps) => (
  <Touch
    accessibilityRole={single ? 'radio' : 'checkbox'}
    accessibilityLabel={label}
    accessibilityState={{ checked }}
    style={[styles.tick, style]}
    onPress={onPress}
  >
    <SelectMark isActive={checked} size={18} />
    <Txt style={styles.label}>{label}</Txt>
    {tips && <Tip message={tips} />}
  </Touch>
);

const styles = StyleSheet.create({
  tick: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 34 },
  label: { flexShrink: 1 },
});
