import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import type { RemindedEmployee, ReminderRecord } from '@/api/record/follow/reminder';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { employeesOf } from '../reminderTexts';
import { RemindCompetitorField } from './RemindCompetitorField';
import { RemindEmployeesField } from './RemindEmployeesField';
import { RemindOptionsField } from './RemindOptionsField';
import { RemindRelatedCustomer } from './RemindRelatedCustomer';
import { RemindRemarkField } from './RemindRemarkField';
import { RemindTimeField } from './RemindTimeField';

interface Changes extends ReminderRecord {
  employees?: RemindedEmployee[];
}

const newReminder = (relatedNo?: string): ReminderRecord => ({
  remindType: 1,
  remindTime: dayjs().add(1, 'hour').format('YYYY-MM-DD HH:mm:ss'),
  forceRemind: 1,
  callLimit: 0,
  preStartRemind: '0',
  relatedNo,
});

/** Makes a reminder, or changes one. */
export function AddRemind({ route, navigation }: ScreenProps<'AddRemind'>) {
  const { relatedNo, remindNo } = route.params ?? {};
  const user = useAppInfo(({ userInfo }) => userInfo);
  const record = useRecord({
    fetchName: remindNo ? 'remindDetail' : undefined,
    params: { remindNo: remindNo ?? '' },
  });
  const [start] = useState(() => newReminder(relatedNo));
  const { unsaved, keep, save, saving, leave } = useSave<Changes>(route);
  // Over the record, whenever that arrives.
  const [changes, setChanges] = useState<Changes>(unsaved ?? {});
  useEffect(() => keep(changes));

  const { employees = remindNo ? employeesOf(record.data?.remindEmployeeId, record.names) : [user], ...changed } =
    changes;
  const form: ReminderRecord = { ...(remindNo ? record.data : start), ...changed };
  const change = (more: Changes) => setChanges((kept) => ({ ...kept, ...more }));

  const saveReminder = () => {
    const faults = [...(form.relatedNo ? [] : ['请选择关联客户']), ...(employees.length ? [] : ['请选择提醒人员'])];
    if (faults.length) return Toast.show(faults.join('、'));
    const remindEmployeeId = employees.map(({ employeeId }) => employeeId).join('|');
    save(changes, {
      fetchName: remindNo ? 'editRemind' : 'addRemind',
      params: { ...form, remindEmployeeId, ...(remindNo && { remindNo }) },
      success() {
        emitRefresh('remind');
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });
  };

  return (
    <EditorPage
      title={`${remindNo ? '编辑' : '创建'}协同提醒`}
      goBack={navigation.goBack}
      save={saveReminder}
      saving={saving}
      record={record}
    >
      <RemindRelatedCustomer relatedNo={form.relatedNo} onChange={(chosenNo) => change({ relatedNo: chosenNo })} />
      <RemindTimeField time={form.remindTime} onChange={(remindTime) => change({ remindTime })} />
      <RemindOptionsField form={form} change={change} />
      <RemindEmployeesField employees={employees} onChange={(chosen) => change({ employees: chosen })} />
      <RemindCompetitorField houseNo={form.recommendNo} onChange={(recommendNo) => change({ recommendNo })} />
      <RemindRemarkField remark={form.remark} onChange={(remark) => change({ remark })} />
    </EditorPage>
  );
}
