import { InfoList, type InfoRow } from '@/components/list/InfoList';

/** The facts of a section, which has room of its own around them. */
export const FactList = ({ facts }: { facts: readonly InfoRow[] }) => (
  <InfoList infos={facts} paddingTop={0} paddingH={0} />
);

/** A line of its own; what is long takes as many as it needs. */
export const whole = (label: string, value: InfoRow['value'], missing?: string): InfoRow => ({
  key: label,
  label,
  value,
  missing,
});

/** Two to a line. */
export const half = (...fact: Parameters<typeof whole>): InfoRow => ({ ...whole(...fact), width: '50%' });
