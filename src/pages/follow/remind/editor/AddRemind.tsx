import dayjs from 'dayjs';
import { useState } from 'react';
import type { RemindedEmployee, ReminderRecord } from '../../../../api/record/customer/reminder';
import { Toast } from '../../../../api/toast';
import { useWrite } from '../../../../api/useWrite';
import { EditorPage } from '../../../../components/form/editor/EditorPage';
import { useRecord } from '../../../../components/record/useRecord';
import type { ScreenProps } from '../../../../components/ui/screen/route';
import { emitRefresh } from '../../../../store/emitRefresh';
import { useAppInfo } from '../../../../store/useAppInfo';
import { employeesOf } from '../reminderTexts';
import { RemindCompetitorField } from './RemindCompetitorField';
import { RemindEmployeesField } from './RemindEmployeesField';
import { RemindOptionsField } from './RemindOptionsField';
import { RemindRelatedCustomer } from './RemindRelatedCustomer';
import { RemindRemarkField } from './RemindRemarkField';
import { RemindTimeField } from './RemindTimeField';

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
  // Over the record, whenever that arrives.
  const [changes, setChanges] = useState<ReminderRecord>({});
  const [chosen, setEmployees] = useState<RemindedEmployee[]>();
  const [saved, setSaved] = useState(false);
  const { write, writing } = useWrite();

  const form = { ...(remindNo ? record.data : start), ...changes };
  const employees = chosen ?? (remindNo ? employeesOf(form.remindEmployeeId, record.names) : [user]);
  const change = (changed: ReminderRecord) => setChanges((kept) => ({ ...kept, ...changed }));

  const save = () => {
    const faults = [...(form.relatedNo ? [] : ['请选择关联客户']), ...(employees.length ? [] : ['请选择提醒人员'])];
    if (faults.length) return Toast.show(faults.join('、'));
    const remindEmployeeId = employees.map(({ employeeId }) => employeeId).join('|');
    write({
      fetchName: remindNo ? 'editRemind' : 'addRemind',
      params: { ...form, remindEmployeeId, ...(remindNo && { remindNo }) },
      success() {
        setSaved(true);
        emitRefresh('remind');
        Toast.show('操作成功');
        navigation.goBack();
      },
    });
  };

  return (
    <EditorPage
      title={`${remindNo ? '编辑' : '创建'}协同提醒`}
      goBack={navigation.goBack}
      save={save}
      saving={writing || saved}
      record={remindNo ? record : undefined}
    >
      <RemindRelatedCustomer relatedNo={form.relatedNo} onChange={(chosenNo) => change({ relatedNo: chosenNo })} />
      <RemindTimeField time={form.remindTime} onChange={(remindTime) => change({ remindTime })} />
      <RemindOptionsField form={form} change={change} />
      <RemindEmployeesField employees={employees} onChange={setEmployees} />
      <RemindCompetitorField houseNo={form.recommendNo} onChange={(recommendNo) => change({ recommendNo })} />
      <RemindRemarkField remark={form.remark} onChange={(remark) => change({ remark })} />
    </EditorPage>
  );
}
