/*
 * Draws the twelve keys of a phone and hands each pressed character to `onPress`. It neither
 * stores nor checks what is typed; the parent limits the length.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/**
 * One string for each row, split into its characters, which serve as label, value and React key
 * alike.
 */
const rows = ['123', '456', '789', '*0#'];

export function DialKeypad({ onPress }: { onPress(key: string): void }) {
  const { height } = useWindowDimensions();
  // Four rows with gaps of 14 take 330 at the full size and 282 at the smaller one, which saves 48
  // on a low window.
  const size = height < 700 ? 60 : 72;
  return (
    <View style={styles.pad}>
      {rows.map((row) => (
        <View key={row} style={styles.row}>
          {[...row].map((key) => (
            <Touch
              key={key}
              repeats
              pressedOpacity={0.4}
              style={[styles.key, { width: size, height: size }]}
              onPress={() => onPress(key)}
            >
              <Txt size={30}>{key}</Txt>
            </Touch>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { alignSelf: 'center', gap: 14 },
  row: { flexDirection: 'row', gap: 28 },
  key: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    backgroundColor: colors.cf6,
  },
});
