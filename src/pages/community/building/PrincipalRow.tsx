import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

interface PrincipalRowProps {
  principal: Partial<EmployeeRecord>;
  /** What can be done with the employee. */
  right?: ReactNode;
}

/** An employee who looks after a building. */
export function PrincipalRow({ principal, right }: PrincipalRowProps) {
  const { name, photo, gender, userStatusName, companyAlias, departmentName } = principal;
  return (
    <View style={styles.row}>
      <Avatar size={40} photo={photo} sex={gender} />
      <View style={styles.text}>
        <View style={styles.line}>
          <Txt numberOfLines={1} style={styles.name}>
            {name || '未知'}
          </Txt>
          <Txt size={12} color={userStatusName === '离职' ? 'red' : 'primary'}>
            {userStatusName || '未知'}
          </Txt>
        </View>
        <Txt size={12} color="c9" numberOfLines={1}>
          {[companyAlias, departmentName].filter(Boolean).join('/')}
        </Txt>
      </View>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
