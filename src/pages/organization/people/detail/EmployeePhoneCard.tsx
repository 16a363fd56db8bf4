/*
 * Lists the numbers that `phonesOf` gathers from the record, the same helper the edit page uses,
 * and marks the one used for signing in. Tags for work and private appear only on others' pages,
 * since the own page is left with work numbers alone.
 */
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';
import { phonesOf } from '../edit/employeePhones';

interface EmployeePhoneCardProps {
  employee: EmployeeDetail;
  self: boolean;
}

/** Where an employee is reached; on the own page only the numbers for work. */
export function EmployeePhoneCard({ employee, self }: EmployeePhoneCardProps) {
  // Of one work and two private numbers, the own page shows one and a colleague's page three. A
  // private login number is filtered out too, so the own page may carry no login mark.
  const numbers = phonesOf(employee).entries.filter(({ type }) => !self || type === 'work');
  return (
    <Card apart style={styles.card}>
      {numbers.map(({ key, number, type }) => (
        <View key={key} style={styles.row}>
          <Phone size={14} color={colors.primary} />
          <Txt>{number}</Txt>
          {number === employee.loginPhone && (
            <TagChip size={10} bgColor={colors.successBg} color={colors.success}>
              登录号
            </TagChip>
          )}
          {!self && (
            <TagChip size={10} bgColor={colors.bg3} color={colors.primary}>
              {type === 'work' ? '工作号' : '私人号'}
            </TagChip>
          )}
        </View>
      ))}
      {!numbers.length && <Txt color="c9">没有号码</Txt>}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
