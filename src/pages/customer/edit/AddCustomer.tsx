import { useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { openAdded } from '@/components/record/openAdded';
import { type BelongerInfo, BelongerSlotCard } from '@/components/record/organization/BelongerSlotCard';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useAppInfo } from '@/store/useAppInfo';
import { addCustomerForms, type NewCustomerValues, newCustomer, startValues } from './addCustomerForms';

interface Entered {
  values: NewCustomerValues;
  belonger: BelongerInfo;
}

/** Enters a new customer with the main contact and the employee in charge. */
export function AddCustomer({ route, navigation, title }: ScreenProps<'AddCustomer'>) {
  const isSolo = useAppInfo((info) => info.isSolo);
  const user = useAppInfo((info) => info.userInfo) as BelongerInfo;
  const { unsaved, keep, save, saving, leave } = useSave<Entered>(route);
  const [entered, setEntered] = useState(unsaved ?? { values: startValues, belonger: user });
  const form = useRef<FormHandle<NewCustomerValues>>(null);

  const change = (more: Partial<Entered>) => {
    const changed = { ...entered, ...more };
    setEntered(changed);
    keep(changed);
  };
  const add = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    const { belonger } = entered;
    save(
      { values, belonger },
      {
        fetchName: 'addCustomer',
        params: newCustomer(values, belonger.employeeId),
        success(id) {
          Toast.show('新增成功');
          leave(() => openAdded(navigation, 'CustomerDetail', id));
        },
      },
    );
  };

  return (
    <EditorPage title={title} goBack={navigation.goBack} save={add} saving={saving}>
      <Form
        ref={form}
        forms={addCustomerForms}
        defaultValue={unsaved?.values ?? startValues}
        changeValue={(_key, _value, values) => change({ values })}
      />
      {!isSolo && <FirstBelongerCard belonger={entered.belonger} choose={(belonger) => change({ belonger })} />}
    </EditorPage>
  );
}

interface FirstBelongerCardProps {
  belonger: BelongerInfo;
  choose(employee: BelongerInfo): void;
}

/** The employee in charge of the new customer. */
function FirstBelongerCard({ belonger, choose }: FirstBelongerCardProps) {
  const [picking, setPicking] = useState(false);
  const close = () => setPicking(false);
  const title = '第一归属人';
  return (
    <>
      <BelongerSlotCard title={title} info={belonger} actionText="更换" handleSelected={() => setPicking(true)} />
      <EmployeePickerModal
        visible={picking}
        title={title}
        onClose={close}
        onConfirm={(employee) => {
          close();
          choose(employee);
        }}
      />
    </>
  );
}
