import { type Ref, useImperativeHandle, useState } from 'react';
import { loadKvOptions, useKvOptions } from '@/components/filter/kvOptions';
import { OptionPicker } from '@/components/picker/OptionPicker';
import { useHeadEdit } from '../useHeadEdit';

export interface KvFieldPickerHandle {
  /** Opens the options with this one chosen. */
  edit(value?: string): void;
}

interface KvFieldPickerProps {
  ref: Ref<KvFieldPickerHandle>;
  title: string;
  myCustomerNo: string;
  /** The field to change, and the dictionary with its values. */
  field: 'intentionKv' | 'statusId' | 'levelId';
  kvKey: string;
}

/** Changes a field of a customer that holds an entry of a dictionary. */
export function KvFieldPicker({ ref, title, myCustomerNo, field, kvKey }: KvFieldPickerProps) {
  const options = useKvOptions(kvKey);
  const { edit } = useHeadEdit(myCustomerNo);
  const [visible, setVisible] = useState(false);
  const [value, setValue] = useState<string>();
  useImperativeHandle(ref, () => ({
    edit(current) {
      if (!options?.length) loadKvOptions(kvKey);
      setValue(current);
      setVisible(true);
    },
  }));

  const close = () => setVisible(false);
  const choose = (chosen?: string) => {
    close();
    if (chosen) edit({ [field]: chosen }, { after: 1000 });
  };
  return (
    <OptionPicker
      required
      title={title}
      visible={visible}
      options={options}
      value={value}
      onClose={close}
      onChange={choose}
    />
  );
}
