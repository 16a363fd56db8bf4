import type { AISeatInfo } from '@/api/record/call/seat';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';

const isSeat = (answer: Partial<AISeatInfo>): answer is AISeatInfo => Boolean(answer.agentName);

/** Keeps what robots call by for the user, and tells whether there is anything. */
export function keepAiSeat(answer: Partial<AISeatInfo>): boolean {
  if (!isSeat(answer)) return false;
  store.dispatch(updateInfo({ AISeatInfo: answer }));
  return true;
}
