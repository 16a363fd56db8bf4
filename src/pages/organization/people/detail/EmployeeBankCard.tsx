import { Image } from 'expo-image';
import IdCard from 'lucide-react-native/icons/id-card';
import { StyleSheet, View } from 'react-native';
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { toUri } from '@/api/value/toUri';
import { InfoList } from '@/components/list/InfoList';
import { Card } from '@/components/ui/Card';
import { colors, radii } from '@/components/ui/theme';

/** Where the pay goes, and the papers. */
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
      <Scan label="身份证正面" url={employee.cardFrontImage} />
      <Scan label="身份证反面" url={employee.cardReverseImage} />
    </View>
  </Card>
);

const Scan = ({ label, url }: { label: string; url?: string }) => (
  <View accessibilityLabel={label} style={styles.scan}>
    {url ? (
      <Image source={toUri(url, 'middle')} style={StyleSheet.absoluteFill} contentFit="cover" />
    ) : (
      <IdCard size={36} color={colors.cc} strokeWidth={1.5} />
    )}
  </View>
);

const styles = StyleSheet.create({
  scans: { flexDirection: 'row', gap: 10, paddingTop: 10, borderTopWidth: 1, borderColor: colors.cf6 },
  scan: {
    flex: 1,
    aspectRatio: 156 / 92,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.card,
    backgroundColor: colors.cf6,
    overflow: 'hidden',
  },
});
