/*
 * Holds the questions about a customer's wishes that the forms for adding and editing share, and
 * the helpers that turn the answers into the backend's fields. The chosen intention controls
 * whether the budget and rent rows appear. A range is a pair of texts in the form and becomes two
 * fields through `limits`; a layout is one text that `counts` splits into three numbers.
 */
import { customerIntentions } from '@/api/record/customer/customerDetail';
import type { FieldRow } from '@/components/form/schema';
import type { Pair } from '@/components/form/text/textChecks';
import { dictionary } from '@/components/record/dictionary';

/** What every customer is asked, as the form's values. */
export interface Demands {
  intentionKv?: string;
  /**
   * An unfilled range is either `undefined` or an empty text; `limits` treats both alike.
   */
  budget?: Pair | '';
  rent?: Pair | '';
  size?: Pair | '';
  /** Bedrooms, halls and bathrooms, joined by "|". */
  room?: string;
  decorateType?: string;
  sourceKv?: string;
  promotionSource?: string;
}

/**
 * For an intention that is missing or neither of the two, both tests are false, so budget and rent
 * are both shown.
 */
export const onlyRents = ({ intentionKv }: Demands) => intentionKv === customerIntentions.rent;
export const onlyBuys = ({ intentionKv }: Demands) => intentionKv === customerIntentions.purchase;

/**
 * Each pair serves as label and as value: '万' with ['100', '120'] gives the label '100-120万' and
 * the pair itself as `key`. The row's own `key` and `label` are left to the caller.
 */
const range = (unit: string, ...pairs: Pair[]) =>
  ({
    type: 'cardRangeInput',
    required: true,
    isInt: true,
    errorRange: 0.3,
    keyboardType: 'numeric',
    options: pairs.map((pair) => ({ label: `${pair.join('-')}${unit}`, key: pair })),
  }) as const;

/**
 * `satisfies` demands a row for each field of `Demands` and keeps the literal types, so a field
 * added there doesn't compile until it has a row here.
 */
export const demandRows = {
  intentionKv: {
    type: 'cardSelect',
    key: 'intentionKv',
    label: '意向',
    required: true,
    kvKey: dictionary.intention,
  },
  budget: {
    ...range('万', ['100', '120'], ['200', '250'], ['300', '350']),
    key: 'budget',
    label: '预算（万）',
    hidden: onlyRents,
  },
  rent: {
    ...range('元', ['1000', '1500'], ['2000', '2500'], ['3000', '3500']),
    key: 'rent',
    label: '租金（元/月）',
    hidden: onlyBuys,
  },
  room: { type: 'cardHouseType', key: 'room', label: '户型', required: true },
  size: { ...range('㎡', ['90', '100'], ['120', '140'], ['140', '160']), key: 'size', label: '面积' },
  decorateType: {
    type: 'cardSelect',
    key: 'decorateType',
    label: '装修',
    required: true,
    multiple: true,
    kvKey: dictionary.decorateType,
  },
  sourceKv: {
    type: 'cardSelect',
    key: 'sourceKv',
    label: '来源',
    required: true,
    kvKey: dictionary.source,
  },
  promotionSource: {
    type: 'cardSelect',
    key: 'promotionSource',
    label: '投放渠道',
    required: true,
    multiple: true,
    kvKey: dictionary.promotionSource,
  },
} satisfies Record<keyof Demands, FieldRow<Demands>>;

/** The fields in which the backend stores a range: `budgetMin` and `budgetMax`. */
export function limits<Key extends string>(key: Key, range?: Pair | '') {
  // The cast is needed because TypeScript reduces computed keys to a plain string index.
  const [low, high] = range || ['', ''];
  return { [`${key}Min`]: low, [`${key}Max`]: high } as Record<`${Key}Min` | `${Key}Max`, string>;
}

/** The numbers of bedrooms, halls and bathrooms. */
export function counts(room = '') {
  // Position alone tells the parts apart, so the order must match the one in which `demandsOf`
  // joins them.
  const [roomNum, hallNum, toiletNum] = room.split('|').map(Number);
  return { roomNum, hallNum, toiletNum };
}
