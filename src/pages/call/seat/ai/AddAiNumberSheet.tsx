/*
 * Describes a three-field form as data and leaves drawing it to FormSheet, then sends the entered
 * values unchanged with 'addLine'. The cast on saving relies on the fields all being marked
 * required.
 */
import { platformCompanyId } from '@/api/appConfig';
import type { NewAiNumber } from '@/api/record/call/aiNumber';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { phoneRow } from '@/components/form/text/phoneRow';

/**
 * Spread after phoneRow below, so these two settings win over any that it brings.
 */
const look = { required: true, bordered: true } as const;

const forms: FormFieldSchema<NewAiNumber>[] = [
  { ...phoneRow, ...look, key: 'linePhone', label: 'AI小号' },
  { ...look, type: 'cardTextInput', key: 'ydLineNo', label: '线路', keyboardType: 'numeric' },
  { ...look, type: 'cardTextInput', key: 'cityCode', label: '城市' },
];

/**
 * The setter is typed to take false alone: the sheet can close itself, but opening it is up to the
 * parent.
 */
interface AddSheetProps {
  visible: boolean;
  setVisible(visible: false): void;
}

/** The platform gets a further number from which robots call. */
export const AddAiNumberSheet = ({ visible, setVisible }: AddSheetProps) => (
  <FormSheet<NewAiNumber>
    title="新增AI手机号"
    about={platformCompanyId}
    okText="确定创建"
    forms={forms}
    visible={visible}
    onClose={setVisible}
    save={(values, write) => write({ fetchName: 'addLine', params: values as NewAiNumber })}
  />
);
