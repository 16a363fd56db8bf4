import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle } from 'react';
import { type CustomerContact, phoneTypes } from '@/api/record/customer/contact';
import { ContactNumberPopup, type NumberChoice } from '@/components/call/contact/ContactNumberPopup';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';

export interface ContactNumberHandle {
  /** Asks which number to call, unless there is only one: `dial` gets it, or without `dial` a new AI task calls it. */
  show(dial?: (chosen: NumberChoice) => void): void;
}

interface Shown {
  contacts: CustomerContact[];
  dial?(chosen: NumberChoice): void;
}

/** The numbers of all the contacts of a customer, to choose one. */
export function ContactNumberSheet({ ref, myCustomerNo }: { ref: Ref<ContactNumberHandle>; myCustomerNo: string }) {
  const navigation = useNavigation<Navigation>();
  const { about: { contacts, dial } = { contacts: [] }, open, state } = useSheet<Shown>();
  // This only reads, but as a write it ignores a second tap, which would open a second call.
  const { write: load } = useWrite();

  const act = ({ contactNo, phoneType }: NumberChoice, then: Shown['dial']) => {
    state.onClose();
    if (then) then({ contactNo, phoneType: `${phoneType}` });
    else
      navigation.push('AddAIMission', {
        appointContact: [myCustomerNo, contactNo, phoneType].join('-'),
        myCustomerNo,
      });
  };

  useImperativeHandle(ref, () => ({
    show: (then) =>
      load({
        fetchName: 'customerContactList',
        params: { myCustomerNo },
        translateKeys: ['bloodType', 'constellation', 'isMarriage', 'occupation', 'certificates'],
        success(found) {
          const [first] = found;
          if (!first) return;
          if (found.length === 1 && !first.standbyTelephone)
            return act({ contactNo: first.contactsId, phoneType: phoneTypes.main }, then);
          open({ contacts: found, dial: then });
        },
      }),
  }));

  return (
    <ContactNumberPopup
      {...state}
      contacts={contacts}
      okText={dial ? '一键拨号' : 'AI拨打'}
      onConfirm={(chosen) => act(chosen, dial)}
    />
  );
}
