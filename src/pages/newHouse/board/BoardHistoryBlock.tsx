/*
 * Shows the given versions of a board as a timeline in a card, with a link to all of them. The
 * count beside the title is the total of the query, which may be greater than the number of rows
 * here. Loading and opening are left to the parent.
 */
import type { BrokerBoardRecord } from '@/api/record/newHouse/brokerBoard';
import type { PageOf } from '@/api/record/page';
import { TimelinePoint } from '@/components/list/timeline/TimelinePoint';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { BoardVersionItem } from './BoardVersionItem';

interface BoardHistoryBlockProps {
  /** The newest versions, with the number of all. */
  history?: PageOf<BrokerBoardRecord>;
  openAll(): void;
  view(id: string): void;
}

/** The last versions of a project's board. */
export function BoardHistoryBlock({ history, openAll, view }: BoardHistoryBlockProps) {
  const versions = history?.records ?? [];
  // Without versions, or before they are loaded, the whole card is left out, title and link
  // included.
  if (!versions.length) return null;
  return (
    <DetailCard
      title="历史版本"
      subTitle={history?.total ? String(history.total) : undefined}
      right={<MoreLink label="查看更多" onPress={openAll} />}
    >
      {versions.map((version, i) => (
        <TimelinePoint key={version.id} isFirst={i === 0} isLast={i === versions.length - 1}>
          <BoardVersionItem version={version} view={view} />
        </TimelinePoint>
      ))}
    </DetailCard>
  );
}
