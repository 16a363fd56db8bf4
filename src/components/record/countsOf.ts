import type { LoadedRecord } from './useRecord';

/** Counts read 0 until the first answer is in, and are unknown only when it couldn't be loaded. */
export function countsOf<Counts>({ data, error }: LoadedRecord<Counts>): Partial<NonNullable<Counts>> | undefined {
  return data ?? (error === undefined ? {} : undefined);
}
