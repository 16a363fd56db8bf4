import type { EcSourceRecord } from '@/api/record/newHouse/ecSource';

/** A company's registered capital as it is edited, in units of ten thousand yuan: "5000"; empty where it has none. */
export function capitalOf({ registerCapital }: Pick<EcSourceRecord, 'registerCapital'>): string {
  const capital = registerCapital?.replace('万人民币', '') ?? '';
  return ['-', '—'].includes(capital) ? '' : capital;
}

/** "5000万" */
export function capitalText(company: Pick<EcSourceRecord, 'registerCapital'>): string {
  const capital = capitalOf(company);
  return capital ? `${capital}万` : '—';
}
