import dayjs from 'dayjs';

/** How a listing's editors ask for amounts. */
export const amountRow = { type: 'cardTextInput', isDouble: true, keyboardType: 'numeric' } as const;

/** A day to come, perhaps years ahead. */
export const comingDayRow = { type: 'cardSingleDate', maxYear: dayjs().year() + 20 } as const;
