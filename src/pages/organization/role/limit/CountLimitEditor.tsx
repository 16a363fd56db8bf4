/*
 * Edits a daily maximum between 1 and 999. An optional limit has a switch that starts it at 1 or
 * clears it to null, and the stepper appears once it is on. A required limit shows the stepper at
 * once.
 */
import { StyleSheet, View } from 'react-native';
import { NumberStepper } from '@/components/ui/NumberStepper';
import { Txt } from '@/components/ui/Txt';
import { SwitchLine } from '../SwitchLine';
import type { LimitEditorProps } from './LimitEditorProps';

/** Limits how often a day an action is allowed. A required limit can't be switched off. */
export function CountLimitEditor({ config, data, changeData }: LimitEditorProps<4>) {
  // These texts stand in where the config brings none.
  const { name = '计次', tips, desc = '每天最多查看次数', required } = config;
  // The stepper falls back to 1 when no usable number is stored. Its changes also set limit, since
  // a required limit has no switch to do so.
  return (
    <>
      {!required && (
        <SwitchLine
          label={name}
          tips={tips}
          value={Boolean(data?.limit)}
          onChange={(limit) => changeData({ limit, value: limit ? 1 : null })}
        />
      )}
      {(required || data?.limit) && (
        <View style={styles.line}>
          <Txt size={12} color="c6" style={styles.text}>
            {desc}
          </Txt>
          <View>
            <NumberStepper
              minValue={1}
              maxValue={999}
              value={(data?.limit && Number(data.value)) || 1}
              onChange={(value) => changeData({ limit: true, value })}
            />
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 40 },
  text: { flex: 1 },
});
