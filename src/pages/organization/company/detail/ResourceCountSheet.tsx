/*
 * Asks for a number of leads and a remark, and sends them for one company as an addition or a
 * removal. The fields in forms fill a CountChange, which save passes on through the write that
 * FormSheet hands it; opening and closing are left to the caller's props.
 */
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';

interface CountChange {
  /** 3 adds leads, 4 takes some away. */
  type: 3 | 4;
  /**
   * Sent as the text that was typed. The direction lies in type, so taking 5 away is type 4 with
   * "5".
   */
  resourceNum: string;
  remark: string;
}

const forms: FormFieldSchema<CountChange>[] = [
  {
    type: 'cardRadio',
    key: 'type',
    label: '操作类型',
    required: true,
    options: [
      { key: 3, label: '增加资源' },
      { key: 4, label: '减少资源' },
    ],
  },
  {
    type: 'cardTextInput',
    key: 'resourceNum',
    label: '资源数量',
    required: true,
    isInt: true,
    keyboardType: 'number-pad',
  },
  { type: 'cardTextArea', key: 'remark', label: '备注', required: true, multiline: true },
];

interface ResourceCountSheetProps {
  visible: boolean;
  companyId: string;
  onClose(visible: false): void;
}

/** The platform's staff give a company leads, or take some back. */
export const ResourceCountSheet = ({ companyId, ...sheet }: ResourceCountSheetProps) => (
  <FormSheet<CountChange>
    {...sheet}
    title="资源数量修改"
    about={companyId}
    forms={forms}
    opened={{ type: 3 }}
    save={({ type = 3, resourceNum = '', remark = '' }, write) =>
      write({ fetchName: 'addOrSubResourceNum', params: { companyId, type, resourceNum, remark } })
    }
  />
);
