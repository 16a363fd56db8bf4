import type { AISeatInfo } from '@/api/record/call/seat';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';

const isSeat = (answer: Partial<AISeatInfo>): answer is AISeatInfo => Boolean(answer.agentName);

/** Keeps the user's seat for robot calls in the store; false if the answer holds none. */
export function keepAiSeat(answer: Partial<AISeatInfo>): boolean {
  if (!isSeat(answer)) return false;
  store.dispatch(updateInfo({ AISeatInfo: answer }));
  return true;
}
