import { useRef } from 'react';
import type { ScrollViewProps } from 'react-native';

const near = 100;

/** For a scroll area: tells when its end comes near, also because what it holds doesn't fill it. */
export function useNearEnd(onNear: () => void) {
  const known = useRef({ height: 0, content: 0, offset: 0 });
  const tell = (change: Partial<typeof known.current>) => {
    known.current = { ...known.current, ...change };
    const { height, content, offset } = known.current;
    if (height && offset + height > content - near) onNear();
  };
  return {
    scrollEventThrottle: 100,
    onScroll: ({ nativeEvent }) => tell({ offset: nativeEvent.contentOffset.y }),
    onLayout: ({ nativeEvent }) => tell({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_, content) => tell({ content }),
  } satisfies ScrollViewProps;
}
