/*
 * Draws the row under the keypad: a call button, and a backspace that is there only while
 * something is typed. It keeps no state of its own. Both buttons report through `onAction`, and
 * the parent, which holds the number, decides what follows.
 */
import Delete from 'lucide-react-native/icons/delete';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import type { DialAction } from './Dialing';

interface DialActionsProps {
  number: string;
  /**
   * While true, the call button turns grey and takes no presses, so a second call can't be asked
   * for during the first. The backspace keeps working.
   */
  busy: boolean;
  onAction(action: DialAction): void;
}

export function DialActions({ number, busy, onAction }: DialActionsProps) {
  return (
    <View style={styles.row}>
      <ShadowBox radius={26} offset={{ x: 0, y: 4 }} startColor="rgba(67, 210, 67, 0.3)" style={styles.shadow}>
        <Touch
          disabled={busy}
          accessibilityLabel="拨打"
          style={[styles.call, busy && styles.busy]}
          onPress={() => onAction('call')}
        >
          <Phone size={24} color={colors.cf} fill={colors.cf} />
        </Touch>
      </ShadowBox>
      {number !== '' && (
        <Touch repeats style={styles.delete} accessibilityLabel="删除" onPress={() => onAction('delete')}>
          <Delete size={26} color={colors.c6} />
        </Touch>
      )}
    </View>
  );
}

/**
 * The backspace is placed absolutely, so the call button stays centred when it appears. The button
 * spans 66 to 206 of the 272, the backspace 216 to 272.
 */
const styles = StyleSheet.create({
  // As wide as the keypad, so that the backspace stands under its last column.
  row: { alignSelf: 'center', width: 272, alignItems: 'center' },
  shadow: { width: 140 },
  call: {
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: colors.success,
  },
  busy: { backgroundColor: colors.cc },
  delete: { position: 'absolute', right: 0, width: 56, height: 52, alignItems: 'center', justifyContent: 'center' },
});
