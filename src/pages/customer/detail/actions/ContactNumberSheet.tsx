import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useState } from 'react';
import { type CustomerContact, phoneTypes } from '@/api/record/customer/contact';
import { ContactNumberPopup, type NumberChoice } from '@/components/call/contact/ContactNumberPopup';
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
  const [{ contacts, dial }, setShown] = useState<Shown>({ contacts: [] });
  const [visible, setVisible] = useState(false);
  // This only reads, but as a write it ignores a second tap, which would open a second call.
  const { write: load } = useWrite();

  const act = ({ contactNo, phoneType }: NumberChoice, then: Shown['dial']) => {
    setVisible(false);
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
          setShown({ contacts: found, dial: then });
          setVisible(true);
        },
      }),
  }));

  return (
    <ContactNumberPopup
      visible={visible}
      contacts={contacts}
      okText={dial ? '一键拨号' : 'AI拨打'}
      onClose={() => setVisible(false)}
      onConfirm={(chosen) => act(chosen, dial)}
    />
  );
}
