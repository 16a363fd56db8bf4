import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { EmployeePickerModal } from '@/components/picker/organization/EmployeePickerModal';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

export type KeyOwner = Pick<
  EmployeeRecord,
  'employeeId' | 'name' | 'photo' | 'gender' | 'userStatusName' | 'companyAlias' | 'departmentName'
>;

/** Who holds the key to a home: the user, until somebody else is chosen. */
export function KeyOwnerField({ value, changeValue, ...look }: FieldProps<KeyOwner>) {
  const user = useAppInfo((info) => info.userInfo) as KeyOwner;
  const { name, photo, gender, userStatusName, companyAlias, departmentName } = value ?? user;
  const [picking, setPicking] = useState(false);
  return (
    <FieldFrame {...look} right={<FieldAction icon={RefreshCw} label="更换" onPress={() => setPicking(true)} />}>
      <View style={styles.person}>
        <Avatar size={40} photo={photo} sex={gender} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Txt numberOfLines={1} style={styles.name}>
              {name || '—'}
            </Txt>
            {userStatusName && (
              <Txt size={10} color="c9" style={styles.status}>
                {userStatusName}
              </Txt>
            )}
          </View>
          <Txt size={12} color="c9" numberOfLines={1}>
            {companyAlias || '—'}/{departmentName || '—'}
          </Txt>
        </View>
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

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  status: { paddingHorizontal: 6, lineHeight: 16, borderRadius: 4, backgroundColor: colors.cf6, overflow: 'hidden' },
});
