import type { Amount } from '@/api/record/amount';
import {
  type PackageChange,
  type ResourcePackageConfig,
  type ScopeType,
  scopeTypes,
} from '@/api/record/resource/packages';
import { discountOf } from '../discount';

/** An offer as the editor holds it. */
export interface PackageRow extends Pick<ResourcePackageConfig, 'resourceNum' | 'price' | 'originPrice'> {
  /** Of one that is stored. */
  id?: string;
  /** Of one that isn't yet. */
  tempId?: number;
  deleteFlag?: true;
}

/** For whom offers are. */
interface Scope {
  type: ScopeType;
  typeId: string;
}

const isWhole = (amount: Amount | undefined) => /^\d+$/.test(String(amount ?? ''));

const amounts = ['resourceNum', 'price', 'originPrice'] as const;

/**
 * What a saved editor changes of the offers that it was opened with, and what is wrong in it; with an error nothing may be
 * sent.
 */
export function packageChanges(
  rows: readonly PackageRow[],
  scopes: readonly Scope[],
  opened: readonly PackageRow[] = [],
) {
  if (!scopes.length) return { errors: ['请至少选择一个适用类型'], changes: [] };
  const errors: string[] = [];
  const changes = rows.flatMap((row, at): PackageChange[] => {
    const { id, deleteFlag, resourceNum, price, originPrice } = row;
    if (deleteFlag) return id ? [{ id, deleteFlag }] : [];
    const stored = id && opened.find((one) => one.id === id);
    if (![resourceNum, price, originPrice].every(isWhole)) errors.push(`资源包${at + 1}填写错误`);
    // Somebody else may have changed it, or taken it away.
    if (stored && amounts.every((amount) => String(row[amount]) === String(stored[amount]))) return [];
    return scopes.map((scope) => ({ ...(id && { id }), resourceNum, price, originPrice, ...scope }));
  });
  return { errors, changes };
}

/** Cities before companies. */
export const scopesOf = (cities: readonly { id: string }[], companies: readonly { id: string }[]): Scope[] => [
  ...cities.map(({ id }) => ({ type: scopeTypes.city, typeId: id })),
  ...companies.map(({ id }) => ({ type: scopeTypes.company, typeId: id })),
];

/** Of prices that are still being typed; 0 as long as they make no sense. */
export const typedDiscount = ({ price, originPrice }: PackageRow): number =>
  (isWhole(price) && isWhole(originPrice) && Number(price) <= Number(originPrice) && discountOf(price, originPrice)) ||
  0;
