import { whenActive } from './whenActive';

/** Milliseconds: a phone that leaves its Wi-Fi needs a moment until its mobile network is there. */
const pause = 3000;

/** Does once more what fails, unless another try makes no sense. */
export async function secondTry<T>(
  work: () => Promise<T>,
  isOver: (error: unknown) => boolean | undefined,
): Promise<T> {
  try {
    return await work();
  } catch (error) {
    if (isOver(error)) throw error;
    await new Promise((resolve) => setTimeout(resolve, pause));
    // During a call or in another app, iPhones would cut the second try like the first.
    await new Promise<void>(whenActive);
    return work();
  }
}
