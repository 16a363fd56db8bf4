import { useEffect, useEffectEvent, useState } from 'react';

/** What isn't known by then probably never will be. */
const longestWait = 5000;

/**
 * Runs `save` as soon as everything that it depends on has been looked up; until then `waiting` is true, for the
 * button.
 */
export function useWhenKnown(isKnown: boolean, save: () => void) {
  const [waiting, setWaiting] = useState(false);
  const goOn = useEffectEvent(() => {
    setWaiting(false);
    save();
  });
  useEffect(() => {
    if (!waiting) return;
    const timer = setTimeout(() => goOn(), isKnown ? 0 : longestWait);
    return () => clearTimeout(timer);
  }, [waiting, isKnown]);
  return { waiting, start: () => (isKnown ? save() : setWaiting(true)) };
}
