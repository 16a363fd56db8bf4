/*
 * Collects the data of a new customer in a form and sends it in one write, together with the
 * number of the employee in charge. The form keeps its own values and is read through a ref on
 * saving, while the employee is kept in state beside it. After a successful write the customer
 * signal goes out and the new customer's page takes the place of this one.
 */
import { useRef, useState } from 'react';
import { Toast } from '../../../../api/toast';
import { useWrite } from '../../../../api/useWrite';
import { checkedValues } from '../../../../components/form/editor/checkedValues';
import { EditorPage } from '../../../../components/form/editor/EditorPage';
import { Form, type FormHandle } from '../../../../components/form/Form';
import type { ScreenProps } from '../../../../components/ui/screen/route';
import { emitRefresh } from '../../../../store/emitRefresh';
import { useAppInfo } from '../../../../store/useAppInfo';
import type { BelongerInfo } from '../belonger/BelongerCard';
import { addCustomerForms, type NewCustomerValues, newCustomer, startValues } from './addCustomerForms';
import { FirstBelongerCard } from './FirstBelongerCard';

/** Enters a new customer with the main contact and the employee in charge. */
export function AddCustomer({ navigation, title }: ScreenProps<'AddCustomer'>) {
  const isSolo = useAppInfo((info) => info.isSolo);
  const user = useAppInfo((info) => info.userInfo) as BelongerInfo;
  // Starts as the user. With `isSolo` set, the card that can change it isn't rendered, so the
  // customer goes to the user's own `employeeId`.
  const [belonger, setBelonger] = useState(user);
  const form = useRef<FormHandle<NewCustomerValues>>(null);
  const { write, writing } = useWrite();

  const save = () => {
    const values = checkedValues(form.current);
    // Without checked values nothing is written, and the page stays open with what was entered.
    if (!values) return;
    write({
      fetchName: 'addCustomer',
      params: newCustomer(values, belonger.employeeId),
      success(id) {
        Toast.show('新增成功');
        emitRefresh('customer');
        // Replaces this page instead of pushing a new one, so going back from the customer doesn't
        // lead to the filled form, where a second save would add the customer again.
        navigation.replace('CustomerDetail', { id });
      },
    });
  };

  return (
    <EditorPage title={title} goBack={navigation.goBack} save={save} saving={writing}>
      <Form ref={form} forms={addCustomerForms} defaultValue={startValues} />
      {!isSolo && <FirstBelongerCard belongerInfo={belonger} setBelongerInfo={setBelonger} />}
    </EditorPage>
  );
}
