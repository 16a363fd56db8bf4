/*
 * Lets the user pick one phone number out of several contacts and hands the choice to the caller.
 * The popup is only a frame; the selection lives in its content, which starts with the first
 * number found and reports a choice when the confirm button is pressed. Tapping a number merely
 * moves the mark.
 */
import { StyleSheet, View } from 'react-native';
import type { CallTarget, CustomerContact } from '@/api/record/customer/contact';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, radii, spacings } from '@/components/ui/theme';
import { contactPhones } from './contactPhones';

/**
 * A number is named by its contact and its type, not by its digits, which may be masked.
 */
export type NumberChoice = Pick<CallTarget, 'contactNo' | 'phoneType'>;

interface NumbersProps {
  contacts: readonly CustomerContact[];
  okText: string;
  /** Hides the sheet, as the caller does after a choice too. */
  onClose(): void;
  /**
   * Called with a choice only; the sheet doesn't close itself afterwards, that is up to the
   * caller.
   */
  onConfirm(chosen: NumberChoice): void;
}

/** The numbers of several contacts, to choose one; the first is chosen already. */
export const ContactNumberPopup = ({ visible, ...numbers }: NumbersProps & { visible: boolean }) => (
  <Popup visible={visible} title="选择号码" onClose={numbers.onClose}>
    <Numbers {...numbers} />
  </Popup>
);

/**
 * Adds to each number the value that is stored when it is tapped, so the starting choice and a
 * tapped one have the same shape.
 */
const numbersOf = (contact: CustomerContact) =>
  contactPhones(contact).map((phone) => ({
    ...phone,
    choice: { contactNo: contact.contactsId, phoneType: phone.type } as NumberChoice,
  }));

function Numbers({ contacts, okText, onClose, onConfirm }: NumbersProps) {
  // Contacts without numbers drop out in flatMap: if the first has none and the second has one,
  // the second's is chosen. With no number at all this is undefined and the confirm button stays
  // disabled.
  const [chosen, setChosen] = useKeptState('chosen', () => contacts.flatMap(numbersOf)[0]?.choice);
  // The buttons stand outside the scroll view, so they stay in reach when the list grows past its
  // maximum height.
  return (
    <>
      <ScrollView style={styles.list} contentContainerStyle={styles.contacts}>
        {contacts.map((contact) => (
          <View key={contact.contactsId} style={styles.contact}>
            <Txt bold numberOfLines={1}>
              {contact.name || '—'}
            </Txt>
            {numbersOf(contact).map(({ type, stored, location, choice }) => {
              // Both parts are needed, since each contact can have a number of the same type. They
              // are compared by value because numbersOf builds new choice objects on every render,
              // so comparing the objects themselves would fail.
              const isChosen = chosen?.contactNo === contact.contactsId && chosen.phoneType === type;
              return (
                <Touch
                  key={type}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen }}
                  style={styles.phone}
                  onPress={() => setChosen(choice)}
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
        rightText={okText}
        disabled={!chosen}
        onLeft={onClose}
        onRight={() => chosen && onConfirm(chosen)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 400 },
  contacts: { gap: 10, paddingHorizontal: spacings.page, paddingBottom: 16 },
  contact: { gap: 6, padding: 12, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  phone: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 32 },
});
