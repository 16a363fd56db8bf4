import { InfoList, type InfoRow } from '@/components/list/InfoList';

/** Facts without padding, since the section has its own. */
export const FactList = ({ facts }: { facts: readonly InfoRow[] }) => (
  <InfoList infos={facts} paddingTop={0} paddingH={0} />
);
