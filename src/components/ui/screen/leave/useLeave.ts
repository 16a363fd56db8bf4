import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/**
 * Leaves a screen whose work is done as soon as it is in front. Whatever the user has opened over it stays, and
 * when they have left it themselves nothing happens.
 */
export function useLeave() {
  const inFront = useIsFocused();
  const [way, setWay] = useState<{ go(): void }>();
  useEffect(() => {
    if (inFront) way?.go();
  }, [inFront, way]);
  return {
    leave: (go: () => void) => setWay({ go }),
    /** The screen stays in sight for a moment, but its work must not be done again. */
    leaving: Boolean(way),
  };
}
