import { useEffect, useState } from 'react';

/** Tells a pull-to-refresh from other reloads of the page: only the pull shows a spinner. */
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
