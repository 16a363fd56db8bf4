import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface LetterIndexProps {
  letters: string[];
  /** The finger is on this letter. */
  onTouch(index: number): void;
  /** The finger was lifted from this letter. */
  onPick(index: number): void;
  /** The finger is gone; no letter is picked where the system has taken it for a gesture of its own, like going back. */
  onLeave(): void;
}

const width = 18;
const padding = 6;

/** A strip of letters to slide a finger along. */
export function LetterIndex({ letters, onTouch, onPick, onLeave }: LetterIndexProps) {
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  // All stay within reach above a low screen's buttons. Phones end the app for a text without a size.
  const height = Math.max(1, Math.min(width, (room - 2 * padding) / letters.length));
  const top = useRef(0);
  const at = ({ nativeEvent }: GestureResponderEvent) =>
    Math.max(0, Math.min(letters.length - 1, Math.floor((nativeEvent.pageY - top.current - padding) / height)));
  const start = (event: GestureResponderEvent) => {
    // Later positions count from whatever the finger has come to on Android.
    top.current = event.nativeEvent.pageY - event.nativeEvent.locationY;
    onTouch(at(event));
  };

  if (!letters.length) return null;
  return (
    <View style={styles.edge} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      <View
        accessibilityLabel="字母索引"
        style={styles.strip}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={start}
        onResponderMove={(event) => onTouch(at(event))}
        onResponderRelease={(event) => {
          onLeave();
          onPick(at(event));
        }}
        onResponderTerminate={onLeave}
      >
        {letters.map((letter) => (
          // Not touched themselves: positions then count from the strip's top.
          <View key={letter} style={[styles.letter, { height }]}>
            <Txt color="c6" style={{ fontSize: Math.min(10, height) }}>
              {letter}
            </Txt>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, bottom: 0, right: 8, justifyContent: 'center', pointerEvents: 'box-none' },
  strip: {
    width,
    paddingVertical: padding,
    borderRadius: width / 2,
    backgroundColor: colors.cf6,
    userSelect: 'none',
  },
  letter: { width, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
