/*
 * Adds a contact or edits an existing one, depending on whether contactsId is given. A new contact
 * starts from an empty object and is sent with the entered values as they are; an existing one is
 * loaded first, and read again on saving so that the edit is laid onto its current state. Both
 * ways add owner, which says what the contact belongs to.
 */
import { type CustomerContact, callSources } from '@/api/record/customer/contact';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import { useRecord } from '@/components/record/useRecord';
import type { ScreenProps } from '@/components/ui/screen/route';
import { readFirst } from '@/store/readFirst';
import { useAppInfo } from '@/store/useAppInfo';
import { customerContactForms } from './customerContactForms';

/** Adds or edits a contact of a customer, or of the owner of a listing: the caller names the operations. */
export function CustomerContactInfo({ route, navigation, title }: ScreenProps<'CustomerContactInfo'>) {
  const { myCustomerNo, secondHouseNo, contactsId = '', detailFetchName = 'customerContactDetail' } = route.params;
  const { addFetchName = 'addCustomerContact', editFetchName = 'editCustomerContact' } = route.params;
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const record = useRecord({ fetchName: contactsId ? detailFetchName : undefined, params: { contactsId } });
  // The empty object lets the editor of a new contact open at once; for an existing contact this
  // is undefined until the record has loaded.
  const contact: Partial<CustomerContact> | undefined = contactsId ? record.data : {};
  // If both numbers are given, the customer wins, as its spread comes last; if neither is, owner
  // stays empty.
  const owner = {
    ...(secondHouseNo && { type: callSources.listing, number: secondHouseNo }),
    ...(myCustomerNo && { type: callSources.customer, number: myCustomerNo }),
  };
  const { page, form } = useFormEditor<Partial<CustomerContact>>({
    route,
    navigation,
    about: [myCustomerNo, secondHouseNo, contactsId],
    record,
    opened: contact && withAge(contact),
    save(values, write, onto) {
      if (!contactsId) return write({ fetchName: addFetchName, params: { ...values, ...owner } });
      // The parameters come from the callback of readFirst, where owner and contactsId stand last
      // so that nothing in the contact can override them.
      write({
        fetchName: editFetchName,
        params: {},
        // Saving overwrites the whole contact.
        readFirst: readFirst(detailFetchName, { contactsId }, (now) => ({
          ...onto(withAge(now)),
          ...owner,
          contactsId,
        })),
      });
    },
  });
  return (
    <EditorPage title={title} {...page}>
      {form && <Form {...form} forms={customerContactForms(contact ?? {}, isPlatform)} />}
    </EditorPage>
  );
}

/**
 * Turns the age into text, 35 into '35', and leaves 0 or a missing age as it is. It is applied
 * both on opening and to the fresh read, so that the two have the same shape.
 */
const withAge = ({ age, ...contact }: Partial<CustomerContact>) => ({ ...contact, age: age ? String(age) : age });
