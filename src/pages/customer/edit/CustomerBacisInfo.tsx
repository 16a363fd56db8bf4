/*
 * Opens the wishes of a customer in a form and saves them over a fresh read of the same record.
 * demandsOf takes the editable part out of the loaded customer. On saving, it is applied to the
 * customer as it is now, onto lays the edit over the result, and editedDemands makes the
 * parameters to send.
 */
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';
import { type CustomerDemands, customerBasicForms, demandsOf, editedDemands } from './customerBasicForms';

/** Edits what a customer looks for; opened from the customer's page. */
export function CustomerBacisInfo({ route, navigation, title }: ScreenProps<'CustomerBacisInfo'>) {
  const { id: myCustomerNo } = route.params;
  const record = useRecord({ fetchName: 'customerDetail', params: { myCustomerNo } });
  const { page, form } = useFormEditor<CustomerDemands>({
    route,
    navigation,
    about: myCustomerNo,
    record,
    opened: record.data && demandsOf(record.data),
    // The first argument, the entered values, goes unused: what is sent comes from onto.
    save: (_, write, onto) =>
      write({
        fetchName: 'customerEdit',
        params: { myCustomerNo },
        // Saving overwrites everything that the customer looks for.
        readFirst: readFirst('customerDetail', { myCustomerNo }, (now) => editedDemands(onto(demandsOf(now)))),
      }),
  });
  return (
    <EditorPage title={title} {...page}>
      {form && <Form {...form} forms={customerBasicForms} />}
    </EditorPage>
  );
}
