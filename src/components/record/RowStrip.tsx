import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

interface RowStripProps extends Pick<ScrollViewProps, 'contentContainerStyle' | 'children'> {
  /** Whose strip it is: it starts anew when another record takes the place. */
  owner: string;
  /** How far it is scrolled then. */
  start?: number;
}

/** What can be scrolled sideways in a row, which lists use again for other records. */
export function RowStrip({ owner, start = 0, ...props }: RowStripProps) {
  const strip = useRef<ScrollView>(null);
  const offset = useRef(0);
  const begin = useEffectEvent(() => {
    // Most are there anyway, and a list shouldn't pay for them.
    if (offset.current !== start) strip.current?.scrollTo({ x: start, animated: false });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another owner is another strip
  useEffect(() => begin(), [owner]);

  return (
    <ScrollView
      {...props}
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x;
      }}
    />
  );
}
