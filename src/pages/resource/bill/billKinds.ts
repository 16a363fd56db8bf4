/*
 * Holds the words and colours for the kinds of bills and of changes in leads. The tabs and the
 * summary read the first table, the cards look up their label by the type of the record. Both
 * lookups of a kind have a plain fallback, so a card can be drawn for a type that isn't listed.
 */
import { billTypes, packageLog, type ResourcePackageLog } from '@/api/record/resource/bills';
import { type CoinTransaction, coinTransactions } from '@/api/record/resource/payment';
import { colors } from '@/components/ui/theme';

/** The tabs of the screen; `total` names the sum of a kind. */
export const transactionTypeTabs = [
  { key: undefined, label: '全部', total: undefined },
  { key: packageLog, label: '资源', total: undefined },
  { key: coinTransactions.recharge, label: '充值记录', total: '充值' },
  { key: coinTransactions.consumption, label: '消费记录', total: '消费' },
  { key: coinTransactions.refund, label: '退款记录', total: '退款' },
] as const;

/**
 * The label on a card: its text, the colour of that text and the ground behind it.
 */
export interface Kind {
  text: string;
  color: string;
  ground: string;
}

const green = { color: '#1CB200', ground: '#E8F7E5' };
const plain = { color: colors.c6, ground: colors.cf6 };

/**
 * The texts end in a dash because BillCard puts the type of the bill after them. The Record type
 * makes the compiler ask for an entry when a transaction is added.
 */
const billKindLabels: Record<CoinTransaction, Kind> = {
  [coinTransactions.recharge]: { text: '充值-', ...green },
  [coinTransactions.consumption]: { text: '消费-', color: colors.primary, ground: colors.bg3 },
  [coinTransactions.refund]: { text: '退款-', color: '#34C1FF', ground: '#EAF9FF' },
};

export const billKind = (type?: CoinTransaction): Kind => (type && billKindLabels[type]) || { text: '', ...plain };

/** What a bill was for, as its number tells. */
export const billTypeName = (businessId = ''): string =>
  billTypes.find(({ id }) => businessId.startsWith(id))?.name ?? '未知';

/**
 * These texts are complete, unlike those above, and the name is shown a second time in the card's
 * row.
 */
const resourceLogKinds: Record<NonNullable<ResourcePackageLog['type']>, Kind & { name: string }> = {
  1: { text: '充值-资源购买', name: '购买资源包', ...green },
  2: { text: '消费-资源消耗', name: '资源消耗', ...plain },
  3: { text: '充值-系统资源充值', name: '系统资源充值', ...green },
  4: { text: '消费-系统资源消耗', name: '系统资源消耗', ...plain },
};

export const logKind = (type: ResourcePackageLog['type']) =>
  (type && resourceLogKinds[type]) || { text: '', name: '未知', ...plain };
