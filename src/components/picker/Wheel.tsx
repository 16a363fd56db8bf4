import { useEffect, useLayoutEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { FitTxt } from '@/components/ui/FitTxt';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { Touch } from '@/components/ui/Touch';

interface WheelProps {
  items: readonly string[];
  /** Position of the chosen item. */
  at: number;
  /**
   * Other wheels may have turned since the last render: of several values, change only this one in the newest state.
   */
  onChange(at: number): void;
}

const rowHeight = 40;
const shownRows = 5;
const edge = (rowHeight * (shownRows - 1)) / 2;
const restAfter = 120;

/** One column that turns: whatever stands in the middle is chosen, also while it moves; a tapped item moves there. */
export function Wheel({ items, at, onChange }: WheelProps) {
  const list = useRef<FlatList<string>>(null);
  const offset = useRef(at * rowHeight);
  /** The position with which `onChange` was last called. */
  const told = useRef(at);
  /** Where it is being moved; what passes the middle on the way isn't chosen. */
  const goal = useRef<number>(undefined);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);

  useLayoutEffect(() => {
    if (told.current === at) return;
    told.current = at;
    goal.current = at;
    list.current?.scrollToOffset({ offset: at * rowHeight });
  }, [at]);
  useEffect(() => () => clearTimeout(resting.current), []);

  const tell = () => {
    const middle = Math.max(0, Math.min(items.length - 1, Math.round(offset.current / rowHeight)));
    if (goal.current !== undefined && goal.current !== middle) return;
    goal.current = undefined;
    if (middle === told.current) return;
    told.current = middle;
    onChange(middle);
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    tell();
    // Browsers don't tell when a scroll has ended, nor when the user's finger has ended one before its goal.
    clearTimeout(resting.current);
    resting.current = setTimeout(() => {
      goal.current = undefined;
      tell();
    }, restAfter);
  };

  return (
    <View style={styles.wheel} accessibilityValue={{ text: items[at] }}>
      <FlatList
        ref={list}
        data={items}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        initialScrollIndex={at}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        // Android rounds an interval to whole pixels: far down, the wheel would stop between two rows.
        snapToOffsets={items.map((_, index) => index * rowHeight)}
        decelerationRate="fast"
        scrollEventThrottle={16}
        style={snap}
        onScroll={follow}
        renderItem={({ item, index }) => (
          <Touch style={styles.row} onPress={() => onChange(index)}>
            <FitTxt size={16}>{item}</FitTxt>
          </Touch>
        )}
      />
      {/* Rows fade and light up under these without being drawn again while the wheel turns. */}
      <View style={[styles.veil, { top: 0 }]} />
      <View style={styles.middle} />
      <View style={[styles.veil, { bottom: 0 }]} />
    </View>
  );
}

/** Makes browsers stop the wheel exactly on a row. */
const snap = { scrollSnapType: 'y mandatory' } as ViewStyle;
const snapped = { scrollSnapAlign: 'center' } as ViewStyle;

const styles = StyleSheet.create({
  wheel: { flex: 1, height: rowHeight * shownRows },
  middle: {
    position: 'absolute',
    top: edge,
    left: 0,
    right: 0,
    height: rowHeight,
    pointerEvents: 'none',
    backgroundColor: 'rgba(0, 144, 255, 0.08)',
  },
  veil: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: edge,
    pointerEvents: 'none',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  content: { paddingVertical: edge },
  row: { height: rowHeight, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2, ...snapped },
});
