import { useEffect, useRef } from 'react';

/**
 * Loads a record again when its query is a new object with the same content; a query with other content is loaded by
 * `useRecord` anyway.
 */
export function useAskedAgain(query: object | undefined, refresh: () => void) {
  const asked = useRef(query);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another query counts
  useEffect(() => {
    const isAgain = asked.current !== query && JSON.stringify(asked.current) === JSON.stringify(query);
    asked.current = query;
    if (isAgain) refresh();
  }, [query]);
}
