/*
 * Puts the rental conditions of a listing into a form and back. The stored `rentJson` passes
 * through `typedOf` in `read`, is edited by the rows of `forms`, and goes out through `rentTerms`,
 * which converts three of the values once more after `sentOf`.
 */
import type { RentTerms } from '@/api/record/secondHouse/listingParts';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';
import type { ScreenProps } from '@/components/ui/screen/route';
import { type FormValuesOf, sentOf, typedOf } from './fieldValues';
import { amountRow, comingDayRow } from './rows';
import { useListingEditor } from './useListingEditor';

/**
 * `checkTime` is a text rather than a date, so it is sent as entered, without the ' 00:00:00' that
 * `sentOf` adds to dates.
 */
const fields = {
  checkTime: 'text',
  rentLimit: 'text',
  remould: 'flag',
  commission: 'text',
  rate: 'amount',
  property: 'text',
  propertyFee: 'amount',
} as const;

type Values = FormValuesOf<typeof fields>;

/** The option for any tenant, which is stored as an empty text. */
const anybody = '0';

const forms: FormFieldSchema<Values>[] = [
  { ...comingDayRow, key: 'checkTime', label: '可入住时间' },
  {
    type: 'cardGroup',
    key: 'tenants',
    items: [
      {
        type: 'cardRadio',
        key: 'rentLimit',
        label: '租客要求',
        options: [
          { key: anybody, label: '不限' },
          { key: '1', label: '男' },
          { key: '2', label: '女' },
        ],
      },
      { type: 'cardSwitch', key: 'remould', label: '装修改造' },
    ],
  },
  {
    type: 'cardGroup',
    key: 'fees',
    items: [
      { type: 'cardSelect', key: 'commission', label: '佣金支付', kvKey: dictionary.payer },
      { type: 'cardTextInput', key: 'rate', label: '承担比例(%)', isInt: true, keyboardType: 'numeric' },
      { type: 'cardSelect', key: 'property', label: '物业费支付', kvKey: dictionary.payer },
      { ...amountRow, key: 'propertyFee', label: '物业费(元/月/㎡)' },
    ],
  },
];

/** Edits to whom a home is let, and who pays for what; opened from the page of a listing. */
export function RentInfoOfSecondHouse(props: ScreenProps<'RentInfoOfSecondHouse'>) {
  const { page, form } = useListingEditor<Values>(props, {
    columns: ['secondHouseNo', 'rentJson'],
    read({ rentJson }) {
      const values = typedOf(readJson<RentTerms>(rentJson), fields);
      // The radio needs a key to mark, so an empty `rentLimit` becomes '0', the key of 不限.
      return { ...values, rentLimit: values.rentLimit || anybody };
    },
    // This page changes no column directly; its values go through `rentTerms`.
    send: () => ({}),
    // The spread comes first so that the three entries after it replace its texts. `Number(...) ||
    // ''` sends numbers, and an empty text for zero or nothing: a rate of '30' becomes 30, and the
    // '0' of 不限 becomes '' again.
    rentTerms: (values) => ({
      ...sentOf(values, fields),
      rentLimit: (Number(values.rentLimit) || '') as RentTerms['rentLimit'],
      rate: Number(values.rate) || '',
      propertyFee: Number(values.propertyFee) || '',
    }),
  });
  return <EditorPage {...page}>{form && <Form {...form} forms={forms} />}</EditorPage>;
}
