/*
 * Describes the form for one new virtual number and saves what was filled in. FormSheet collects
 * the values under the keys of the schema, and save reshapes them into the parameters of the
 * request.
 */
import { platformCompanyId } from '@/api/appConfig';
import type { NewVirtualNumbers } from '@/api/record/call/virtualNumber';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import { phoneRow } from '@/components/form/text/phoneRow';
import { belongOptions, displayOptions, providerOptions } from './numberOptions';

/**
 * The request takes a list of numbers, but the form has a field for a single one.
 */
type NewNumber = Omit<NewVirtualNumbers, 'phoneNoList'> & { phoneNo: string };

const look = { required: true, bordered: true } as const;

/**
 * In the first row the order of the spreads matters: look and the key, label after it override
 * what phoneRow sets.
 */
const forms: FormFieldSchema<NewNumber>[] = [
  { ...phoneRow, ...look, key: 'phoneNo', label: '小号' },
  { ...look, type: 'cardSelect', key: 'displayType', label: '显示设置', options: displayOptions },
  { ...look, type: 'cardTextInput', key: 'belongAddress', label: '归属地' },
  { ...look, type: 'cardSelect', key: 'belongType', label: '归属', options: belongOptions },
  { ...look, type: 'cardSelect', key: 'platformType', label: '来源', options: providerOptions },
];

interface AddSheetProps {
  visible: boolean;
  setVisible(visible: false): void;
}

/** The platform gets a further virtual number. */
export const AddVirtualNumberSheet = ({ visible, setVisible }: AddSheetProps) => (
  <FormSheet<NewNumber>
    title="新增小号"
    about={platformCompanyId}
    okText="确定创建"
    forms={forms}
    visible={visible}
    onClose={setVisible}
    save={(values, write) => {
      // The single number is wrapped in a list and the other fields go along unchanged. The cast
      // relies on each field being marked as required.
      const { phoneNo, ...facts } = values as NewNumber;
      write({ fetchName: 'addPhones', params: { ...facts, phoneNoList: [phoneNo] } });
    }}
  />
);
