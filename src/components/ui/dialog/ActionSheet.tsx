/*
 * Slides no answer back to its caller: each option carries its own `run`, and the sheet only calls
 * it. Whether the sheet is seen is up to the caller, who has to hide it on `onClose`. Cancelling
 * and the overlay's own way out call just that, without running anything.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors, isDeletion, radii } from '../theme';
import { Overlay } from './Overlay';

interface ActionSheetProps {
  visible: boolean;
  title: string;
  message: string;
  /**
   * Labels are also the keys of the list, so no two may be the same.
   */
  options: readonly { label: string; run(): void }[];
  /** The caller hides it. */
  onClose(): void;
}

/** Asks at the bottom of the screen in which of a few ways to go on. */
export function ActionSheet({ visible, title, message, options, onClose }: ActionSheetProps) {
  // Keeps the cancel row above the system's bar at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <Overlay visible={visible} at="bottom" onClose={onClose}>
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <View style={styles.title}>
          <Txt bold>{title}</Txt>
          <Txt size={12} color="c9">
            {message}
          </Txt>
        </View>
        {options.map(({ label, run }) => (
          <Touch
            key={label}
            style={styles.option}
            onPress={() => {
              // Closing comes first, so that a `run` which opens this sheet again has the last
              // word; the other way round, closing would undo it.
              onClose();
              run();
            }}
          >
            <Txt size={16} color={isDeletion(label) ? 'red' : 'primary'}>
              {label}
            </Txt>
          </Touch>
        ))}
        <Touch style={styles.option} onPress={onClose}>
          <Txt size={16} color="red">
            取消
          </Txt>
        </Touch>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: radii.sheet, borderTopRightRadius: radii.sheet, backgroundColor: colors.cf },
  title: { alignItems: 'center', gap: 6, paddingVertical: 16 },
  option: { alignItems: 'center', justifyContent: 'center', height: 52, borderTopWidth: 1, borderColor: colors.cf6 },
});
