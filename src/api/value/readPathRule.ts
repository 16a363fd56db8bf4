import type { PathRule } from '../record/organization/dataScope';
import { withoutNulls } from './withoutNulls';

/** The rules of these actions of a path. A text that can't be read closes them all: it must not lift a restriction. */
export function readPathRule(text: string | undefined, keys: readonly string[]): PathRule {
  if (!text) return {};
  try {
    const rule = withoutNulls(JSON.parse(text));
    if (typeof rule === 'object' && rule) return rule as PathRule;
  } catch {
    // Treated like a text that holds something else.
  }
  return Object.fromEntries(keys.map((key) => [key, { close: true }]));
}
