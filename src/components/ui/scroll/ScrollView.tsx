import { type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView as Native, type ScrollViewInstance, type ScrollViewProps } from 'react-native';
import { useFocusInView } from './useFocusInView';

interface OwnProps extends Omit<ScrollViewProps, 'onFocus' | 'onLayout'> {
  ref?: Ref<ScrollViewInstance>;
}

/**
 * With the keyboard open, a scroll area of React Native keeps the first tap for itself and only closes the keyboard,
 * even if the tap is on a button of a dialog that is rendered in it. In ours the tap does what it is for; one on empty
 * room closes the keyboard.
 *
 * A tap on an iPhone's status bar scrolls up only where a single area on screen wants it: strips never do.
 */
export function ScrollView({ ref, ...props }: OwnProps) {
  const area = useRef<ScrollViewInstance>(null);
  useImperativeHandle(ref, () => area.current as ScrollViewInstance, []);
  const focus = useFocusInView(area);
  return (
    <Native keyboardShouldPersistTaps="handled" scrollsToTop={!props.horizontal} {...props} {...focus} ref={area} />
  );
}
