import { type ReactNode, useState } from 'react';
import type { CommunityDetail, CommunityNo, ContributionRecord } from '@/api/record/community/communityDetail';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { half, whole } from '@/components/list/infoRows';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';

/** What each card of `CommunityBasicInfo` gets. */
export interface CommunityFacts extends CommunityNo {
  detailInfo: CommunityDetail;
  /** The values that the user may change; missing where all may be changed. */
  limitedData?: ContributionRecord;
  /** The facts are being loaded again: editing waits, or editors would start from old ones. */
  isStale: boolean;
}

export const fact = (label: string, value?: InfoRow['value']) => whole(label, value, { numberOfLines: 3 });
export const halfFact = (label: string, value?: InfoRow['value']) => half(label, value, { numberOfLines: 3 });

/** What a card hands to the sheet that edits it. */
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
  /** Shown below the facts. */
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
