import { typedAmount } from '@/api/value/knownAmount';
import type { FormFieldSchema } from '@/components/form/schema';
import { RoomRecordEditor, type RoomValues } from './RoomRecordEditor';
import type { RoomSheet } from './RoomRecordPage';
import { savingOf } from './savingOf';

/** A home that is offered for less than before. */
export const SpecialEditor = (sheet: RoomSheet) => (
  <RoomRecordEditor
    {...sheet}
    name="特价房"
    fetchName="specialList"
    addName="addSpecial"
    editName="editSpecial"
    forms={offerForms}
    read={(special) => ({
      originalPrice: typedAmount(special.originalPrice),
      currentPrice: typedAmount(special.currentPrice),
      discount: savingOf(special),
    })}
    follow={(offer) => ({ discount: savingOf(offer) })}
  />
);

const price = { type: 'cardTextInput', keyboardType: 'numeric', required: true } as const;

const offerForms: FormFieldSchema<RoomValues>[] = [
  {
    type: 'cardGroup',
    key: 'prices',
    items: [
      { ...price, key: 'originalPrice', label: '原价(万)', isDouble: true },
      { ...price, key: 'currentPrice', label: '现价(万)', isDouble: true },
      { ...price, key: 'discount', label: '优惠(万)', placeholder: '—', disabled: true },
    ],
  },
];
