import { useEffect, useRef } from 'react';

/** Loads a record anew when what it is asked for is a new object of the same content; `useRecord` sees to any other. */
export function useAskedAgain(query: object | undefined, refresh: () => void) {
  const asked = useRef(query);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another query counts
  useEffect(() => {
    const isAgain = asked.current !== query && JSON.stringify(asked.current) === JSON.stringify(query);
    asked.current = query;
    if (isAgain) refresh();
  }, [query]);
}
