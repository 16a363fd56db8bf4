import { useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

type Selection = { start: number; end: number };

/** Milliseconds until a closing menu has given the focus back to what opened it. */
const fading = 400;

/** Where the caret of a text is, for what is put in there by a button. */
export function useCaret() {
  const ref = useRef<TextInput>(null);
  /** Unknown until the user has been in the text. */
  const selection = useRef<Selection>(undefined);
  /** Where the caret is put; then it goes its own way again. */
  const [placed, setPlaced] = useState<Selection>();

  const place = (at: number) => {
    selection.current = { start: at, end: at };
    // A browser forgets where it was put in a text without the focus.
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
