/*
 * Edits what a company's own staff get: free amounts with their periods, licence counts, the
 * opening period and the number shown on calls. The rows are plain data in `forms`, and
 * `useSettleStep` turns the company into their values and back. On the way in the stored JSON goes
 * through `enteredOpening`; on the way out `openingToSave` lays the entered values over it.
 * `SettleFrame` puts the step bar and the buttons around the form.
 */
import { View } from 'react-native';
import { readJson } from '@/api/value/readJson';
import { Form } from '@/components/form/Form';
import type { FieldRow, FormFieldSchema } from '@/components/form/schema';
import { FigureBoxes } from '@/components/record/detail/FigureBoxes';
import { type EnteredOpening, enteredOpening, openingToSave } from './businessOpening';
import { SettleFrame } from './SettleFrame';
import { type StepProps, useSettleStep } from './useSettleStep';

/**
 * `aiFreeTime` is text too, but is kept out because its row isn't built by `countRow`: it has
 * another keyboard and no `isNumber`.
 */
type CountKey = Exclude<
  {
    /**
     * Picks the keys that accept any string: `smallQuantity` passes, while `smallTime` takes a
     * range or '' and fails. Without `-?` the optional keys would bring `undefined` into the
     * union.
     */
    [Key in keyof EnteredOpening]-?: string extends EnteredOpening[Key] ? Key : never;
  }[keyof EnteredOpening],
  'aiFreeTime'
>;

/**
 * The value stays a string in the form. An optional count may be left empty, since `openingToSave`
 * writes 0 for it.
 */
const countRow = (key: CountKey, label: string, required = false): FieldRow<EnteredOpening> => ({
  type: 'cardTextInput',
  key,
  label,
  required,
  isNumber: true,
  keyboardType: 'number-pad',
});

const forms: FormFieldSchema<EnteredOpening>[] = [
  {
    type: 'cardGroup',
    key: 'free',
    label: '免费数量设置',
    required: true,
    tips: '超过免费数量，需要收费',
    items: [
      countRow('smallQuantity', '小号免费数量'),
      { type: 'cardDate', key: 'smallTime', label: '小号免费时长', mode: 'range' },
      countRow('seatQuantity', '坐席免费数量'),
      { type: 'cardDate', key: 'seatTime', label: '坐席免费时长', mode: 'range' },
      countRow('accountQuantity', '员工账号免费数量'),
      { type: 'cardDate', key: 'accountTime', label: '员工账号免费时长', mode: 'range' },
    ],
  },
  { type: 'cardTextInput', key: 'aiFreeTime', label: 'AI免费通话时长(小时)', keyboardType: 'numeric' },
  {
    type: 'cardGroup',
    key: 'accounts',
    items: [
      countRow('authorizedQuantity', '电脑/手机授权数(个)', true),
      countRow('accountCount', '员工账号数(个)', true),
    ],
  },
  { type: 'cardDate', key: 'authorityTime', label: '开通时间', mode: 'range', required: true },
  {
    type: 'cardGroup',
    key: 'calls',
    label: '通讯中心开通数量配置',
    hiddenCard: true,
    items: [countRow('extQuantity', '分机号', true), countRow('didquantity', 'DID号', true)],
  },
  {
    type: 'cardGroup',
    key: 'display',
    label: '小号外显设置',
    required: true,
    items: [
      {
        type: 'cardRadio',
        key: 'callOut',
        label: '呼出',
        required: true,
        options: [
          { key: 1, label: '显示经纪人号码' },
          { key: 2, label: '小号' },
        ],
      },
      {
        type: 'cardRadio',
        key: 'callIn',
        label: '呼入',
        required: true,
        options: [
          { key: 1, label: '显示客户真实号码' },
          { key: 2, label: '小号' },
        ],
      },
    ],
  },
];

/** Placeholders for what the platform has left, which nothing counts yet. */
const slots = {
  calls: (
    <View style={{ paddingHorizontal: 12 }}>
      <FigureBoxes
        figures={[
          { label: '分机号剩余数', value: '0' },
          { label: 'DID号剩余数', value: '0' },
        ]}
      />
    </View>
  ),
};

/** The step for what the company gets for its own staff, and for how long. */
export function SettleBusinessStep(props: StepProps) {
  const { page, form } = useSettleStep<EnteredOpening>(props, {
    // With nothing stored the values are `{}`, so neither `callIn` nor `callOut` has a value yet.
    // A stored opening without display settings differs: `enteredOpening` gives both of them 1.
    read: ({ authorizedOpening }) => (authorizedOpening ? enteredOpening(readJson(authorizedOpening)) : {}),
    // For an existing company, the second argument is the company as read again just before the
    // save, so stored fields without a row come from there and not from when the form was opened.
    // 3 is also the index of the client step, where `SettleCompany` opens a company with this
    // node.
    send: (entered, { authorizedOpening }) => ({
      settleNode: 3,
      authorizedOpening: openingToSave(entered, readJson(authorizedOpening)),
    }),
  });
  return (
    <SettleFrame {...props} {...page}>
      {form && <Form {...form} forms={forms} slots={slots} />}
    </SettleFrame>
  );
}
