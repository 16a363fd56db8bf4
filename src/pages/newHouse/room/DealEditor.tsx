import type { DealRecord } from '@/api/record/newHouse/roomRecord';
import { Toast } from '@/api/toast';
import { typedAmount } from '@/api/value/knownAmount';
import type { FormFieldSchema } from '@/components/form/schema';
import { RoomRecordEditor } from './RoomRecordEditor';
import type { RoomSheet } from './RoomRecordPage';

interface Sale {
  dealPrice: string;
  dealTime?: string;
}

/** A home that was sold. */
export const DealEditor = ({ edited, ...sheet }: RoomSheet<DealRecord>) => (
  <RoomRecordEditor<Sale>
    {...sheet}
    name="成交记录"
    opened={edited ? { id: edited.id, roomNo: edited.roomNo, facts: saleOf(edited) } : {}}
    forms={saleForms}
    save={(sale, home, write) => {
      const params = { ...home, ...sale };
      const success = () => Toast.show('操作成功');
      if (edited) write({ fetchName: 'editDeal', params: { ...params, id: edited.id }, success });
      else write({ fetchName: 'addDeal', params, success });
    }}
  />
);

const saleOf = ({ dealPrice, dealTime }: DealRecord): Sale => ({ dealPrice: typedAmount(dealPrice), dealTime });

const saleForms: FormFieldSchema<Sale>[] = [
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
