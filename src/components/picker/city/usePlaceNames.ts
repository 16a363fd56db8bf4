import { useEffect, useState } from 'react';
import type { Names } from '@/api/record/names';
import { translateCodes } from './translateCodes';

/** Names of place codes: of those shown, and of those that the user taps. `token` stands in before sign-in. */
export function usePlaceNames(codes: readonly string[], token?: string) {
  const [names, setNames] = useState<Names>({});
  const learn = (asked: readonly string[]) => {
    const unknown = asked.filter((code) => !names[code]);
    if (unknown.length) translateCodes(unknown, (found) => setNames((known) => ({ ...known, ...found })), token);
  };
  const shown = codes.join('|');
  // biome-ignore lint/correctness/useExhaustiveDependencies: only other codes can lack a name
  useEffect(() => learn(codes), [shown]);
  return { names, learn };
}
