import { readJson } from './value/readJson';

/**
 * Names of fields that hold a token, a password, a one-time code, or the number of a person's identity or bank account.
 * A field called just `identity` is none of them: it tells in which role somebody writes.
 */
export const secret =
  /token|passw|decryptkey|appkey|pwd|secret|signature|policy|authorization|captcha|identity.|idcard|legalpersonid$|bankcard|certificateno|usersig|loginhistory|^mid$/i;
/** Fields that are secret only as a text: a one-time code or a signature, but not an error code or a record. */
const secretText = /^(code|msgCode|authCode|data)$/;

/** A copy fit for the log: tokens, passwords, one-time codes, identity and bank numbers at any depth are hidden. */
export function masked(value: unknown, key = ''): unknown {
  if (Array.isArray(value)) return value.map((item) => masked(item, key));
  if (typeof value === 'object' && value !== null)
    return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, masked(item, name)]));
  const hidden = secret.test(key) || (secretText.test(key) && typeof value === 'string');
  if (hidden && value) return '***';
  // Records carry others as JSON texts.
  return typeof value === 'string' && /^[[{]/.test(value) ? masked(readJson(value)) : value;
}
