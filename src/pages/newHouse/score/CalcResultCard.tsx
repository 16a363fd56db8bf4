/*
 * Shows the figures that `compositeScores` works out for the given houses as a grid of labelled
 * numbers.
 */
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { Figure } from '@/components/record/detail/Figure';
import { Grid } from '@/components/ui/Grid';
import { compositeScores } from './compositeScores';

/**
 * Each key has to be a field that `compositeScores` returns, and the order here is the order of
 * the figures in the grid.
 */
const labels = {
  count: '新房数',
  newhouseTotal: '新房分值总和',
  communityTotal: '小区分值总和',
  newhouseAvg: '新房平均分',
  communityAvg: '小区平均分',
};

/** What the scores of the chosen projects come to. */
export function CalcResultCard({ houses }: { houses: readonly NewHouseRecord[] }) {
  const scores = compositeScores(houses);
  return (
    <DetailCard title="计算结果">
      <Grid
        items={(Object.keys(labels) as (keyof typeof labels)[]).map((key) => (
          <Figure key={key} value={String(scores[key])} label={labels[key]} />
        ))}
      />
    </DetailCard>
  );
}
