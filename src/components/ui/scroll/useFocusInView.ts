import { type RefObject, useRef } from 'react';
import { type FocusEvent, type LayoutChangeEvent, Platform, type ScrollViewInstance, TextInput } from 'react-native';
import { spacings } from '../theme';

/**
 * What a scroll area needs so that the text box that is typed in stays in view when the keyboard makes the area lower.
 * Android and browsers scroll to it by themselves, iPhones don't.
 */
export function useFocusInView(area: RefObject<ScrollViewInstance | null>) {
  const focused = useRef<FocusEvent['target']>(undefined);
  const height = useRef(0);
  if (Platform.OS !== 'ios') return undefined;

  return {
    /** Also called for the text boxes in it, but not for those of a dialog that is rendered in it. */
    onFocus({ target }: FocusEvent) {
      focused.current = target;
    },
    onLayout({ currentTarget, nativeEvent: { layout } }: LayoutChangeEvent) {
      const isLower = layout.height < height.current;
      height.current = layout.height;
      const box = TextInput.State.currentlyFocusedInput();
      if (!isLower || !box || box !== focused.current || typeof currentTarget === 'number') return;
      const room = currentTarget.getBoundingClientRect();
      const { top, bottom } = box.getBoundingClientRect();
      // A box that is higher than the room shows its beginning.
      const hidden = Math.min(bottom + spacings.card - room.bottom, top - room.top);
      if (hidden > 0) area.current?.scrollTo({ y: currentTarget.scrollTop + hidden });
    },
  };
}
