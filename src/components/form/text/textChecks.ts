/*
 * Decides whether a typed text or pair is acceptable. Each check returns nothing when it is, or
 * else a failure with a full message and a hint for the field. The first failure wins, so the
 * order of the steps matters: missing values come before formats, and a `validate` of the caller's
 * own ends the check with its answer.
 */
import { missing } from '../checks';
import type { FieldLook } from '../FieldProps';
import type { Failure } from '../useField';

interface FormatKeys {
  /** With at most two decimals. */
  isDouble?: boolean;
  isInt?: boolean;
  /** Digits only. */
  isNumber?: boolean;
}

interface TextAreaRule extends FieldLook {
  minLength?: number;
}

export interface TextInputRule extends FieldLook, FormatKeys {
  isPhone?: boolean;
  isDomain?: boolean;
  /** Replaces the checks of the format; isn't called for an empty text. */
  validate?(value: string): string;
  /** This value is accepted in any format, for example a stored number that the user hasn't changed. */
  validateValue?: string | number;
}

export type Pair = [low: string, high: string];

export interface RangeRule extends FieldLook, FormatKeys {
  validate?(value: Pair): string;
  /** How far the low value may lie below the high one, as a share of it. */
  errorRange?: number;
}

/**
 * `isDouble` refuses "0" and "01" but takes "0.5" and also "0.00"; `isInt` allows a leading plus
 * and no zero in front; `isNumber` keeps leading zeros, as in "007".
 */
const formats: Record<keyof FormatKeys, RegExp> = {
  isDouble: /^([1-9]\d*|(0|[1-9]\d*)\.\d{1,2})$/,
  isInt: /^\+?[1-9]\d*$/,
  isNumber: /^\d+$/,
};
const formatKeys = Object.keys(formats) as (keyof FormatKeys)[];
/**
 * Eleven digits from 1, or eleven to twelve from 0, with no blanks or dashes between them.
 */
const phone = /^(1\d{10}|0\d{10,11})$/;
/**
 * Two or three parts in either case; a hyphen is accepted only in the first.
 */
const domain = /^[a-z\d-]+(\.[a-z\d]+){1,2}$/i;

/**
 * Own rules answer with an empty text when nothing is wrong, which becomes no failure here.
 */
const same = (message: string): Failure | undefined => (message ? { message, hint: message } : undefined);

export function checkTextArea({ minLength = 0, ...rule }: TextAreaRule, text: string): Failure | undefined {
  const empty = missing(rule, text);
  if (empty || text.length >= minLength) return empty;
  const hint = `不能低于${minLength}个字符`;
  return { message: `${rule.label ?? ''}${hint}`, hint };
}

export function checkTextInput(rule: TextInputRule, text: string): Failure | undefined {
  const { label = '', validate, validateValue, isPhone, isDomain } = rule;
  // Comes before the check for a missing value, so an accepted text passes every other rule.
  if (validateValue !== undefined && text === String(validateValue)) return;
  const empty = missing(rule, text);
  if (empty || !text) return empty;
  if (validate) return same(validate(text));
  if (isPhone && !phone.test(text)) return same('请输入合法的号码');
  const wrong = formatKeys.some((key) => rule[key] && !formats[key].test(text)) || (isDomain && !domain.test(text));
  return wrong ? same(`请输入合法的${label}`) : undefined;
}

export function checkRange(rule: RangeRule, value: Pair | '' | null | undefined): Failure | undefined {
  const { label = '', required, validate, errorRange } = rule;
  const [low, high] = (value || ['', '']).map((part) => String(part ?? ''));
  // One filled half isn't enough for a required range: it is reported as if both were empty.
  if (required && !(low && high)) return missing(rule, '');
  if (validate && value) return same(validate(value));
  // Empty halves are left out, so a range that is only half filled isn't refused for its format.
  const typed = [low, high].filter(Boolean) as string[];
  if (formatKeys.some((key) => rule[key] && typed.some((part) => !formats[key].test(part))))
    return same(`请输入合法的${label}`);
  if (!errorRange || !typed.length) return;
  if (!low) return same(`请输入最小${label}`);
  if (!high) return same(`请输入最大${label}`);
  // The lowest low value allowed, in whole units: for 120 and 0.3 it is 84.
  const least = Math.round(Number(high) * (1 - errorRange));
  const wrong = (hint: string): Failure => ({ message: `${label}${hint}`, hint });
  if (Number(high) < Number(low)) return wrong('最大值不得小于最小值');
  if (Number(low) < least) return wrong(`最小值不得小于${least}`);
}
