import { useRef, useState } from 'react';
import { type RequestOptions, request } from './request';
import type { FetchName } from './table/operations';

type Write = <Name extends FetchName>(options: Omit<RequestOptions<Name>, 'cancelFlag'>) => void;

/**
 * For every write that creates, pays, deletes or dials: one tap, one write. Further calls do nothing
 * until the answer to the first is in; `writing` says so to the button.
 */
export function useWrite(): { write: Write; writing: boolean } {
  const [writing, setWriting] = useState(false);
  const pending = useRef(false);
  const write: Write = (options) => {
    if (pending.current) return;
    pending.current = true;
    setWriting(true);
    request({
      ...options,
      final(ok) {
        pending.current = false;
        setWriting(false);
        options.final?.(ok);
      },
    });
  };
  return { write, writing };
}
