import { useRef, useState } from 'react';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import type { ScreenProps } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { addCustomerForms, type NewCustomerValues, newCustomer, startValues } from './addCustomerForms';
import type { BelongerInfo } from './BelongerCard';
import { FirstBelongerCard } from './FirstBelongerCard';

interface Entered {
  values: NewCustomerValues;
  belonger: BelongerInfo;
}

/** Enters a new customer with the main contact and the employee in charge. */
export function AddCustomer({ route, navigation, title }: ScreenProps<'AddCustomer'>) {
  const isSolo = useAppInfo((info) => info.isSolo);
  const user = useAppInfo((info) => info.userInfo) as BelongerInfo;
  const { unsaved, keep, save, saving, leave } = useSave<Entered>(route);
  const [belonger, setBelonger] = useState(unsaved?.belonger ?? user);
  const form = useRef<FormHandle<NewCustomerValues>>(null);

  const add = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    const entered = { values, belonger };
    save(entered, {
      fetchName: 'addCustomer',
      params: newCustomer(values, belonger.employeeId),
      success(id) {
        Toast.show('新增成功');
        emitRefresh('customer');
        leave(() => navigation.replace('CustomerDetail', { id }));
      },
    });
  };

  return (
    <EditorPage title={title} goBack={navigation.goBack} save={add} saving={saving}>
      <Form
        ref={form}
        forms={addCustomerForms}
        defaultValue={unsaved?.values ?? startValues}
        changeValue={(_key, _value, values) => keep({ values, belonger })}
      />
      {!isSolo && <FirstBelongerCard belongerInfo={belonger} setBelongerInfo={setBelonger} />}
    </EditorPage>
  );
}
