import { useId } from 'react';
import { useWrite, type WriteOptions } from '@/store/useWrite';

let tries = 0;
const countTry = () => ++tries;

/**
 * Sends a sign-in or a registration. Only the newest try, from whatever screen, takes effect: an earlier one was given
 * up, and its late response could let a colleague work under another's name.
 */
export function useSignInTry() {
  const { write, writing } = useWrite();
  const screen = useId();
  const send = <Name extends 'login' | 'registerAccount'>(options: WriteOptions<Name>) => {
    let own = 0;
    const isBegun = write({
      ...options,
      // Whoever has gone back from a slow try needn't wait for it.
      record: screen,
      success: (answer, names) => own === tries && options.success?.(answer, names),
    });
    if (isBegun) own = countTry();
  };
  return { send, sending: writing };
}
