/*
 * Edits an existing activity in a sheet. valuesOf turns the record into the texts that the form
 * fields hold, both when the sheet opens and again at saving, when the list is read afresh and the
 * edits are laid over what it holds now. The result is turned back from the form's shape before it
 * is sent.
 */
import dayjs from 'dayjs';
import { activityTypes, type NewHouseActivity } from '@/api/record/newHouse/activity';
import { dayOf } from '@/api/value/format';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { readFirst } from '@/store/readFirst';
import { wholeOf } from './activityTexts';

interface ActivityValues {
  /**
   * The upload field keeps its pictures by item key, so the one picture sits under `activityImage`
   * here, and not directly among the values.
   */
  img: Record<string, string>;
  activityName: string;
  activityType: string;
  activityAmount: string;
  activityTotalQuota: string;
  activeStartTime: string;
  activeEndTime: string;
}

interface ActivityEditorProps {
  newHouseNo: string;
  activity: NewHouseActivity;
  visible: boolean;
  onClose(visible: false): void;
}

export const ActivityEditor = ({ newHouseNo, activity, visible, onClose }: ActivityEditorProps) => (
  <FormSheet<ActivityValues>
    visible={visible}
    title="编辑活动与促销"
    about={activity.activityNo}
    forms={activityForms}
    opened={valuesOf(activity)}
    onClose={onClose}
    save={(_, write, onto) => {
      // These identify the activity and come from the record the sheet was opened with, not from
      // the form. `id` is sent only when the record has one.
      const { activityNo, childId, id } = activity;
      write({
        fetchName: 'editActivity',
        params: { newHouseNo, activityNo, childId, ...(id && { id }) },
        // An activity is sent whole, and a colleague may have changed other fields of it.
        readFirst: readFirst('activityList', { newHouseNo }, (activities) => {
          // If the activity is not in the fresh list, the copy the sheet was opened with serves as
          // the base.
          const now = activities.find((one) => one.activityNo === activityNo) ?? activity;
          // `img` exists only in the form, so it is taken out and its picture is sent as the plain
          // field activityImage.
          const { img, ...facts } = onto(valuesOf(now));
          return { ...facts, activityImage: img.activityImage };
        }),
      });
    }}
  />
);

/**
 * Missing values become empty texts, and an amount or quota of 0 also opens as an empty field. It
 * must give the same shape for the opened and the fresh record, since the edits are made on the
 * one and applied to the other.
 */
const valuesOf = (activity: NewHouseActivity): ActivityValues => ({
  img: activity.activityImage ? { activityImage: activity.activityImage } : {},
  activityName: activity.activityName ?? '',
  activityType: activity.activityType ?? '',
  activityAmount: wholeOf(activity.activityAmount),
  activityTotalQuota: wholeOf(activity.activityTotalQuota),
  activeStartTime: dayOf(activity.activeStartTime) ?? '',
  activeEndTime: dayOf(activity.activeEndTime) ?? '',
});

/** An activity may last into the next years, which dates by default don't allow. */
const activeDay = { type: 'cardSingleDate', maxYear: dayjs().year() + 5 } as const;

/**
 * The keys of the value fields have to match ActivityValues, as that is how a field finds its
 * value. The type options use the name as their id, so the chosen name itself is stored in
 * activityType.
 */
const activityForms: FormFieldSchema<ActivityValues>[] = [
  {
    type: 'cardUpLoad',
    key: 'img',
    label: '上传图片',
    tips: '上传尺寸：686*284',
    required: true,
    bordered: true,
    items: [{ key: 'activityImage', tips: '请上传活动图片', crop: { width: 686, height: 284 } }],
  },
  { type: 'cardTextArea', key: 'activityName', label: '活动名称', multiline: true, required: true, bordered: true },
  {
    type: 'cardGroup',
    key: 'a',
    bordered: true,
    items: [
      {
        type: 'cardSelect',
        key: 'activityType',
        label: '类别',
        options: activityTypes.map((name) => ({ id: name, name })),
      },
      { type: 'cardTextInput', key: 'activityAmount', label: '金额(元)', isInt: true, keyboardType: 'numeric' },
      { type: 'cardTextInput', key: 'activityTotalQuota', label: '总名额', isInt: true, keyboardType: 'numeric' },
      { ...activeDay, key: 'activeStartTime', label: '开始时间' },
      { ...activeDay, key: 'activeEndTime', label: '结束时间' },
    ],
  },
];
