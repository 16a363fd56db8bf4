/*
 * Repeats the task by a browser interval until the returned function clears it.
 */
import type { Repeat } from './types';

export const repeat: Repeat = (task, every) => {
  const timer = setInterval(task, every);
  return () => clearInterval(timer);
};
