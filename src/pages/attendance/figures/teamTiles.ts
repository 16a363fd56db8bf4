/*
 * Defines which figures of a team are shown as tiles and in which order, once for a single day and
 * once for a longer range. A tile names the field it reads by key, and a further one by second
 * where its label promises two values. TeamAttendanceView picks one of the two lists by comparing
 * the ends of the period.
 */
import { exceptionTypes, type TeamAttendStatistics } from '@/api/record/attendance/attendanceFigures';
import type { FigureTile } from './FigureTiles';

/**
 * Ties the tiles to the fields of TeamAttendStatistics, so the compiler checks the names against
 * that type.
 */
type Tile = FigureTile<keyof TeamAttendStatistics>;

/**
 * The tiles with a tab use one of these four types.
 */
const { late, early, missing, absent } = exceptionTypes;

/** A team's figures of a single day: numbers of employees. */
export const dayTiles: Tile[] = [
  { label: '打卡人数/应打卡人数(h)', key: 'checkInNumber', second: 'shouldCheckInNumber' },
  { label: '迟到(人)', key: 'numberLateArrivals', tab: late },
  { label: '缺卡(人)', key: 'numberMissingCard', tab: missing },
  { label: '早退(人)', key: 'numberLeaveEarly', tab: early },
  { label: '旷工(人)', key: 'numberAbsenteeism', tab: absent },
  { label: '请假(人)', key: '6' },
  { label: '补卡(人)', key: '7' },
  { label: '外勤(人)/外勤(次)', key: '9', second: '1' },
];

/** A team's figures of several days: numbers of employees, and of times. */
export const rangeTiles: Tile[] = [
  { label: '平均工时(h/人)', key: 'averageWorkingHours' },
  { label: '请假(人)/请假(次)', key: '2', second: '1' },
  { label: '迟到(人)/迟到(次)', key: 'numberLateArrivals', second: 'countLateArrivals', tab: late },
  { label: '早退(人)/早退(次)', key: 'numberLeaveEarly', second: 'countLeaveEarly', tab: early },
  { label: '缺卡(人)/缺卡(次)', key: 'numberMissingCard', second: 'countMissingCard', tab: missing },
  { label: '旷工(人)/旷工(次)', key: 'numberAbsenteeism', second: 'countAbsenteeism', tab: absent },
  { label: '补卡(人)/补卡(次)', key: '7', second: '1' },
  { label: '外勤(人)/外勤(次)', key: '9', second: '1' },
  { label: '出差(人)', key: '10' },
];
