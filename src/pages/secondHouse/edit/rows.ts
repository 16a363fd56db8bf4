import dayjs from 'dayjs';
import { transactions } from '@/components/record/secondHouse/listingTexts';

/** How a listing's editors ask for amounts. */
export const amountRow = { type: 'cardTextInput', isDouble: true, keyboardType: 'numeric' } as const;

/** Whether a home is sold or let. */
export const tradeRow = {
  type: 'cardSelect',
  label: '交易状态',
  required: true,
  options: Object.entries(transactions).map(([id, name]) => ({ id, name })),
} as const;

/** A day to come, perhaps years ahead. */
export const comingDayRow = { type: 'cardSingleDate', maxYear: dayjs().year() + 20 } as const;
