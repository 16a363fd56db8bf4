import { InfoList, type InfoRow } from '@/components/list/InfoList';

/** Facts without room around them, which the section brings. */
export const FactList = ({ facts }: { facts: readonly InfoRow[] }) => (
  <InfoList infos={facts} paddingTop={0} paddingH={0} />
);

/** A fact with a line of its own, or more if it is long. */
export const whole = (label: string, value: InfoRow['value'], missing?: string): InfoRow => ({
  key: label,
  label,
  value,
  missing,
});

/** A fact that takes half a line. */
export const half = (...fact: Parameters<typeof whole>): InfoRow => ({ ...whole(...fact), width: '50%' });
