import { useRef } from 'react';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import { useRecord } from '@/components/record/useRecord';
import { existing } from '@/components/record/WhenLoaded';
import type { ScreenProps } from '@/components/ui/screen/route';
import { changesIn, readFirst } from '@/store/readFirst';
import { type CustomerDemands, customerBasicForms, demandsOf, editedDemands } from './customerBasicForms';

/** Edits what a customer looks for; opened from the customer's page. */
export function CustomerBacisInfo({ route, navigation, title }: ScreenProps<'CustomerBacisInfo'>) {
  const { id: myCustomerNo } = route.params;
  const record = existing(useRecord({ fetchName: 'customerDetail', params: { myCustomerNo } }));
  const form = useRef<FormHandle<CustomerDemands>>(null);
  const opened = record.data && demandsOf(record.data);
  const { unsaved, keep, save, saving, leave } = useSave<CustomerDemands>({ ...route, opened });

  const change = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    const changes = changesIn(values, opened);
    save(values, {
      fetchName: 'customerEdit',
      params: { myCustomerNo },
      // All that the customer looks for is written, and colleagues may have changed the rest of it.
      readFirst: readFirst('customerDetail', { myCustomerNo }, (now) =>
        editedDemands({ ...demandsOf(now), ...changes }),
      ),
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });
  };

  return (
    <EditorPage title={title} goBack={navigation.goBack} save={change} saving={saving} record={record}>
      {opened && (
        <Form
          ref={form}
          forms={customerBasicForms}
          defaultValue={opened}
          unsaved={unsaved}
          changeValue={(_key, _value, values) => keep(values)}
        />
      )}
    </EditorPage>
  );
}
