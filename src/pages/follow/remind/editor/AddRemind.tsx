import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { RemindedEmployee, ReminderRecord } from '@/api/record/follow/reminder';
import { Toast } from '@/api/toast';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';
import { DatePicker } from '@/components/picker/date/DatePicker';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { employeesOf, withoutSeconds } from '../reminderTexts';
import { RemindCompetitorField } from './RemindCompetitorField';
import { RemindEmployeesField } from './RemindEmployeesField';
import { RemindOptionsField } from './RemindOptionsField';
import { RemindRelatedCustomer } from './RemindRelatedCustomer';

/** How far ahead a reminder may lie. */
const daysAhead = 7;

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

  const { employees: chosen, ...changed } = changes;
  const known = remindNo ? employeesOf(record.data?.remindEmployeeId, record.names) : [user];
  const employees = chosen ?? known;
  const form: ReminderRecord = { ...(remindNo ? record.data : start), ...changed };
  const change = (more: Changes) => setChanges((kept) => ({ ...kept, ...more }));

  const saveReminder = () => {
    const faults: string[] = [];
    if (!form.relatedNo) faults.push('请选择关联客户');
    if (!employees.length) faults.push('请选择提醒人员');
    if (faults.length) return Toast.show(faults.join('、'));
    const remindEmployeeId = employees.map(({ employeeId }) => employeeId).join('|');
    save(changes, {
      fetchName: remindNo ? 'editRemind' : 'addRemind',
      params: { ...form, remindEmployeeId, ...(remindNo && { remindNo }) },
      success() {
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
      <RemindEmployeesField employees={employees} onChange={(picked) => change({ employees: picked })} />
      <RemindCompetitorField houseNo={form.recommendNo} onChange={(recommendNo) => change({ recommendNo })} />
      <RemindRemarkField remark={form.remark} onChange={(remark) => change({ remark })} />
    </EditorPage>
  );
}

interface RemindTimeFieldProps {
  time?: string;
  onChange(time: string): void;
}

function RemindTimeField({ time, onChange }: RemindTimeFieldProps) {
  const [open, setOpen] = useState(false);
  const [latest, setLatest] = useState<string>();
  const show = () => {
    setLatest(dayjs().add(daysAhead, 'day').format('YYYY-MM-DD HH:mm:ss'));
    setOpen(true);
  };
  return (
    <>
      <ChoiceRow required label="提醒时间" text={withoutSeconds(time)} onPress={show} />
      <DatePicker
        visible={open}
        title="提醒时间"
        mode="datetime"
        initDate={time}
        maxDate={latest}
        changeData={(chosen) => {
          onChange(chosen);
          setOpen(false);
        }}
        onClose={setOpen}
      />
    </>
  );
}

interface RemindRemarkFieldProps {
  remark?: string;
  onChange(remark: string): void;
}

const RemindRemarkField = ({ remark, onChange }: RemindRemarkFieldProps) => (
  <FieldFrame label="备注">
    <FieldInput
      multiline
      accessibilityLabel="备注"
      placeholder="请输入备注内容"
      value={remark}
      onChangeText={onChange}
      style={styles.input}
    />
  </FieldFrame>
);

const styles = StyleSheet.create({
  input: { minHeight: 80, marginHorizontal: 12, marginBottom: 12, lineHeight: 20, textAlignVertical: 'top' },
});
