/*
 * Lays out a switch with its label on the left, an optional tip after it and the toggle pushed to
 * the right edge. It holds no state: the value and its changes pass straight through to the
 * toggle, which also gets the label.
 */
import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/components/form/choice/Toggle';
import { Txt } from '@/components/ui/Txt';
import { Tip } from '@/components/ui/tip/Tip';

interface SwitchLineProps {
  label: string;
  tips?: string;
  value: boolean;
  disabled?: boolean;
  onChange(value: boolean): void;
}

/** Something that is on or off. */
export const SwitchLine = ({ label, tips, ...toggle }: SwitchLineProps) => (
  <View style={styles.line}>
    <Txt style={styles.label}>{label}</Txt>
    {tips && <Tip message={tips} />}
    <View style={styles.toggle}>
      <Toggle label={label} {...toggle} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 34 },
  label: { flexShrink: 1 },
  toggle: { marginLeft: 'auto' },
});
