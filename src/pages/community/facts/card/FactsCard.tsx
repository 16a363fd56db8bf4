import { type ReactNode, useState } from 'react';
import type { CommunityDetail, CommunityNo, ContributionRecord } from '@/api/record/community/communityDetail';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';

/** What each card tells a part of. */
export interface CommunityFacts extends CommunityNo {
  detailInfo: CommunityDetail;
  /** Which of the values the user may change; without it all. */
  limitedData?: ContributionRecord;
  /** Newer facts are on their way: until then nothing is edited, as editors would start from old ones. */
  isStale: boolean;
}

type Value = string | number | null;

export const fact = (label: string, value?: Value): InfoRow => ({ key: label, label, value, numberOfLines: 3 });
/** Two of them share a line. */
export const half = (label: string, value?: Value): InfoRow => ({ ...fact(label, value), width: '50%' });

/** What an editor gets from the card that opens it. */
export interface CardSheet {
  visible: boolean;
  title: string;
  onClose(visible: false): void;
}

interface FactsCardProps {
  title: string;
  infos: readonly InfoRow[];
  isStale: boolean;
  editor(sheet: CardSheet): ReactNode;
  /** Below the rows. */
  children?: ReactNode;
}

/** One group of a community's facts, which is edited by itself. */
export function FactsCard({ title, infos, isStale, editor, children }: FactsCardProps) {
  const [visible, setVisible] = useState(false);
  return (
    <DetailCard title={title} right={<EditLink disabled={isStale} onPress={() => setVisible(true)} />}>
      <InfoList infos={infos} paddingTop={0} paddingH={0} />
      {children}
      {editor({ visible, title, onClose: setVisible })}
    </DetailCard>
  );
}
