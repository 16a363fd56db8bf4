import dayjs from 'dayjs';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import type { NewHouseQuery } from '@/api/record/newHouse/newHouse';

/** A wish of the customer by which new houses can be narrowed. */
export interface RecommendCondition {
  label: string;
  /** The parameter of the search for new houses. */
  key: keyof NewHouseQuery;
  /** Missing when the customer has no such wish. */
  value?: string;
  /** Whether the list is filtered by it. */
  check: boolean;
}

type Wishes = Pick<
  CustomerDetail,
  'budgetMin' | 'budgetMax' | 'sizeMin' | 'sizeMax' | 'handingOverHouse' | 'propertyType'
>;

/** Months until a house must be ready, by the dictionary's entries for the customer's wish. */
const readyWithin: Record<string, number | undefined> = {
  KV623456142135132160846: 0,
  KV1560165502917206019: 6,
  KV623456163773546496952: 12,
  KV1601151461368872962: 18,
};

export function recommendConditions(wishes: Wishes): RecommendCondition[] {
  const { budgetMin, budgetMax, sizeMin, sizeMax, handingOverHouse, propertyType } = wishes;
  const condition = (label: string, key: RecommendCondition['key'], value?: string, check = Boolean(value)) => ({
    label,
    key,
    value,
    check,
  });
  return [
    condition('预算', 'price', between(budgetMin, budgetMax)),
    condition('面积', 'area', between(sizeMin, sizeMax)),
    // The customer's record has no such value yet.
    condition('首付', 'sf'),
    condition('交房', 'deliveryTime', readyBetween(handingOverHouse), Boolean(handingOverHouse)),
    condition('物业类型', 'propertyType', propertyType || undefined),
  ];
}

const between = (min?: number, max?: number) => (min && max ? `${min}|${max}` : undefined);

function readyBetween(entry = ''): string | undefined {
  const months = readyWithin[entry];
  if (months === undefined) return;
  const now = dayjs();
  const text = (time: dayjs.Dayjs) => time.format('YYYY-MM-DD HH:mm:ss');
  return months ? `${text(now)}|${text(now.add(months, 'month'))}` : `*|${text(now)}`;
}
