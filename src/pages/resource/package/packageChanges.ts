import {
  type PackageChange,
  type ResourcePackageConfig,
  type ScopeType,
  scopeTypes,
} from '@/api/record/resource/packages';
import { randomText } from '@/api/value/randomText';
import { discountOf } from '../discount';

const amounts = ['resourceNum', 'price', 'originPrice'] as const;

/** An offer as the editor holds it, with its amounts as they were received until they are edited. */
export interface PackageRow extends Record<(typeof amounts)[number], string | number> {
  id: string;
  deleteFlag?: true;
}

/** The city or company that an offer is for. */
interface Scope {
  type: ScopeType;
  typeId: string;
}

export const newRow = (id = randomText(16)): PackageRow => ({
  id,
  resourceNum: '',
  price: '',
  originPrice: '',
});

export const rowsOf = (offers: readonly ResourcePackageConfig[]): PackageRow[] =>
  offers.map(({ id, resourceNum = '', price = '', originPrice = '' }) => ({
    id,
    resourceNum,
    price,
    originPrice,
  }));

const isWhole = (amount: string | number) => /^\d+$/.test(String(amount));

/** What is wrong in the editor. */
export function wrongRows(rows: readonly PackageRow[], scopes: readonly Scope[]): string[] {
  if (!scopes.length) return ['请至少选择一个适用类型'];
  return rows.flatMap((row, at) =>
    row.deleteFlag || amounts.every((amount) => isWhole(row[amount])) ? [] : `资源包${at + 1}填写错误`,
  );
}

/** What is sent of the rows; those that aren't `stored` are new. */
export const packageChanges = (
  rows: readonly PackageRow[],
  scopes: readonly Scope[],
  stored: readonly PackageRow[] = [],
): PackageChange[] => {
  const isIn = (list: readonly PackageRow[], id: string) => list.some((row) => row.id === id);
  return [
    ...rows.flatMap(({ id, deleteFlag, ...offer }): PackageChange[] =>
      deleteFlag
        ? [{ id, deleteFlag }]
        : scopes.map((scope) => ({ ...(isIn(stored, id) && { id }), ...offer, ...scope })),
    ),
    // Stored by an earlier save that got no answer, and removed in the editor since.
    ...stored.flatMap(({ id }): PackageChange[] => (isIn(rows, id) ? [] : [{ id, deleteFlag: true }])),
  ];
};

/** Cities before companies. */
export const scopesOf = (cities: readonly { id: string }[], companies: readonly { id: string }[]): Scope[] => [
  ...cities.map(({ id }) => ({ type: scopeTypes.city, typeId: id })),
  ...companies.map(({ id }) => ({ type: scopeTypes.company, typeId: id })),
];

/** The discount while prices are being typed; 0 as long as they make no sense. */
export const typedDiscount = ({ price, originPrice }: PackageRow): number =>
  (isWhole(price) && isWhole(originPrice) && Number(price) <= Number(originPrice) && discountOf(price, originPrice)) ||
  0;
