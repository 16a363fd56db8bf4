import type { SpecialRecord } from '@/api/record/newHouse/roomRecord';
import { Toast } from '@/api/toast';
import { typedAmount } from '@/api/value/knownAmount';
import type { FormFieldSchema } from '@/components/form/schema';
import { RoomRecordEditor } from './RoomRecordEditor';
import type { RoomSheet } from './RoomRecordPage';
import { savingOf } from './savingOf';

interface Offer {
  originalPrice: string;
  currentPrice: string;
  /** Follows from both. */
  discount: string;
}

/** A home that is offered for less than before. */
export const SpecialEditor = ({ edited, ...sheet }: RoomSheet<SpecialRecord>) => (
  <RoomRecordEditor<Offer>
    {...sheet}
    name="特价房"
    opened={edited ? { id: edited.id, roomNo: edited.roomNo, facts: offerOf(edited) } : {}}
    forms={offerForms}
    follow={(offer) => ({ discount: savingOf(offer) })}
    save={({ originalPrice, currentPrice }, home, write) => {
      const params = { ...home, originalPrice, currentPrice };
      const success = () => Toast.show('操作成功');
      if (edited) write({ fetchName: 'editSpecial', params: { ...params, id: edited.id }, success });
      else write({ fetchName: 'addSpecial', params, success });
    }}
  />
);

const offerOf = (special: SpecialRecord): Offer => ({
  originalPrice: typedAmount(special.originalPrice),
  currentPrice: typedAmount(special.currentPrice),
  discount: savingOf(special),
});

const price = { type: 'cardTextInput', keyboardType: 'numeric', required: true } as const;

const offerForms: FormFieldSchema<Offer>[] = [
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
