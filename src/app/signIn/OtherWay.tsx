/*
 * Shows a fixed prompt beside a tappable label; the caller supplies both the label and the switch,
 * so the two recovery steps share this line while each names the other.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';

/** Leads to the other way of proving who one is. */
export function OtherWay({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <View style={styles.line}>
      <Txt color="c9">更换验证方式</Txt>
      <Touch onPress={onPress} hitSlop={10}>
        <Txt color="primary">{label}</Txt>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 24 },
});
