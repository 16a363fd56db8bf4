/*
 * Shows the user's own attendance figures as tiles and opens the detail screen for the same period
 * on a tap. The table of tiles ties each figure to its label and, for some, to a tab.
 */
import { useNavigation } from '@react-navigation/native';
import type { AttendancePeriod } from '@/api/record/attendance/attendance';
import { exceptionTypes, type PersonalStatistics } from '@/api/record/attendance/attendanceFigures';
import type { Navigation } from '@/components/ui/screen/route';
import { type FigureTile, FigureTiles } from './FigureTiles';

/**
 * The component takes period out for navigation and passes the rest, figures and loadedAt,
 * straight to FigureTiles.
 */
interface PersonStatTilesProps {
  figures?: PersonalStatistics;
  loadedAt?: Date;
  period: AttendancePeriod;
}

/** The signed-in user's figures of a period. */
export function PersonStatTiles({ period, ...figures }: PersonStatTilesProps) {
  const navigation = useNavigation<Navigation>();
  return (
    <FigureTiles
      {...figures}
      tiles={tiles}
      onOpen={(initTab) => navigation.push('AttendanceDetail', { ...period, initTab })}
    />
  );
}

const { late, early, missing, absent } = exceptionTypes;

/**
 * Labels must differ, as FigureTiles uses them as keys. A tile without a tab hands over undefined,
 * and the detail screen then opens its default one.
 */
const tiles: FigureTile<keyof PersonalStatistics>[] = [
  { label: '平均工时(h)', key: 'averageWorkingHours' },
  { label: '实出勤(天)/应出勤(天)', key: 'actualAttendance', second: 'requiredAttendance' },
  { label: '迟到(次)/时长', key: 'beLate', second: 'lengthLateness', unit: '分钟', tab: late },
  { label: '早退(次)/时长', key: 'leaveEarly', second: 'lengthEarlyDeparture', unit: '分钟', tab: early },
  { label: '缺卡(次)', key: 'missingCard', tab: missing },
  { label: '旷工(次)', key: 'absenteeism', tab: absent },
  { label: '外勤(次)/时长', key: '7', second: '7t' },
  { label: '补卡(次)', key: '8' },
  { label: '请假(次)/时长', key: '9', second: '9t' },
  { label: '出差(次)', key: '10' },
];
