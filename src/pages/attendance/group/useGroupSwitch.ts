import { type AttendanceGroup, groupStatuses } from '@/api/record/attendance/attendanceGroup';
import { useWrite } from '@/store/useWrite';

/** Switches a group on or off, once the user has confirmed it. */
export function useGroupSwitch() {
  const { write } = useWrite();
  return ({ attendanceId, name }: AttendanceGroup, on: boolean) => {
    const verb = on ? '启用' : '关闭';
    write({
      ask: { title: `${verb}考勤组`, message: `是否要${verb}该考勤组【${name ?? ''}】？`, okText: verb },
      fetchName: 'kqDelete',
      params: { attendanceId, validStatus: on ? groupStatuses.on : groupStatuses.off },
    });
  };
}
