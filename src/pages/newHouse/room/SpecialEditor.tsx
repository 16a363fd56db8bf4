/*
 * Sets up the shared room record editor for special offers, with two prices and the saving between
 * them. savingOf supplies that saving when a record is read and again through follow, and
 * checkPrice uses it to compare the prices.
 */
import { typedAmount } from '@/api/value/knownAmount';
import type { FormFieldSchema } from '@/components/form/schema';
import { amountIn } from '@/components/form/text/amounts';
import { RoomRecordEditor, type RoomValues } from './RoomRecordEditor';
import type { RoomSheet } from './RoomRecordPage';
import { savingOf } from './savingOf';

/** Edits a special offer: a home for less than before. */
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
    follow={(_, offer) => ({ discount: savingOf(offer) })}
  />
);

const price = { type: 'cardTextInput', keyboardType: 'numeric', isDouble: true, required: true } as const;

/**
 * The current price must be a valid amount and, where there is an original price to compare with,
 * lie below it. Both 310 and 300 are refused against 300, since savingOf is empty for them.
 */
function checkPrice(currentPrice: string, { originalPrice }: RoomValues) {
  if (!amountIn(currentPrice)) return '请输入合法的现价(万)';
  return amountIn(originalPrice) && !savingOf({ originalPrice, currentPrice }) ? '现价应低于原价' : '';
}

const offerForms: FormFieldSchema<RoomValues>[] = [
  {
    type: 'cardGroup',
    key: 'prices',
    items: [
      { ...price, key: 'originalPrice', label: '原价(万)' },
      { ...price, key: 'currentPrice', label: '现价(万)', validate: checkPrice },
      { type: 'cardTextInput', key: 'discount', label: '优惠(万)', placeholder: '—', disabled: true },
    ],
  },
];
