/*
 * Edits rent prices and lease terms in one flat form although they are stored in two places:
 * `prices` are columns of the listing, `terms` are keys inside `rentJson`. `read` merges both, and
 * `follow` hands a change with the stored area to `followingPrice`. For saving the two sets part
 * again, the columns through `send` and the JSON keys through `rentTerms`.
 */
import type { RentTerms } from '@/api/record/secondHouse/listingParts';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import type { ScreenProps } from '@/components/ui/screen/route';
import { followingPrice } from '../prices';
import { type FormValuesOf, sentOf, typedOf } from './fieldValues';
import { amountRow, comingDayRow } from './rows';
import { useListingEditor } from './useListingEditor';

/**
 * A name may stand in only one of `prices` and `terms`: the form holds them side by side, and in
 * `read` the later spread would win.
 */
const prices = {
  rentPriceSum: 'amount',
  rentPriceAvg: 'amount',
  rentFloorPriceSum: 'amount',
  rentExpireTime: 'date',
} as const;
/**
 * `remark` is a key of `rentJson` here, not the column of that name which the settings page edits.
 */
const terms = {
  rentDuration: 'text',
  rentType: 'text',
  rentSituation: 'text',
  rentTime: 'text',
  remark: 'text',
} as const;

type Values = FormValuesOf<typeof prices & typeof terms>;

/**
 * The total comes first, then the price per ㎡. The floor price has no average on this page and so
 * is in no pair.
 */
const pairs = [['rentPriceSum', 'rentPriceAvg']] as const;

const forms: FormFieldSchema<Values>[] = [
  {
    type: 'cardGroup',
    key: 'prices',
    items: [
      { ...amountRow, key: 'rentPriceSum', label: '租金(元/月)', required: true },
      { ...amountRow, key: 'rentPriceAvg', label: '单价(元/㎡/月)', required: true },
      { ...amountRow, key: 'rentFloorPriceSum', label: '底价(元)', required: true },
    ],
  },
  {
    type: 'cardGroup',
    key: 'lease',
    items: [
      { type: 'cardSelect', key: 'rentDuration', label: '租房时长', kvKey: 'KV1651469038222909441' },
      { type: 'cardSelect', key: 'rentType', label: '出租方式', kvKey: 'KV620719988310802432627' },
      { type: 'cardSelect', key: 'rentSituation', label: '租约情况', kvKey: 'KV60179040594349260899' },
      { type: 'cardSelect', key: 'rentTime', label: '起租时间', kvKey: 'KV62093730058652876845' },
      { ...comingDayRow, key: 'rentExpireTime', label: '租约到期' },
    ],
  },
  { type: 'cardTextArea', key: 'remark', label: '租房备注', multiline: true },
];

/** Edits for how much and how a home is let; opened from the page of a listing. */
export function RentPriceOfSecondHouse(props: ScreenProps<'RentPriceOfSecondHouse'>) {
  const { page, form } = useListingEditor<Values>(props, {
    columns: [
      'secondHouseNo',
      'houseArea',
      'rentPriceSum',
      'rentPriceAvg',
      'rentFloorPriceSum',
      'rentExpireTime',
      'rentJson',
    ],
    read: (listing) => ({
      ...typedOf(listing, prices),
      ...typedOf(readJson<RentTerms>(listing.rentJson), terms),
    }),
    follow: (changed, values, { houseArea }) => followingPrice('rent', pairs, changed, values, houseArea),
    // A lease end of '2026-10-01' is sent as '2026-10-01 00:00:00', and a cleared price as an
    // empty text.
    send: (values) => sentOf(values, prices),
    rentTerms: (values) => sentOf(values, terms),
  });
  return <EditorPage {...page}>{form && <Form {...form} forms={forms} />}</EditorPage>;
}
