/*
 * Asks in a modal overlay whether to write a follow-up and counts down meanwhile. Closing the
 * overlay, the outlined button and the end of the countdown all lead to goOn; only the other
 * button leads to follow.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface HangUpContinueDialogProps {
  /** The task is paused afterwards, whatever the answer. */
  pausing: boolean;
  /** Goes on without a follow-up; called by itself after a few seconds. */
  goOn(): void;
  /**
   * Chosen by the agent alone; it never happens by itself.
   */
  follow(): void;
}

const seconds = 3;

/** Asks whether to write a follow-up, once the last call is over. */
export const HangUpContinueDialog = ({ visible, ...answers }: HangUpContinueDialogProps & { visible: boolean }) => (
  <Overlay visible={visible} modal onClose={answers.goOn}>
    <Question {...answers} />
  </Overlay>
);

function Question({ pausing, goOn, follow }: HangUpContinueDialogProps) {
  // Used both in the countdown text and as the button's label, so that the two name the same step.
  const next = pausing ? '暂停任务' : '继续任务';
  const [left, setLeft] = useState(seconds);
  useEffect(() => {
    // Each second sets up the next through the changed state: 3, 2, 1, then goOn after about three
    // seconds. A goOn that is a new function on each render would restart the current second, so
    // callers should keep it stable.
    const timer = setTimeout(() => (left > 1 ? setLeft(left - 1) : goOn()), 1000);
    return () => clearTimeout(timer);
  }, [left, goOn]);

  return (
    <View style={styles.card}>
      <Txt size={16} style={styles.question}>
        已挂机，需要写跟进吗？
      </Txt>
      <Txt size={12} color="c9">{`${left}s后自动${next}`}</Txt>
      <View style={styles.buttons}>
        <Button label={next} kind="outline" size="small" style={styles.button} onPress={goOn} />
        <Button label="去写跟进" size="small" style={styles.button} onPress={follow} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 260,
    alignItems: 'center',
    gap: 10,
    padding: 20,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  question: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 8 },
  button: { flex: 1 },
});
