/*
 * Edits the status, marks and mandate of a listing together with the key to the home. The values
 * in `settings` are columns; the key's type, name, number and holder live in `keyJson`, which is
 * taken apart in `read` and rebuilt whole in `send`. `knowsKey` links the two ends: it decides
 * whether `KeyOwnerField` is shown and whether a holder is stored. The holder is an employee
 * record in the form but only an id in the JSON.
 */
import type { KeyDetails } from '@/api/record/secondHouse/listingParts';
import { validStatus } from '@/api/record/secondHouse/secondHouse';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { employeeIn } from '../detail/toldListing';
import { type FormValuesOf, sentOf, typedOf } from './fieldValues';
import { type KeyOwner, KeyOwnerField } from './KeyOwnerField';
import { comingDayRow, tradeRow } from './rows';
import { useListingEditor } from './useListingEditor';

/**
 * Each of these is a column of the same name. `remark` is one too and not part of `keyJson`,
 * though it counts for `knowsKey`.
 */
const settings = {
  transactionType: 'text',
  houseStatusId: 'text',
  quickSaleFlag: 'flag',
  fineFlag: 'flag',
  recommendSaleFlag: 'flag',
  followUpRemindTime: 'date',
  houseLevel: 'text',
  attributeType: 'text',
  entrustMode: 'text',
  saleDirectFlag: 'flag',
  entrustState: 'text',
  remark: 'text',
} as const;
/**
 * The holder is left out as it is no plain text: `read` and `send` convert it by hand.
 */
const key = { keyType: 'text', keyName: 'text', keyNo: 'text' } as const;

type Values = FormValuesOf<typeof settings & typeof key> & {
  /** Who holds the key; missing where it is the user. */
  keyOwner?: KeyOwner;
};

/** Whether anything was entered about a key; the remark is about the key too. */
const knowsKey = ({ keyType, keyNo, keyName, remark }: Partial<Values>) =>
  Boolean(keyType || keyNo || keyName || remark);

const forms: FormFieldSchema<Values>[] = [
  { ...tradeRow, key: 'transactionType' },
  { type: 'cardSelect', key: 'houseStatusId', label: '房屋状态', required: true, kvKey: dictionary.listingStatus },
  { type: 'cardSwitch', key: 'quickSaleFlag', label: '速销' },
  { type: 'cardSwitch', key: 'fineFlag', label: '精品' },
  { type: 'cardSwitch', key: 'recommendSaleFlag', label: '推荐出售' },
  {
    type: 'cardGroup',
    key: 'care',
    items: [
      { ...comingDayRow, key: 'followUpRemindTime', label: '跟进提醒' },
      { type: 'cardSelect', key: 'houseLevel', label: '房源等级', kvKey: 'KV601795394594144256508' },
      {
        type: 'cardSelect',
        key: 'attributeType',
        label: '盘源',
        options: [
          { id: '1', name: '公盘' },
          { id: '2', name: '私盘' },
          { id: '3', name: '特盘' },
          { id: '4', name: '封盘' },
        ],
      },
    ],
  },
  { type: 'cardSelect', key: 'entrustMode', label: '委托方式', kvKey: 'KV601782527312527360682' },
  {
    type: 'cardSwitch',
    key: 'saleDirectFlag',
    label: '买卖直连',
    tips: '开启买卖直连，并且业主已经完成实名认证，C端用户可直接联系业主的虚拟号码，用户与业主自行进行线下看房',
  },
  { type: 'cardTextArea', key: 'entrustState', label: '委托情况', multiline: true },
  { type: KeyOwnerField, key: 'keyOwner', label: '收钥匙方', hidden: (values) => !knowsKey(values) },
  {
    type: 'cardGroup',
    key: 'key',
    items: [
      { type: 'cardSelect', key: 'keyType', label: '钥匙类型', kvKey: 'KV64636712049757388817' },
      { type: 'cardTextInput', key: 'keyNo', label: '钥匙编号' },
      { type: 'cardTextInput', key: 'keyName', label: '钥匙名称' },
    ],
  },
  { type: 'cardTextArea', key: 'remark', label: '备注', multiline: true },
];

/** Edits how a home is offered, and who holds the key to it; opened from the page of a listing. */
export function SettingOfSecondHouse(props: ScreenProps<'SettingOfSecondHouse'>) {
  // Sent as the holder when something is known of a key and nobody was chosen.
  const userId = useAppInfo((info) => info.eId);
  const { page, form } = useListingEditor<Values>(props, {
    columns: [
      'secondHouseNo',
      'transactionType',
      'buildingNo',
      'houseStatusId',
      'quickSaleFlag',
      'fineFlag',
      'recommendSaleFlag',
      'followUpRemindTime',
      'houseLevel',
      'attributeType',
      'entrustMode',
      'saleDirectFlag',
      'entrustState',
      'keyJson',
      'remark',
    ],
    read(listing, names) {
      // An empty or missing `keyOwner` id becomes undefined below, and `KeyOwnerField` then shows
      // the user.
      const { keyOwner, ...details } = readJson<KeyDetails>(listing.keyJson);
      return {
        ...typedOf(listing, settings),
        ...typedOf(details, key),
        // An employee without a name in the answer is kept by id.
        keyOwner: keyOwner ? { ...employeeIn(names, keyOwner), employeeId: keyOwner } : undefined,
      };
    },
    send(values, { buildingNo }) {
      // `buildingNo` is not editable here, so the stored one is checked. Without it the listing
      // can't be given the valid status: the toast tells why, and `send` returns nothing instead
      // of the fields.
      if (values.houseStatusId === validStatus && !buildingNo)
        return void Toast.show('房源未设置房号，无法设置为有效状态');
      // With the key number 'A1' and nobody chosen, the user's id is stored; with type, number,
      // name and remark all empty the holder is '', even if one was chosen before.
      const keyOwner = knowsKey(values) ? (values.keyOwner?.employeeId ?? userId) : '';
      // `sentOf` copies only the names in `key`, so the holder's id has to be added after it.
      return { ...sentOf(values, settings), keyJson: JSON.stringify({ ...sentOf(values, key), keyOwner }) };
    },
  });
  return <EditorPage {...page}>{form && <Form {...form} forms={forms} />}</EditorPage>;
}
