import type { AISeatInfo } from '@/api/record/call/seat';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';

const isSeat = (answer: Partial<AISeatInfo>): answer is AISeatInfo => Boolean(answer.agentName);

/** Stores the seat from which robots call for the user, and answers whether there is one. */
export function keepAiSeat(answer: Partial<AISeatInfo>): boolean {
  if (!isSeat(answer)) return false;
  store.dispatch(updateInfo({ AISeatInfo: answer }));
  return true;
}
