/*
 * Draws a labelled button and, while `open` is true, a column of choices above it. It keeps no
 * state: taps are handed to the parent, which decides what is open and which value is current.
 */
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import type { Choice } from './videoDefinitions';

interface VideoMenuProps<Value> {
  /**
   * Given apart from `choices`, so the button can show a text that isn't in the list.
   */
  label: string;
  choices: Choice<Value>[];
  value: Value;
  open: boolean;
  /**
   * Colours the button even while the menu is closed, as for a speed other than 1.
   */
  highlighted?: boolean;
  onToggle(): void;
  /**
   * The parent has to close the menu as well, by passing `open` as false.
   */
  onChoose(value: Value): void;
}

/** A button of the controls with the few choices that open above it. */
export function VideoMenu<Value extends string | number>({ choices, value, open, ...props }: VideoMenuProps<Value>) {
  return (
    <View>
      {open && (
        <View style={styles.menu}>
          {choices.map((choice) => (
            // Nothing beside them can be tapped, since the choices stand close together.
            <Touch key={choice.value} hitSlop={0} style={styles.choice} onPress={() => props.onChoose(choice.value)}>
              <Txt size={12} color={choice.value === value ? 'primary' : 'cf'}>
                {choice.label}
              </Txt>
            </Touch>
          ))}
        </View>
      )}
      <Touch onPress={props.onToggle} style={styles.button}>
        <Txt size={12} color={props.highlighted || open ? 'primary' : 'cf'}>
          {props.label}
        </Txt>
      </Touch>
    </View>
  );
}

/**
 * The menu's `bottom` equals the button's height, so it stands right on top of it. Being absolute,
 * it doesn't shift the row when it opens.
 */
const styles = StyleSheet.create({
  button: { height: 44, minWidth: 36, alignItems: 'center', justifyContent: 'center' },
  menu: {
    position: 'absolute',
    bottom: 44,
    alignSelf: 'center',
    width: 56,
    borderRadius: 6,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  choice: { height: 25, alignItems: 'center', justifyContent: 'center' },
});
