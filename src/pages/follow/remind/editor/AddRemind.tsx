/*
 * Makes a new reminder or edits a stored one in the same form, depending on whether the route
 * carries a `remindNo`. For an edit, `useRecord` loads the reminder and `formOf` turns it into
 * form values; a new one starts from `newReminder`. `useFormEditor` holds the values and calls
 * `save`, where `sentReminder` turns them back into a record. The fields are described as data by
 * `remindRows`.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import type { FieldProps } from '@/components/form/FieldProps';
import { Form } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useTimed } from '@/components/ui/time/useTimed';
import { readFirst } from '@/store/readFirst';
import { useAppInfo } from '@/store/useAppInfo';
import { useConfirm } from '@/store/useConfirm';
import { preStartRemindOptions } from '../reminderTexts';
import { RemindCompetitorField } from './RemindCompetitorField';
import { RemindEmployeesField } from './RemindEmployeesField';
import { RemindRelatedCustomer } from './RemindRelatedCustomer';
import { formOf, inAnHour, newReminder, type RemindForm, sentReminder } from './reminderForm';

/** How many days ahead a reminder can be set. */
const daysAhead = 7;

/** Makes a reminder, or changes one. */
export function AddRemind({ route, navigation }: ScreenProps<'AddRemind'>) {
  // The params may be absent altogether, as when the list opens this page for a new reminder.
  const { relatedNo, remindNo } = route.params ?? {};
  const user = useAppInfo(({ userInfo }) => userInfo);
  // A hook has to run on every render, so for a new reminder it is called without a fetch name
  // instead of being skipped.
  const record = useRecord({
    fetchName: remindNo ? 'remindDetail' : undefined,
    params: { remindNo: remindNo ?? '' },
  });
  // Undefined until the record has arrived, and so is `opened` during an edit.
  const stored = record.data ? formOf(record.data, record.names) : undefined;
  // Worked out once, so the limit does not move while the page is open: opened on 2025-03-07 at
  // 10:00:00, it stays 2025-03-14 10:00:00.
  const [latest] = useState(() => dayjs().add(daysAhead, 'day').format('YYYY-MM-DD HH:mm:ss'));
  // Goes in as a preset for a new reminder only; an edit keeps the stored time.
  const remindTime = useTimed(inAnHour);
  const { page, form } = useFormEditor<RemindForm>({
    route,
    navigation,
    about: [remindNo, relatedNo],
    record,
    opened: remindNo ? stored : newReminder(user),
    given: relatedNo ? { relatedNo } : undefined,
    save(values, write, onto) {
      if (!remindNo) return write({ fetchName: 'addRemind', params: sentReminder(values) });
      // The values passed in are not sent for an edit. The reminder is read again, `onto` is
      // applied to that newer state with employees identified by `employeeId`, and the result is
      // sent. If this yields EP1, EP2 and EP3, `sentReminder` keeps the first two and sends
      // 'EP1|EP2'.
      write({
        fetchName: 'editRemind',
        params: { remindNo },
        // Saving overwrites the whole reminder.
        readFirst: readFirst('remindDetail', { remindNo }, (now, names) =>
          sentReminder(onto(formOf(now ?? {}, names), { employees: 'employeeId' })),
        ),
      });
    },
  });

  return (
    <EditorPage title={`${remindNo ? '编辑' : '创建'}协同提醒`} {...page}>
      {form && <Form {...form} forms={remindRows(latest)} presets={remindNo ? undefined : { remindTime }} />}
    </EditorPage>
  );
}

/** The switch by which only a phone call completes the reminder. It asks before it is switched on. */
function CallLimitField({ changeValue, ...props }: FieldProps<boolean>) {
  const confirm = useConfirm();
  const change = async (on: boolean) => {
    const title = '确认要开启通话记录吗？';
    const question = { title, message: props.tips ?? '', okText: '确认开启', cancelText: '暂不开启' };
    // Switching off needs no answer. If the question is declined, `changeValue` is not called and
    // the switch keeps its value.
    if (!on || (await confirm(question))) changeValue(on);
  };
  return <CardSwitch {...props} changeValue={change} />;
}

/**
 * A function, since the latest date is known only once the page is open. A `type` is either the
 * name of a general field or a component that takes `FieldProps`, and each `key` names the form
 * value that the field edits.
 */
const remindRows = (latest: string): FormFieldSchema<RemindForm>[] => [
  { type: RemindRelatedCustomer, key: 'relatedNo', label: '关联客户', required: true },
  {
    type: 'cardSingleDate',
    key: 'remindTime',
    label: '提醒时间',
    required: true,
    mode: 'datetime',
    timeStr: 'YYYY-MM-DD HH:mm',
    maxDate: latest,
  },
  {
    type: 'cardGroup',
    key: 'options',
    items: [
      { type: 'cardSwitch', key: 'forceRemind', label: '强制提醒', tips: '到达提醒时间后10min提醒一次' },
      {
        type: CallLimitField,
        key: 'callLimit',
        label: '通话记录',
        tips: '开启后，只有通话之后才能关闭提醒，必须在当天有沟通电话记录或者要求录音，否则不允许转客户',
      },
      {
        type: 'cardSelect',
        key: 'preStartRemind',
        label: '开始提醒时间',
        required: true,
        multiple: true,
        options: preStartRemindOptions,
      },
    ],
  },
  { type: RemindEmployeesField, key: 'employees', label: '提醒人员', required: true },
  { type: RemindCompetitorField, key: 'recommendNo', label: '协同推荐竞品' },
  { type: 'cardTextArea', key: 'remark', label: '备注', placeholder: '请输入备注内容', multiline: true },
];
