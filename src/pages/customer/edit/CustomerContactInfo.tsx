import { useRef } from 'react';
import { type CustomerContact, callSources } from '@/api/record/customer/contact';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
import { useRecord } from '@/components/record/useRecord';
import { existing } from '@/components/record/WhenLoaded';
import type { ScreenProps } from '@/components/ui/screen/route';
import { changesIn, readFirst } from '@/store/readFirst';
import { useAppInfo } from '@/store/useAppInfo';
import { customerContactForms } from './customerContactForms';

/** Adds or edits a contact of a customer, or of the owner of a listing: the caller names the operations. */
export function CustomerContactInfo({ route, navigation, title }: ScreenProps<'CustomerContactInfo'>) {
  const { myCustomerNo, secondHouseNo, contactsId = '', detailFetchName = 'customerContactDetail' } = route.params;
  const { addFetchName = 'addCustomerContact', editFetchName = 'editCustomerContact' } = route.params;
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const record = existing(useRecord({ fetchName: contactsId ? detailFetchName : undefined, params: { contactsId } }));
  const contact: Partial<CustomerContact> | undefined = contactsId ? record.data : {};
  const opened = contact && withAge(contact);
  const form = useRef<FormHandle<CustomerContact>>(null);
  const { unsaved, keep, save, saving, leave } = useSave<Partial<CustomerContact>>({ ...route, opened });

  const change = () => {
    const values = checkedValues(form.current);
    if (!values) return;
    const owner = {
      ...(secondHouseNo && { type: callSources.listing, number: secondHouseNo }),
      ...(myCustomerNo && { type: callSources.customer, number: myCustomerNo }),
    };
    const success = () => {
      Toast.show('操作成功');
      leave(navigation.goBack);
    };
    if (!contactsId) return save(values, { fetchName: addFetchName, params: { ...values, ...owner }, success });
    const changes = changesIn(values, opened);
    save(values, {
      fetchName: editFetchName,
      params: {},
      // The whole contact is written, and colleagues may have changed the rest of it.
      readFirst: readFirst(detailFetchName, { contactsId }, (now) => ({
        ...withAge(now),
        ...changes,
        ...owner,
        contactsId,
      })),
      success,
    });
  };

  return (
    <EditorPage title={title} goBack={navigation.goBack} save={change} saving={saving} record={record}>
      {contact && (
        <Form
          ref={form}
          forms={customerContactForms(contact, isPlatform)}
          defaultValue={opened}
          unsaved={unsaved}
          changeValue={(_key, _value, values) => keep(values)}
        />
      )}
    </EditorPage>
  );
}

const withAge = ({ age, ...contact }: Partial<CustomerContact>) => ({ ...contact, age: age ? String(age) : age });
