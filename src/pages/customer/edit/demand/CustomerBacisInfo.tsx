/*
 * Loads a customer's record, lets the user edit the demand part of it and saves that part under
 * the same number. `demandsOf` prepares the record for the form, and `editedDemands` turns the
 * checked values into parameters. A successful save signals the change and closes the page.
 */
import { useRef } from 'react';
import { Toast } from '../../../../api/toast';
import { useWrite } from '../../../../api/useWrite';
import { checkedValues } from '../../../../components/form/editor/checkedValues';
import { EditorPage } from '../../../../components/form/editor/EditorPage';
import { Form, type FormHandle } from '../../../../components/form/Form';
import { useRecord } from '../../../../components/record/useRecord';
import type { ScreenProps } from '../../../../components/ui/screen/route';
import { emitRefresh } from '../../../../store/emitRefresh';
import { type CustomerDemands, customerBasicForms, demandsOf, editedDemands } from './customerBasicForms';

/** Edits what a customer looks for; opened from the customer's page. */
export function CustomerBacisInfo({ route, navigation, title }: ScreenProps<'CustomerBacisInfo'>) {
  const { id: myCustomerNo } = route.params;
  const record = useRecord({ fetchName: 'customerDetail', params: { myCustomerNo } });
  const form = useRef<FormHandle<CustomerDemands>>(null);
  const { write, writing } = useWrite();

  const save = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    // `myCustomerNo` is added here because `editedDemands` doesn't supply it. Coming after the
    // spread, the route's number decides which customer is saved.
    write({
      fetchName: 'customerEdit',
      params: { ...editedDemands(values), myCustomerNo },
      success() {
        Toast.show('操作成功');
        // Names the customer, so that listeners can tell whose data changed.
        emitRefresh('customer', { myCustomerNo });
        navigation.goBack();
      },
    });
  };

  // The form waits for the record: `demandsOf` reads its fields at once and would throw on
  // `undefined`.
  return (
    <EditorPage title={title} goBack={navigation.goBack} save={save} saving={writing} record={record}>
      {record.data && <Form ref={form} forms={customerBasicForms} defaultValue={demandsOf(record.data)} />}
    </EditorPage>
  );
}
