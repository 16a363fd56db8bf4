import { useEffect, useState } from 'react';

/** False in a component's first drawing: what is left out of that follows it at once, and doesn't hold it up. */
export function useDrawn(): boolean {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(true));
    return () => clearTimeout(timer);
  }, []);
  return isDrawn;
}
