import { withoutNulls } from './withoutNulls';

/** The record in a JSON text that a field of a record carries; a missing or damaged one is empty. */
export function readJson<Content extends object>(text: unknown): Partial<Content> {
  try {
    const content: unknown = typeof text === 'string' && text ? withoutNulls(JSON.parse(text)) : text;
    return typeof content === 'object' && content ? (content as Partial<Content>) : {};
  } catch {
    return {};
  }
}

/** The same for a list, without the items that are null. */
export function readList<Item>(text: unknown): Item[] {
  const content: unknown = readJson(text);
  return Array.isArray(content) ? (content as (Item | null)[]).filter((item) => item !== null) : [];
}
