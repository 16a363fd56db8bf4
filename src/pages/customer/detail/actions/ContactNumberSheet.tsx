import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type CallTarget, type CustomerContact, phoneTypes } from '@/api/record/customer/contact';
import { contactPhones } from '@/components/call/contactPhones';
import { Popup } from '@/components/ui/dialog/Popup';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';

type Choice = Pick<CallTarget, 'contactNo' | 'phoneType'>;

export interface ContactNumberHandle {
  /** Asks for a number to dial, or without `dial` for one that an AI task is to call. A single number isn't asked for. */
  show(dial?: (chosen: Choice) => void): void;
}

interface Shown {
  contacts: CustomerContact[];
  dial?(chosen: Choice): void;
}

/** The numbers of all the contacts of a customer, to choose one. */
export function ContactNumberSheet({ ref, myCustomerNo }: { ref: Ref<ContactNumberHandle>; myCustomerNo: string }) {
  const navigation = useNavigation<Navigation>();
  const [{ contacts, dial }, setShown] = useState<Shown>({ contacts: [] });
  const [visible, setVisible] = useState(false);
  const [chosen, setChosen] = useState<Choice>();
  // Only reads, but a second tap must not open a second call.
  const { write: load } = useWrite();

  const act = ({ contactNo, phoneType }: Choice, then: Shown['dial']) => {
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
          const choice: Choice = { contactNo: first.contactsId, phoneType: phoneTypes.main };
          if (found.length === 1 && !first.standbyTelephone) return act(choice, then);
          setShown({ contacts: found, dial: then });
          setChosen(choice);
          setVisible(true);
        },
      }),
  }));

  const close = () => setVisible(false);
  return (
    <Popup visible={visible} title="选择号码" onClose={close}>
      <ScrollView style={styles.list} contentContainerStyle={styles.contacts}>
        {contacts.map((contact) => (
          <View key={contact.contactsId} style={styles.contact}>
            <Txt bold numberOfLines={1}>
              {contact.name || '—'}
            </Txt>
            {contactPhones(contact).map(({ type, stored, location }) => {
              const isChosen = chosen?.contactNo === contact.contactsId && chosen.phoneType === type;
              return (
                <Touch
                  key={type}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen }}
                  style={styles.phone}
                  onPress={() => setChosen({ contactNo: contact.contactsId, phoneType: type })}
                >
                  <SelectMark isActive={isChosen} size={18} />
                  <Txt color={isChosen ? 'primary' : 'c3'}>
                    {stored}
                    {location && `（${location}）`}
                  </Txt>
                </Touch>
              );
            })}
          </View>
        ))}
      </ScrollView>
      <BottomActions
        rightText={dial ? '一键拨号' : 'AI拨打'}
        disabled={!chosen}
        onLeft={close}
        onRight={() => chosen && act(chosen, dial)}
      />
    </Popup>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 400 },
  contacts: { gap: 10, paddingHorizontal: spacings.page, paddingBottom: 16 },
  contact: { gap: 6, padding: 12, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  phone: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 32 },
});
