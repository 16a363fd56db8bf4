import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, View, VirtualizedList } from 'react-native';
import { holdAll, holdLastTouch } from '@/store/taps';
import { FootContext } from '../screen/useFoot';
import { useInFront } from '../screen/useInFront';
import { TouchAround } from '../Touch';
import { backdrop } from '../theme';
import { Layer } from './Layer';
import { TapShield } from './TapShield';
import { hearsTouches, ToastHost } from './ToastHost';
import { KeptContext } from './useKeptState';
import { isShown, useOpening } from './useOpening';

interface OverlayProps {
  visible: boolean;
  /** The system's back button, and a tap beside the content unless `modal`. */
  onClose?(): void;
  /** Only the content's own buttons (and the back button) close it. */
  modal?: boolean;
  at?: 'center' | 'bottom' | 'fill';
  backdropColor?: string;
  onDismiss?(): void;
  children: ReactNode;
}

/**
 * A layer over the whole screen, the status bar included. Everything that pops up stands in one. It hides together with
 * its screen when another one opens, for example from a notification; `useKeptState` brings back what its content held.
 */
export function Overlay({ onClose, modal, at = 'center', backdropColor = backdrop, ...props }: OverlayProps) {
  // Each opening has fresh content, also while the one before still fades out. Returning to the screen is no opening.
  const { times, kept, isReady } = useOpening(props.visible);
  const visible = useInFront() && props.visible && isReady;
  // The layer may open or close after the tap that led to it: a second tap mustn't press what is there by then.
  useLayoutEffect(() => {
    if (!visible) return;
    holdAll();
    kept.set(isShown, true);
    return () => {
      kept.delete(isShown);
      holdLastTouch();
    };
  }, [visible, kept]);
  // Most dialogs of a screen never open: until then they cost nothing.
  const [wasOpen, setWasOpen] = useState(false);
  useEffect(() => {
    if (visible) setWasOpen(true);
  }, [visible]);
  if (!visible && !wasOpen) return null;
  // Hidden with its screen it isn't dismissed: the caller would close it for good.
  const onDismiss = props.visible ? undefined : props.onDismiss;
  return (
    <Layer visible={visible} onClose={onClose} onDismiss={onDismiss}>
      {/* A browser gives the focus to the first thing that takes it: the layer, not one of its buttons. */}
      <View {...hearsTouches} tabIndex={-1} style={[styles.layer, styles[at], { backgroundColor: backdropColor }]}>
        {!modal && <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={onClose} />}
        <FootContext value={undefined}>
          <KeptContext value={kept}>
            <TouchAround value={undefined}>
              <OutOfLists key={times}>{props.children}</OutOfLists>
            </TouchAround>
          </KeptContext>
        </FootContext>
      </View>
      {visible && <ToastHost />}
      <TapShield />
    </Layer>
  );
}

/**
 * A list within a list draws only the rows that the outer one shows. React counts a layer as part of the list that it
 * is opened from, though it lies on the screen by itself.
 */
function OutOfLists({ children }: { children: ReactNode }) {
  const ListAround = VirtualizedList.contextType;
  return ListAround ? <ListAround value={null}>{children}</ListAround> : children;
}

const styles = StyleSheet.create({
  layer: { flex: 1, outlineWidth: 0, outlineStyle: 'solid' },
  center: { alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  fill: {},
});
