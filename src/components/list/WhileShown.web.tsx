import { type ReactNode, Suspense, use, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const { flushSync } = require('react-dom') as { flushSync(change: () => void): void };

/**
 * Leaves its content as it is while a screen above hides it. A browser gives what it hides no size: a
 * virtualised list would take its rows for flat, draw every one of them and lose its place.
 */
export function WhileShown({ children }: { children: ReactNode }) {
  const frame = useRef<View>(null);
  const [shown, setShown] = useState(true);

  useEffect(() => {
    // Before the list hears of it, and before anything is painted.
    const observer = new ResizeObserver(([entry]) =>
      flushSync(() => setShown(Boolean(entry?.contentRect.width || entry?.contentRect.height))),
    );
    observer.observe(frame.current as unknown as Element);
    return () => observer.disconnect();
  }, []);

  return (
    <View ref={frame} style={styles.frame}>
      <Suspense>
        <Held when={!shown}>{children}</Held>
      </Suspense>
    </View>
  );
}

function Held({ when, children }: { when: boolean; children: ReactNode }) {
  const [never] = useState(() => new Promise<never>(() => {}));
  return when ? use(never) : children;
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
