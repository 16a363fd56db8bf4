/*
 * Shows a search engine as a one-character badge with its full name as the label.
 */
import type { Engine } from '@/api/record/setting/application';
import { Badge } from '@/components/ui/tag/Badge';

/**
 * The `Record` type makes a new engine fail to compile until it has a look here.
 */
const looks: Record<Engine, { sign: string; label: string; color: string }> = {
  baiduAccount: { sign: '百', label: '百度', color: '#2932E1' },
  sougouAccount: { sign: '搜', label: '搜狗', color: '#F2601E' },
  shenmaAccount: { sign: '神', label: '神马', color: '#0BA360' },
};

/** The badge of a search engine. */
export function EngineBadge({ engine }: { engine: Engine }) {
  const { sign, label, color } = looks[engine];
  return (
    <Badge label={label} color={color}>
      {sign}
    </Badge>
  );
}
