/*
 * Turns a stored customer into the values of the demand form, and the edited values back into the
 * parameters of a save. `demandsOf` joins the separate minimum, maximum and room fields into what
 * the rows work with, and `editedDemands` takes them apart again. The two have to mirror each
 * other, because a save also carries the fields that the user didn't touch.
 */
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import type { CustomerEdit } from '@/api/record/customer/customerEdit';
import { typedAmount } from '@/api/value/knownAmount';
import type { FormFieldSchema } from '@/components/form/schema';
import type { Pair } from '@/components/form/text/textChecks';
import { dictionary } from '@/components/record/dictionary';
import { counts, type Demands, demandRows, limits, onlyBuys, onlyRents } from './demandRows';

/**
 * Keys whose texts pass through unchanged in both directions. The list drives both the type
 * `Texts` and the copying in `demandsOf`, so a new text row needs its key here, or its stored
 * value won't reach the form. `as const` keeps the names as literals, from which the type is made.
 */
const textKeys = [
  'intentionKv',
  'rentalRequirements',
  'handingOverHouse',
  'downPayment',
  'decorateType',
  'payMethod',
  'propertyType',
  'sourceKv',
  'promotionSource',
  'reasonsBuyingHouse',
  'peripheralPreferences',
  'trafficPreference',
  'remarks',
] as const;

type Texts = Record<(typeof textKeys)[number], string>;

export interface CustomerDemands extends Demands, Partial<Texts> {
  /**
   * A text while in the form; `editedDemands` turns it into a number.
   */
  downPaymentAmount?: string;
}

/**
 * The intention decides which rows apply: those with `onlyRents` are hidden for a customer who
 * rents, those with `onlyBuys` for one who buys. Any other intention shows both kinds.
 */
export const customerBasicForms: FormFieldSchema<CustomerDemands>[] = [
  {
    type: 'cardGroup',
    key: 'a',
    items: [
      demandRows.intentionKv,
      demandRows.budget,
      demandRows.rent,
      {
        type: 'cardSelect',
        key: 'rentalRequirements',
        label: '租房要求',
        required: true,
        kvKey: 'KV1601086470241837057',
        hidden: onlyBuys,
      },
      demandRows.room,
      demandRows.size,
      {
        type: 'cardSelect',
        key: 'handingOverHouse',
        label: '交房',
        required: true,
        kvKey: 'KV623456117690728448428',
        hidden: onlyRents,
      },
      {
        type: 'cardSelect',
        key: 'downPayment',
        label: '首付',
        required: true,
        kvKey: 'KV1597402028775903234',
        hidden: onlyRents,
      },
      {
        type: 'cardTextInput',
        key: 'downPaymentAmount',
        label: '首付金额(万)',
        isInt: true,
        keyboardType: 'numeric',
        hidden: onlyRents,
      },
      demandRows.decorateType,
      { type: 'cardSelect', key: 'payMethod', label: '付款方式', kvKey: dictionary.payMethod },
      { type: 'cardSelect', key: 'propertyType', label: '物业类型', multiple: true, kvKey: dictionary.propertyType },
    ],
  },
  {
    type: 'cardGroup',
    key: 'b',
    items: [
      demandRows.sourceKv,
      demandRows.promotionSource,
      {
        type: 'cardSelect',
        key: 'reasonsBuyingHouse',
        label: '购房原因',
        required: true,
        kvKey: dictionary.purpose,
      },
      {
        type: 'cardSelect',
        key: 'peripheralPreferences',
        label: '周边喜好',
        required: true,
        multiple: true,
        kvKey: 'KV1597402944807702530',
      },
      {
        type: 'cardSelect',
        key: 'trafficPreference',
        label: '交通喜好',
        required: true,
        multiple: true,
        kvKey: 'KV1597403248475312129',
      },
    ],
  },
  { type: 'cardTextArea', key: 'remarks', label: '备注', multiline: true },
];

/**
 * Zero counts as missing, as does `undefined`, since `Number` makes them 0 and NaN, both falsy. So
 * 100 and 120 give ['100', '120'], but 0 and 300 give an empty text although the maximum is known.
 */
const pair = (low?: number, high?: number): Pair | '' =>
  Number(low) && Number(high) ? [typedAmount(low), typedAmount(high)] : '';

/** The form's values. A stored range or layout with a missing part shows as empty. */
export function demandsOf(record: CustomerDetail): CustomerDemands {
  // The three parts have to be numbers other than zero to count as a layout: 3, 2 and 1 give
  // '3|2|1', whereas 1, 0 and 1 give an empty text.
  const layout = [record.roomNum, record.hallNum, record.toiletNum];
  // `Object.fromEntries` loses track of the keys, hence the cast, which holds because the map runs
  // over exactly the keys of `Texts`. A stored null or `undefined` becomes an empty text.
  return {
    ...(Object.fromEntries(textKeys.map((key) => [key, record[key] ?? ''])) as Texts),
    budget: pair(record.budgetMin, record.budgetMax),
    rent: pair(record.rentMin, record.rentMax),
    size: pair(record.sizeMin, record.sizeMax),
    room: layout.every(Number) ? layout.join('|') : '',
    downPaymentAmount: typedAmount(record.downPaymentAmount),
  };
}

/** The parameters of a save. A range or layout that is sent empty leaves the stored one unchanged. */
export function editedDemands(values: CustomerDemands): Omit<CustomerEdit, 'myCustomerNo'> {
  // Whatever remains in `texts` is sent as it stands, so a further text field needs no change
  // here.
  const { budget, rent, size, room, downPaymentAmount, ...texts } = values;
  // An empty range is sent under its own name, as `budget: ''`, without `budgetMin` or
  // `budgetMax`. The checks before `limits` and `counts` matter: an empty range would otherwise be
  // sent as two empty limits, and an empty layout as 0 bedrooms, because `Number('')` is 0. A down
  // payment of '50' is sent as the number 50, an empty one as an empty text.
  return {
    ...texts,
    ...(budget ? limits('budget', budget) : { budget }),
    ...(rent ? limits('rent', rent) : { rent }),
    ...(size ? limits('size', size) : { size }),
    ...(room ? counts(room) : { room }),
    downPaymentAmount: downPaymentAmount ? Number(downPaymentAmount) : '',
  };
}
