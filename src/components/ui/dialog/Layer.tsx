import { type ReactNode, useLayoutEffect } from 'react';
import { Keyboard, Modal } from 'react-native';

export interface LayerProps {
  visible: boolean;
  /** The system's way back out of it. */
  onClose?(): void;
  /** Called once it has closed; on iOS only. */
  onDismiss?(): void;
  children: ReactNode;
}

/** Fades in over the whole screen and lies above every layer that opened before. */
export function Layer({ onClose, ...props }: LayerProps) {
  // A text box beneath would keep the focus, and open the keyboard again once the layer has closed.
  useLayoutEffect(() => {
    if (props.visible) Keyboard.dismiss();
  }, [props.visible]);
  return (
    <Modal
      {...props}
      onRequestClose={onClose}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
    />
  );
}
