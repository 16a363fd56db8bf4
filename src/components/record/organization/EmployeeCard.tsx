/*
 * Lays out one employee as a card: picture, name with employment status, workplace, and a pill
 * with role and level. The main row, `mark` included, answers to `onPress`; `actions` stand below
 * it and outside its touch area, so pressing them doesn't open the employee. Missing texts get a
 * placeholder instead of leaving a hole.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';

interface EmployeeCardProps {
  employee: EmployeeRecord;
  onPress(): void;
  /** Before the picture. */
  mark?: ReactNode;
  /** Below everything else. */
  actions?: ReactNode;
}

export function EmployeeCard({ employee, onPress, mark, actions }: EmployeeCardProps) {
  const { departmentName, jobName, roleName, jobLevelName } = employee;
  // With `||` an empty name becomes 未知 as well, not just a missing one.
  const status = employee.userStatusName || '未知';
  // Goes by the displayed name, not by an id: the red look depends on the wording being exactly
  // 离职.
  const hasLeft = status === '离职';
  // A manager in 销售部 gives 销售部(负责人), and with the job 经理 the line reads 销售部(负责人) | 经理. Without a
  // job the bar is left out too.
  const place = `${departmentName || '未知'}${employee.isDeptManager ? '(负责人)' : ''}`;
  return (
    <Card style={styles.card}>
      <Touch style={styles.main} onPress={onPress}>
        {mark}
        <Avatar size={60} photo={employee.photo} />
        <View style={styles.text}>
          <View style={styles.line}>
            <Txt size={16} bold numberOfLines={1} style={styles.name}>
              {employee.name || '未知'}
            </Txt>
            <Txt
              size={10}
              color={hasLeft ? 'red' : 'primary'}
              numberOfLines={1}
              style={[styles.status, hasLeft && styles.left]}
            >
              {status}
            </Txt>
          </View>
          <Txt size={12} color="c6" numberOfLines={1}>
            {jobName ? `${place} | ${jobName}` : place}
          </Txt>
          <View style={styles.pill}>
            <Txt size={10} color="c9">
              角色：{roleName || '未知'}
            </Txt>
            <Txt size={10} color="c9">
              职务等级：{jobLevelName || '—'}
            </Txt>
          </View>
        </View>
      </Touch>
      {actions}
    </Card>
  );
}

/**
 * The padding sits on `main` instead of the card, so the touch area reaches the card's edges. In
 * the name's line only the name may shrink: a long one is cut while the status stays readable.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: spacings.page, marginTop: spacings.card, padding: 0 },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  text: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  status: {
    flexShrink: 0,
    paddingHorizontal: 6,
    lineHeight: 16,
    borderRadius: 4,
    backgroundColor: colors.bg3,
    overflow: 'hidden',
  },
  left: { backgroundColor: colors.redBg },
  pill: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'flex-start',
    columnGap: 12,
    rowGap: 2,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: colors.cf9,
  },
});
