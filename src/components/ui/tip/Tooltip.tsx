import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { useAppInfo } from '@/store/useAppInfo';
import { Overlay } from '../dialog/Overlay';
import { ScrollView } from '../scroll/ScrollView';
import { Touch } from '../Touch';
import { Txt } from '../Txt';

interface TooltipProps {
  message?: string;
  /** In place of the message; given as a function it can close the pop-over. */
  component?: ReactNode | ((close: () => void) => ReactNode);
  /** The side on which it opens as long as there is room. */
  placement?: 'top' | 'bottom' | 'left';
  backgroundColor?: string;
  /** What the box keeps free at the sides of the screen. */
  marginLeft?: number;
  marginRight?: number;
  /** Opens after a long press in place of a tap. */
  held?: boolean;
  /** What a tap does then. */
  onPress?(): void;
  /** What opens it. */
  children: ReactNode;
}

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const gap = 10;
const arrow = 10;

/** A pop-over with an arrow to what was tapped. */
export function Tooltip(props: TooltipProps) {
  const { message, held } = props;
  const anchor = useRef<ViewInstance>(null);
  const [at, setAt] = useState<Box | null>(null);
  const open = () => anchor.current?.measureInWindow((x, y, width, height) => setAt({ x, y, width, height }));
  const close = () => setAt(null);
  return (
    <View ref={anchor} collapsable={false}>
      <Touch
        onPress={held ? props.onPress : open}
        onLongPress={held ? open : undefined}
        hitSlop={8}
        accessibilityLabel={message && '说明'}
      >
        {props.children}
      </Touch>
      <Overlay visible={Boolean(at)} onClose={close} at="fill" backdropColor="transparent">
        {at && <Bubble {...props} at={at} close={close} />}
      </Overlay>
    </View>
  );
}

interface BubbleProps extends TooltipProps {
  /** What it points to. */
  at: Box;
  close(): void;
}

function Bubble({ at, close, placement = 'top', backgroundColor = '#6d6d6d', ...props }: BubbleProps) {
  const { message, component, marginLeft = 0, marginRight = 0 } = props;
  const screen = useWindowDimensions();
  // Not over the status bar.
  const start = useAppInfo((info) => info.barHeight);
  const [size, setSize] = useState<{ width: number; height: number } | null>(null);
  // In a window of another size, what it points to lies elsewhere, and the box might lie outside.
  const [opened] = useState(screen);
  const isElsewhere = opened.width !== screen.width || opened.height !== screen.height;
  useEffect(() => {
    if (isElsewhere) close();
  }, [isElsewhere, close]);

  const { width = 0, height = 0 } = size ?? {};
  const { x, y, ...target } = at;
  const isBeside = placement === 'left' && x - width - gap >= 0;
  const middle = x + target.width / 2;
  const centred = Math.max(marginLeft + 8, Math.min(middle - width / 2, screen.width - width - marginRight - 8));
  const above = y - height - gap;
  const below = y + target.height + gap;
  const isBelow = placement === 'bottom' ? below + height < screen.height || above < start : above < start;
  const vertical = isBelow ? below : above;
  const halfway = y + target.height / 2;
  const level = Math.max(start + 8, Math.min(halfway - height / 2, screen.height - height - 8));
  const left = isBeside ? x - width - gap : centred;
  const top = isBeside ? level : vertical;
  const pointer = isBeside
    ? { right: -arrow / 2, top: halfway - top - arrow / 2 }
    : { left: middle - left - arrow / 2, ...(isBelow ? styles.up : styles.down) };

  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.box, { backgroundColor }, size ? { left, top } : styles.measured]}
    >
      <View style={[styles.arrow, { backgroundColor }, pointer]} />
      {typeof component === 'function'
        ? component(close)
        : (component ?? (
            <ScrollView style={styles.message}>
              <Txt size={12} color="cf" style={styles.text}>
                {message}
              </Txt>
            </ScrollView>
          ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', borderRadius: 8, boxShadow: '0 2px 10px rgba(0, 0, 0, 0.15)' },
  measured: { opacity: 0 },
  arrow: { position: 'absolute', width: arrow, height: arrow, transform: [{ rotate: '45deg' }] },
  up: { top: -arrow / 2 },
  down: { bottom: -arrow / 2 },
  message: { maxWidth: 250, maxHeight: 240, padding: 12 },
  text: { lineHeight: 18 },
});
