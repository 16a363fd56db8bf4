import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export interface LayerProps {
  visible: boolean;
  /** The system's way back out of it. */
  onClose?(): void;
  /** Called once it has closed; on iOS only. */
  onDismiss?(): void;
  children: ReactNode;
}

/** Fades in over the whole screen and lies above every layer that opened before. */
export const Layer = ({ onClose, ...props }: LayerProps) => (
  <Modal
    {...props}
    onRequestClose={onClose}
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="fade"
  />
);
