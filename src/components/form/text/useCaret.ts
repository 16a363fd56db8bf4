import { useRef, useState } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';

type Selection = { start: number; end: number };

/** Milliseconds until a closing menu has given the focus back to what opened it. */
const fading = 400;

/** Where the caret of a text box is, so that a button can insert something there. */
export function useCaret() {
  const ref = useRef<TextInputInstance>(null);
  /** Unknown until the user has been in the text. */
  const selection = useRef<Selection>(undefined);
  /** Set to move the caret; once it is there, the text box moves it by itself again. */
  const [placed, setPlaced] = useState<Selection>();

  const place = (at: number) => {
    selection.current = { start: at, end: at };
    // A browser keeps the caret only in a text box that has the focus.
    ref.current?.focus();
    setPlaced({ start: at, end: at });
  };
  const onSelectionChange: TextInputProps['onSelectionChange'] = ({ nativeEvent }) => {
    selection.current = nativeEvent.selection;
    setPlaced(undefined);
  };

  return {
    selection,
    place,
    /** Puts the caret there after a menu or a sheet has closed. */
    placeAfterClosing(at: number) {
      selection.current = { start: at, end: at };
      setTimeout(() => place(at), fading);
    },
    /** The properties for the text's input. */
    field: { ref, selection: placed, onSelectionChange },
  };
}
