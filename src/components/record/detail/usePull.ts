import { useEffect, useState } from 'react';

/** Tells a pull on the page from the other reasons to load it anew: only after a pull is there a mark that turns. */
export function usePull(loading: boolean, reload: () => void) {
  const [pulled, setPulled] = useState(false);
  useEffect(() => {
    if (!loading) setPulled(false);
  }, [loading]);
  const pull = () => {
    setPulled(true);
    reload();
  };
  return { refreshing: pulled && loading, pull };
}
