/*
 * Sets up the shared room record editor for sales, with a form for price and date. A stored record
 * passes through read into the form's values, its price by way of typedAmount and its date
 * unchanged. Choosing the home, checking and saving happen in RoomRecordEditor.
 */
import { typedAmount } from '@/api/value/knownAmount';
import type { FormFieldSchema } from '@/components/form/schema';
import { RoomRecordEditor, type RoomValues } from './RoomRecordEditor';
import type { RoomSheet } from './RoomRecordPage';

/** Edits for how much a home was sold, and when. */
export const DealEditor = (sheet: RoomSheet) => (
  <RoomRecordEditor
    {...sheet}
    name="成交记录"
    fetchName="dealList"
    addName="addDeal"
    editName="editDeal"
    forms={saleForms}
    read={({ dealPrice, dealTime }) => ({ dealPrice: typedAmount(dealPrice), dealTime })}
  />
);

const saleForms: FormFieldSchema<RoomValues>[] = [
  {
    type: 'cardGroup',
    key: 'sale',
    items: [
      {
        type: 'cardTextInput',
        key: 'dealPrice',
        label: '成交价格(万)',
        keyboardType: 'numeric',
        required: true,
        isDouble: true,
      },
      { type: 'cardSingleDate', key: 'dealTime', label: '成交时间', required: true },
    ],
  },
];
