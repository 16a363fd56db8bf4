import { type AttendanceGroup, groupStatuses } from '@/api/record/attendance/attendanceGroup';
import { Toast } from '@/api/toast';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';

/** Switches a group on or off, once the user has confirmed it. */
export function useGroupSwitch() {
  const confirm = useConfirm();
  const { write } = useWrite();
  return async ({ attendanceId, name }: AttendanceGroup, on: boolean) => {
    const verb = on ? '启用' : '关闭';
    const question = { title: `${verb}考勤组`, message: `是否要${verb}该考勤组【${name ?? ''}】？`, okText: verb };
    if (!(await confirm(question))) return;
    write({
      fetchName: 'kqDelete',
      params: { attendanceId, validStatus: on ? groupStatuses.on : groupStatuses.off },
      success: () => Toast.show('操作成功'),
    });
  };
}
