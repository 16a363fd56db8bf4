import type { FetchName } from '@/api/table/operations';

/** How a test wants the next answers of an operation to differ from the usual ones. */
interface OrderedAnswer {
  /** How many answers; 1 unless told. */
  times?: number;
  /** Milliseconds before anything is done; alone, the operation then answers as usual. */
  delay?: number;
  /** A refusal with this code. */
  code?: number;
  message?: string;
  /** With `code` the refusal's, else the payload of a success. */
  data?: unknown;
  /** An error status without a body. */
  status?: number;
  /** The sign-in is no longer known. */
  expired?: true;
  /** Something that is no JSON. */
  broken?: true;
  /** No answer: the connection is cut before anything is done. */
  missing?: true;
  /** The operation is carried out, and its answer is lost on the way. */
  lost?: true;
}

export function orderBook() {
  const waiting = new Map<FetchName, OrderedAnswer[]>();
  return {
    order: (name: FetchName, answer: OrderedAnswer) => {
      const times = Array<OrderedAnswer>(answer.times ?? 1).fill(answer);
      waiting.set(name, [...(waiting.get(name) ?? []), ...times]);
    },
    /** Names that share a path also share their orders. */
    next: (names: FetchName[]) => names.map((name) => waiting.get(name)?.shift()).find(Boolean),
  };
}
