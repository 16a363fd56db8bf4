import type { Amount } from '@/api/record/amount';
import { checkTextInput } from './textChecks';

/** The number in a text that a form accepts as an amount; nothing for anything else, and for zero. */
export function amountIn(text: Amount | undefined): number | undefined {
  const typed = String(text ?? '');
  return typed && !checkTextInput({ isDouble: true }, typed) ? Number(typed) || undefined : undefined;
}

/** As forms write what they have worked out: "106.8", "12", and nothing for zero. Half a cent goes up. */
export const amountText = (amount: number) => String(Math.round(amount * 100 * (1 + Number.EPSILON)) / 100 || '');
