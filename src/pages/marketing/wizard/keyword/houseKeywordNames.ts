import type { PromoHouse } from '../marketingForm';

const cleaned = (name: string) => name.replace(/[^A-Za-z\d\u4e00-\u9fa5]/g, '');

/** The first keywords for a house: its names, and each of them without blanks and signs. */
export function houseKeywordNames({ name = '', alias }: Pick<PromoHouse, 'name' | 'alias'>): string[] {
  const found = [name, cleaned(name)];
  for (const other of alias?.split('|') ?? []) if (!found.includes(cleaned(other))) found.push(other, cleaned(other));
  return [...new Set(found)].filter(Boolean);
}
