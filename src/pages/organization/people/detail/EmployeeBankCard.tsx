/*
 * Lists the bank account and identity number of a loaded employee above the scans of both sides of
 * the identity card, with a dividing line between. The values go to the list and the scans just as
 * the record has them, so a missing number or image is handled there.
 */
import { StyleSheet, View } from 'react-native';
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { InfoList } from '@/components/list/InfoList';
import { Card } from '@/components/ui/Card';
import { colors } from '@/components/ui/theme';
import { CardScan } from '../../CardScan';

/** An employee's bank account and papers. */
export const EmployeeBankCard = ({ employee }: { employee: EmployeeDetail }) => (
  <Card apart>
    <InfoList
      infos={[
        { key: 'bankCard', label: '银行账户', value: employee.bankCard },
        { key: 'identityCard', label: '身份证号', value: employee.identityCard },
      ]}
      paddingTop={0}
      paddingH={0}
    />
    <View style={styles.scans}>
      <CardScan label="身份证正面" url={employee.cardFrontImage} />
      <CardScan label="身份证反面" url={employee.cardReverseImage} />
    </View>
  </Card>
);

const styles = StyleSheet.create({
  scans: { flexDirection: 'row', gap: 10, paddingTop: 10, borderTopWidth: 1, borderColor: colors.cf6 },
});
