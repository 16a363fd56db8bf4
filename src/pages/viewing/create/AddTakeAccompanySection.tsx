/*
 * Lists the colleagues who come along and lets the user add or remove them one at a time. The list
 * lives in the viewing and is replaced as a whole through `change`; only the picker's visibility
 * is kept here. `employeeId` identifies a person throughout, as list key, for removal and against
 * duplicates.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '@/components/form/FieldFrame';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { CardButton } from '@/components/record/detail/DetailCard';
import { EmployeeBox } from '../detail/EmployeeBox';
import { colleagueOf, type SectionProps } from './newViewing';

/** Colleagues who come along. */
export function AddTakeAccompanySection({ viewing: { accompany }, change }: SectionProps) {
  const [choosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  // Builds a new array, as `accompany` is readonly and shared with the form. Removing one of two
  // people leaves a list of one; removing the last leaves an empty list and hides the block.
  const remove = (id: string) => change({ accompany: accompany.filter(({ employeeId }) => employeeId !== id) });
  return (
    <FieldFrame
      label="陪看人"
      right={
        <View style={styles.add}>
          <CardButton icon={Plus} label="添加陪看人" onPress={() => setChoosing(true)} />
        </View>
      }
    >
      {accompany.length > 0 && (
        <View style={styles.people}>
          {accompany.map((one) => (
            <EmployeeBox key={one.employeeId} employee={one}>
              <CardButton
                icon={Minus}
                label={`移除${one.name || '陪看人'}`}
                color="red"
                onPress={() => remove(one.employeeId)}
              />
            </EmployeeBox>
          ))}
        </View>
      )}
      <EmployeePickerModal
        visible={choosing}
        title="陪看人"
        onClose={close}
        onConfirm={(chosen) => {
          close();
          // `every` is true for an empty list, so the first colleague is accepted. Someone already
          // listed is ignored without a message, which keeps the ids, and so the React keys,
          // unique. New people go to the end.
          const isNew = accompany.every(({ employeeId }) => employeeId !== chosen.employeeId);
          if (isNew) change({ accompany: [...accompany, colleagueOf(chosen)] });
        }}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  add: { marginLeft: 'auto' },
  people: { gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
});
