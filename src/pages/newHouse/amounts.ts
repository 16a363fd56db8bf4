import type { Amount } from '@/api/record/amount';
import { checkTextInput } from '@/components/form/text/textChecks';

/** The number in a text that a form accepts as an amount; nothing for anything else, and for zero. */
export function amountIn(text: Amount | undefined): number | undefined {
  const typed = String(text ?? '');
  return typed && !checkTextInput({ isDouble: true }, typed) ? Number(typed) || undefined : undefined;
}

/** As forms write what they have worked out: "106.8", "12", and nothing for zero. */
export const amountText = (amount: number) => String(Number(amount.toFixed(2)) || '');
