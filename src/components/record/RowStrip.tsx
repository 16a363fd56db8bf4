import { use, useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, type ScrollViewInstance, type ScrollViewProps, StyleSheet } from 'react-native';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { TouchAround } from '@/components/ui/Touch';

interface RowStripProps extends Pick<ScrollViewProps, 'contentContainerStyle' | 'children'> {
  /** The id of the row's record: another one's strip starts from its beginning. */
  owner: string;
  /** Where a strip begins. */
  start?: number;
}

/** Content that scrolls sideways inside a row, in lists that use their rows again. */
export function RowStrip({ owner, start = 0, contentContainerStyle, children }: RowStripProps) {
  const press = use(TouchAround)?.press;
  const strip = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  const begin = useEffectEvent(() => {
    // Most stand there already, and scrolling each of them would slow down the list.
    if (offset.current !== start) strip.current?.scrollTo({ x: start, animated: false });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another owner is another strip
  useEffect(() => begin(), [owner]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x;
      }}
    >
      {/* On iPhones nothing scrolls within a row that takes the touch: so the strip takes it, and hands a tap on. */}
      <Pressable accessible={false} tabIndex={-1} onPress={press} style={[styles.content, contentContainerStyle]}>
        {children}
      </Pressable>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexDirection: 'row' } });
