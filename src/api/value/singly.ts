const doubleTap = 1000;

/** Keeps a double tap from opening a partner's page twice. That page may never answer, so nothing waits for it long. */
export function singly<Args extends unknown[], Answer>(open: (...args: Args) => Promise<Answer>) {
  let openedAt = 0;
  return async (...args: Args): Promise<Answer | undefined> => {
    if (Date.now() - openedAt < doubleTap) return;
    openedAt = Date.now();
    try {
      return await open(...args);
    } finally {
      openedAt = 0;
    }
  };
}
