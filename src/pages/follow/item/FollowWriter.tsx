import { StyleSheet, View } from 'react-native';
import type { EmployeeInfo } from '@/api/record/customer/customer';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

/** Who wrote a follow-up. `noDepartment` is shown when their department isn't known. */
export function FollowWriter({ employee, noDepartment = '—' }: { employee?: EmployeeInfo; noDepartment?: string }) {
  return (
    <View style={styles.row}>
      <Avatar size={24} photo={employee?.photo} />
      <Txt numberOfLines={1} style={styles.name}>
        {employee?.name || '未知'}
      </Txt>
      <Txt size={12} color="c9" numberOfLines={1} style={styles.department}>
        {employee?.departmentName || noDepartment}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, maxWidth: 160 },
  // Where space is short, the department is cut before the name.
  department: { flexShrink: 100 },
});
