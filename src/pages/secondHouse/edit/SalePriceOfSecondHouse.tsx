/*
 * Edits the asking price, floor price and purchase data of a listing, all of which are plain
 * columns. `fields` drives the page: its keys are the columns to load, and its kinds tell
 * `typedOf` and `sentOf` how to convert each value, so the set that is read and the set that is
 * sent stay the same. A change also passes through `follow`, together with the stored area.
 */
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { dictionary } from '@/components/record/dictionary';
import type { ScreenProps } from '@/components/ui/screen/route';
import { followingPrice } from '../prices';
import { type FormValuesOf, sentOf, typedOf } from './fieldValues';
import { amountRow } from './rows';
import { useListingEditor } from './useListingEditor';

/**
 * An amount of 0 shows as an empty box and is sent as an empty text; the switch is sent as 1 or 0.
 */
const fields = {
  salePriceSum: 'amount',
  salePriceAvg: 'amount',
  saleFloorPriceSum: 'amount',
  saleFloorPriceAvg: 'amount',
  buyTime: 'date',
  buyTimeKv: 'text',
  buyPrice: 'amount',
  saleUniqueFlag: 'flag',
  buyPriceKv: 'text',
  payRequireKv: 'text',
} as const;

/**
 * In each pair the total comes before the price per ㎡. Totals are in 万元 but averages in 元: by
 * these units, 300 万元 for 100 ㎡ is 30000 元/㎡.
 */
const pairs = [
  ['salePriceSum', 'salePriceAvg'],
  ['saleFloorPriceSum', 'saleFloorPriceAvg'],
] as const;

const forms: FormFieldSchema<FormValuesOf<typeof fields>>[] = [
  {
    type: 'cardGroup',
    key: 'prices',
    items: [
      { ...amountRow, key: 'salePriceSum', label: '售价(万元)' },
      { ...amountRow, key: 'salePriceAvg', label: '单价(元/㎡)' },
    ],
  },
  {
    type: 'cardGroup',
    key: 'floorPrices',
    items: [
      { ...amountRow, key: 'saleFloorPriceSum', label: '底价总价(万元)' },
      { ...amountRow, key: 'saleFloorPriceAvg', label: '底价单价(元/㎡)' },
    ],
  },
  {
    type: 'cardGroup',
    key: 'held',
    items: [
      { type: 'cardSingleDate', key: 'buyTime', label: '买入时间' },
      { type: 'cardSelect', key: 'buyTimeKv', label: '买入时长', kvKey: 'KV646410103032905728531' },
    ],
  },
  {
    type: 'cardGroup',
    key: 'terms',
    items: [
      { ...amountRow, key: 'buyPrice', label: '买入金额(万元)' },
      { type: 'cardSwitch', key: 'saleUniqueFlag', label: '是否唯一' },
      { type: 'cardSelect', key: 'buyPriceKv', label: '税费', kvKey: 'KV620719639499898880489' },
      { type: 'cardSelect', key: 'payRequireKv', label: '付款要求', kvKey: dictionary.payMethod },
    ],
  },
];

/** Edits for how much a home is sold; opened from the page of a listing. */
export function SalePriceOfSecondHouse(props: ScreenProps<'SalePriceOfSecondHouse'>) {
  const { page, form } = useListingEditor<FormValuesOf<typeof fields>>(props, {
    columns: ['secondHouseNo', 'houseArea', ...(Object.keys(fields) as (keyof typeof fields)[])],
    read: (listing) => typedOf(listing, fields),
    // `houseArea` is loaded for this step alone; it is not in `fields`, so `send` leaves it out.
    follow: (changed, prices, { houseArea }) => followingPrice('sale', pairs, changed, prices, houseArea),
    send: (values) => sentOf(values, fields),
  });
  return <EditorPage {...page}>{form && <Form {...form} forms={forms} />}</EditorPage>;
}
