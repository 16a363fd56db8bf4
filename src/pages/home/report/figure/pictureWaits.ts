import { createContext, use, useEffect } from 'react';

/** Milliseconds that charts take to move to new figures, and photos to appear. */
const settledAfter = 1000;
const lookedAtEvery = 100;

const pass = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Lets a picture of the report wait until all sections have loaded: each holds it meanwhile. */
export function pictureWaits() {
  let held = 0;
  return {
    /** Returns the function that ends the wait. */
    hold() {
      held += 1;
      return () => {
        held -= 1;
      };
    },
    async over() {
      await pass(settledAfter);
      while (held) {
        await pass(lookedAtEvery);
        if (!held) await pass(settledAfter);
      }
    },
  };
}

export const PictureWaits = createContext<ReturnType<typeof pictureWaits> | undefined>(undefined);

/** Keeps pictures of the report waiting while `isMissing`. */
export function usePictureWait(isMissing: boolean) {
  const waits = use(PictureWaits);
  useEffect(() => (isMissing ? waits?.hold() : undefined), [waits, isMissing]);
}

/** Stands in for content that hasn't loaded, and keeps pictures of the report waiting for it. */
export function PictureWait() {
  usePictureWait(true);
  return null;
}
