import { useEffect, useState } from 'react';

/** False in a component's first render. What is left out there is drawn right afterwards and delays nothing. */
export function useDrawn(): boolean {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(true));
    return () => clearTimeout(timer);
  }, []);
  return isDrawn;
}
