import type { NewHouseDetail, TimeLineEntry } from '@/api/record/newHouse/newHouseDetail';
import { readList } from '@/api/value/readJson';

/** What happens on the way to a project's sale, the earliest first; entries of one day keep their order. */
export const timeLineOf = ({ openTimeLine }: Pick<NewHouseDetail, 'openTimeLine'>) =>
  [...readList<TimeLineEntry>(openTimeLine)].sort((a, b) => dayOf(a) - dayOf(b));

const dayOf = ({ lineTime }: TimeLineEntry) => new Date(lineTime?.replace(' ', 'T') ?? '').getTime() || 0;
