import type { NewHouseActivity } from '@/api/record/newHouse/activity';

export const isPaused = ({ isPause }: NewHouseActivity) => Number(isPause) === 1;

/** A whole number; none or 0 is an empty text. */
export const wholeOf = (amount: NewHouseActivity['activityAmount']) => String(Number(amount) || '');
