import type { SyntheticEvent } from 'react';
import { Modal } from 'react-native';
import { useBackPress } from '../screen/leave/useBackPress';
import type { LayerProps } from './Layer';

/** React hands an event on to the parents in its own tree, where a dialog may stand in a row that can be tapped. */
const keep = (event: SyntheticEvent) => event.stopPropagation();

/** A browser stacks layers in the order in which they were first drawn; the last to open must lie on top. */
function bringToFront(mark: Element | null) {
  const layer = mark?.closest('body > *');
  if (layer && layer !== document.body.lastElementChild) document.body.append(layer);
}

export function Layer({ children, onClose, ...props }: LayerProps) {
  // The package ignores the Escape key until the layer has faded in.
  useBackPress(props.visible, () => onClose?.());
  return (
    <Modal {...props} onRequestClose={onClose} transparent animationType="fade">
      {/* Before the content, which would lose its focus on the way. */}
      <span ref={bringToFront} hidden />
      {/* biome-ignore lint/a11y/noStaticElementInteractions: it only keeps what its content leaves over */}
      <div onClick={keep} onKeyDown={keep} onContextMenu={keep} style={{ display: 'contents' }}>
        {children}
      </div>
    </Modal>
  );
}
