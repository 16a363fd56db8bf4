import { EmptyLine } from '@/components/list/EmptyLine';
import { DetailCard } from '@/components/record/detail/DetailCard';

/** A place for the number of viewings, which nothing counts yet. */
export const ViewingStatsSection = () => (
  <DetailCard title="带看统计/带看来源意向楼盘">
    <EmptyLine room={40} text="折线图展示" />
  </DetailCard>
);
