/*
 * Shows the employee who leads the viewing and lets the user choose another. There is no way to
 * clear the field, as `takePerson` is required in the viewing and is filled from the start.
 */
import UserRoundCog from 'lucide-react-native/icons/user-round-cog';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { EmployeeBox } from '../detail/EmployeeBox';
import { colleagueOf, type SectionProps } from './newViewing';

/** Who leads the viewing. */
export function AddTakePersonSection({ viewing, change }: SectionProps) {
  const [choosing, setChoosing] = useState(false);
  const close = () => setChoosing(false);
  return (
    <FieldFrame
      required
      label="带看人"
      right={<FieldAction icon={UserRoundCog} label="选择带看人" onPress={() => setChoosing(true)} />}
    >
      <View style={styles.person}>
        <EmployeeBox employee={viewing.takePerson} />
      </View>
      <EmployeePickerModal
        visible={choosing}
        title="带看人"
        onClose={close}
        onConfirm={(chosen) => {
          close();
          // `colleagueOf` cuts the record down to the fields a viewing keeps and works out the
          // portrait, so picked people have the same shape as the preset user.
          change({ takePerson: colleagueOf(chosen) });
        }}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({ person: { paddingHorizontal: 12, paddingBottom: 12 } });
