import dayjs from 'dayjs';
import type { NewHouseDetail, TimeLineEntry } from '@/api/record/newHouse/newHouseDetail';
import { readList } from '@/api/value/readJson';

/** What happens on the way to a project's sale, the earliest first; entries of one time keep their order. */
export const timeLineOf = ({ openTimeLine }: Pick<NewHouseDetail, 'openTimeLine'>) =>
  [...readList<TimeLineEntry>(openTimeLine)].sort((a, b) => timeOf(a) - timeOf(b));

const timeOf = ({ lineTime }: TimeLineEntry) => dayjs(lineTime || null).valueOf() || 0;
