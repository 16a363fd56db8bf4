/*
 * Offers tabs for filtering by points and the matching test; the caller keeps the chosen filter
 * and applies the test to its items.
 */
import { CardTabs } from '@/components/ui/tab/CardTabs';

/** Everything that earns points, or only what has earned some, or none. */
export type ScoreFilter = 'all' | 'done' | 'none';

const tabs: { key: ScoreFilter; label: string }[] = [
  { key: 'all', label: '全部' },
  { key: 'done', label: '已完善字段' },
  { key: 'none', label: '未完善字段' },
];

interface ScoreFilterTabsProps {
  activeKey: ScoreFilter;
  changeActive(key: ScoreFilter): void;
}

export const ScoreFilterTabs = ({ activeKey, changeActive }: ScoreFilterTabsProps) => (
  <CardTabs fullLength tabs={tabs} activeKey={activeKey} onChange={changeActive} />
);

/**
 * 0 points fit 'none' and fail 'done'; 5 points do the opposite.
 */
export const fitsScoreFilter = (points: number, filter: ScoreFilter) =>
  filter === 'all' || Boolean(points) === (filter === 'done');
