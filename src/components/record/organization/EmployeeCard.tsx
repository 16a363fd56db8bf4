import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';

interface EmployeeCardProps {
  employee: EmployeeRecord;
  onPress(): void;
  /** Before the picture. */
  mark?: ReactNode;
  /** Below everything else. */
  actions?: ReactNode;
}

export function EmployeeCard({ employee, onPress, mark, actions }: EmployeeCardProps) {
  const { userStatusName: status = '未知', departmentName, jobName, roleName, jobLevelName } = employee;
  const hasLeft = status === '离职';
  const place = `${departmentName || '未知'}${employee.isDeptManager ? '(负责人)' : ''}`;
  return (
    <View style={styles.card}>
      <Touch style={styles.main} onPress={onPress}>
        {mark}
        <Avatar size={60} photo={employee.photo} />
        <View style={styles.text}>
          <View style={styles.line}>
            <Txt size={16} bold numberOfLines={1} style={styles.name}>
              {employee.name || '未知'}
            </Txt>
            <Txt size={10} color={hasLeft ? 'red' : 'primary'} style={[styles.status, hasLeft && styles.left]}>
              {status}
            </Txt>
          </View>
          <Txt size={12} color="c6" numberOfLines={1}>
            {jobName ? `${place} | ${jobName}` : place}
          </Txt>
          <View style={styles.pill}>
            <Txt size={10} color="c9" numberOfLines={1} style={styles.role}>
              角色：{roleName || '未知'}
            </Txt>
            <Txt size={10} color="c9" numberOfLines={1}>
              职务等级：{jobLevelName || '—'}
            </Txt>
          </View>
        </View>
      </Touch>
      {actions}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spacings.page,
    marginTop: spacings.card,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  text: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  status: { paddingHorizontal: 6, lineHeight: 16, borderRadius: 4, backgroundColor: colors.bg3, overflow: 'hidden' },
  left: { backgroundColor: colors.redBg },
  pill: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: colors.cf9,
  },
  role: { flexShrink: 1 },
});
