/*
 * Shows one employee in a form field, with a button that opens a picker to replace them. The
 * form's value wins; without one the user from the store is displayed but not written to the form,
 * so the settings page adds the user's id itself when saving. Only a confirmed pick calls
 * `changeValue`.
 */
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { officeOf } from '@/api/value/officeOf';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { PersonBox } from '@/components/record/detail/PersonBox';
import { useAppInfo } from '@/store/useAppInfo';

/**
 * Saving uses only `employeeId`; the other properties are there for display.
 */
export type KeyOwner = Pick<
  EmployeeRecord,
  'employeeId' | 'name' | 'photo' | 'gender' | 'userStatusName' | 'companyAlias' | 'departmentName'
>;

/** Who holds the key to a home: the user, until somebody else is chosen. */
export function KeyOwnerField({ value, changeValue, ...look }: FieldProps<KeyOwner>) {
  // The cast takes it that the store already holds a user, as `owner.userStatusName` is read below
  // without a check.
  const user = useAppInfo((info) => info.userInfo) as KeyOwner;
  const owner = value ?? user;
  const [picking, setPicking] = useState(false);
  return (
    <FieldFrame {...look} right={<FieldAction icon={RefreshCw} label="更换" onPress={() => setPicking(true)} />}>
      <View style={styles.person}>
        <PersonBox hiddenSex info={owner} tag={owner.userStatusName} facts={[officeOf(owner)]} />
      </View>
      <EmployeePickerModal
        visible={picking}
        title={look.label}
        onClose={() => setPicking(false)}
        onConfirm={(employee) => {
          setPicking(false);
          changeValue(employee);
        }}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({ person: { paddingHorizontal: 12, paddingBottom: 12 } });
