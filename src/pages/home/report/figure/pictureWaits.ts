import { createContext, use, useEffect } from 'react';

/** Charts move for so many milliseconds to their new figures. */
const chartTime = 1000;
const lookedAtEvery = 100;

const pass = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** What a picture of the report has to wait for. */
export function pictureWaits() {
  let held = 0;
  return {
    /** Answers how to let it go. */
    hold() {
      held += 1;
      return () => {
        held -= 1;
      };
    },
    async over() {
      while (held) {
        await pass(lookedAtEvery);
        if (!held) await pass(chartTime);
      }
    },
  };
}

export const PictureWaits = createContext<ReturnType<typeof pictureWaits> | undefined>(undefined);

/** Has pictures wait as long as something isn't there yet. */
export function usePictureWait(isMissing: boolean) {
  const waits = use(PictureWaits);
  useEffect(() => (isMissing ? waits?.hold() : undefined), [waits, isMissing]);
}

/** In the place of what isn't there yet. */
export function PictureWait() {
  usePictureWait(true);
  return null;
}
