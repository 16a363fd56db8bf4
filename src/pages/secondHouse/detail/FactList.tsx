import { InfoList, type InfoRow } from '@/components/list/InfoList';

/** Facts without room around them, which the section brings. */
export const FactList = ({ facts }: { facts: readonly InfoRow[] }) => (
  <InfoList infos={facts} paddingTop={0} paddingH={0} />
);
