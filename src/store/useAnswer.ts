import type { Answer, SignalKey, SignalValue } from './signals';
import { useRefreshListener } from './useRefreshListener';

type AnswerTo<Key extends SignalKey> = Extract<SignalValue<Key>, Answer<unknown>>;
type AnswerKey = { [Key in SignalKey]: [AnswerTo<Key>] extends [never] ? never : Key }[SignalKey];

/** Hears only the answers meant for the calling screen; `opener` is the key of its own route. */
export function useAnswer<Key extends AnswerKey>(
  key: Key,
  opener: string,
  handler: (value: AnswerTo<Key>['value']) => void,
) {
  useRefreshListener(key, (sent) => {
    const answer = sent as AnswerTo<Key>;
    if (answer.opener === opener) handler(answer.value);
  });
}
