/*
 * Edits a list of contacts, with one form for each. The list belongs to the parent, and adding,
 * removing and typing all pass functions to change, so that each works on the newest list. The
 * forms are kept by contact id, which lets validate ask each one and name the contact in its
 * errors.
 */
import Plus from 'lucide-react-native/icons/plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Form, type FormHandle } from '@/components/form/Form';
import type { FormFieldSchema } from '@/components/form/schema';
import { phoneRow } from '@/components/form/text/phoneRow';
import { Button } from '@/components/ui/button/Button';
import { SectionCard } from '@/components/ui/SectionCard';
import { Touch } from '@/components/ui/Touch';
import { colors, spacings } from '@/components/ui/theme';
import type { ChangeListing, OwnerContact, StepHandle } from './newListing';

interface ListingContactsFormProps {
  ref: Ref<StepHandle>;
  contacts: readonly OwnerContact[];
  change: ChangeListing;
}

/** The second step of a new listing: the people to call about the home, at least one. */
export function ListingContactsForm({ ref, contacts, change }: ListingContactsFormProps) {
  // Keyed by id and not by position, because removing a contact moves up those behind it.
  const forms = useRef(new Map<number, FormHandle<OwnerContact> | null>());
  useImperativeHandle(ref, () => ({
    validate: () =>
      contacts.flatMap(({ id }, at) =>
        (forms.current.get(id)?.validate().errors ?? []).map((error) => `${error}(联系人${at + 1})`),
      ),
  }));

  // New contacts go to the end and removal keeps the order, so the last id is the highest and one
  // more is unique: from ids 1 and 3 comes 4. An empty list would start at 1.
  const add = () =>
    change(({ contacts: entered }) => ({ contacts: [...entered, { id: (entered.at(-1)?.id ?? 0) + 1 }] }));
  // Has no check of its own for the last contact; the button that calls it is shown only while
  // there is more than one.
  const remove = (id: number) =>
    change(({ contacts: entered }) => ({ contacts: entered.filter((one) => one.id !== id) }));
  // The form's values replace the contact as a whole. The id is written last, so that they can't
  // change it. If the contact is gone, no id matches and the contacts stay as they are.
  const put = (id: number, contact: Partial<OwnerContact>) =>
    change(({ contacts: entered }) => ({
      contacts: entered.map((one) => (one.id === id ? { ...contact, id } : one)),
    }));

  return (
    <View style={styles.contacts}>
      <Button kind="outline" label="新增联系人" icon={<Plus size={16} color={colors.primary} />} onPress={add} />
      {contacts.map((contact, at) => (
        <SectionCard
          key={contact.id}
          title={`联系人${at + 1}`}
          right={
            contacts.length > 1 && (
              <Touch
                accessibilityLabel={`删除联系人${at + 1}`}
                hitSlop={10}
                style={styles.remove}
                onPress={() => remove(contact.id)}
              >
                <Trash size={16} color={colors.c9} />
              </Touch>
            )
          }
        >
          <Form
            ref={(form) => {
              // React passes null when a form unmounts. The entry then holds null, which validate
              // would treat as free of errors.
              forms.current.set(contact.id, form);
            }}
            forms={contactForm}
            defaultValue={contact}
            changeValue={(_field, _value, entered) => put(contact.id, entered)}
          />
        </SectionCard>
      ))}
    </View>
  );
}

const contactForm: FormFieldSchema<OwnerContact>[] = [
  { type: 'cardTextInput', key: 'name', label: '姓名', required: true, hiddenCard: true },
  { ...phoneRow, key: 'phone', label: '电话1', required: true, hiddenCard: true },
  { ...phoneRow, key: 'standbyTelephone', label: '电话2', hiddenCard: true },
];

const styles = StyleSheet.create({
  contacts: { gap: spacings.card, paddingHorizontal: spacings.page },
  remove: { padding: 10 },
});
