/*
 * Draws a settings row with a label, an info mark and a switch, and holds no state. Both presses
 * go straight to the caller, which decides what changes.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/components/form/choice/Toggle';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface AutoTargetingRowProps {
  isOn: boolean;
  /**
   * Gets no new value: the caller works out the opposite of isOn itself.
   */
  toggle(): void;
  explain(): void;
}

export const AutoTargetingRow = ({ isOn, toggle, explain }: AutoTargetingRowProps) => (
  <View style={styles.row}>
    <Txt>自动化定向</Txt>
    <Touch accessibilityLabel="自动定向说明" hitSlop={12} style={styles.info} onPress={explain}>
      <Info size={14} color={colors.caf} />
    </Touch>
    <Toggle label="自动化定向" value={isOn} onChange={toggle} />
  </View>
);

/**
 * The automatic right margin of the info mark takes up the free width, which pushes the switch to
 * the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  info: { marginRight: 'auto' },
});
