import dayjs from 'dayjs';

/** How a listing's editors ask for amounts. */
export const amountRow = { type: 'cardTextInput', isDouble: true, keyboardType: 'numeric' } as const;

/** Whether a home is sold or let. */
export const tradeRow = {
  type: 'cardSelect',
  label: '交易状态',
  required: true,
  options: [
    { id: '1', name: '出售' },
    { id: '2', name: '出租' },
    { id: '3', name: '租售' },
  ],
} as const;

/** A day to come, perhaps years ahead. */
export const comingDayRow = { type: 'cardSingleDate', maxYear: dayjs().year() + 20 } as const;
