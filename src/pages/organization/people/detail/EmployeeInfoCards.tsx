/*
 * Turns a loaded employee into cards of labelled rows: personal data, character and job. Short
 * values share a line as halves, while long texts get a row of their own. The cards keep no state,
 * and the page decides which of them appear.
 */
import { StyleSheet } from 'react-native';
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { MapPreview } from '@/components/form/place/MapPreview';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { half, whole } from '@/components/list/infoRows';
import { Card } from '@/components/ui/Card';

interface InfoCardProps {
  employee: EmployeeDetail;
}

/**
 * A whole row whose value may run to 20 lines, for free text such as remarks or an address.
 */
const full = (label: string, value: InfoRow['value']) => whole(label, value, { numberOfLines: 20 });

/**
 * The map takes the longitude as x and the latitude as y; swapped, it would show another place.
 */
export const EmployeeProfileCard = ({ employee }: InfoCardProps) => (
  <Card apart style={styles.card}>
    <InfoList
      infos={[
        half('籍贯', employee.nativeHome),
        half('民族', employee.clan),
        half('政治面貌', employee.politicName),
        half('学历', employee.degreeName),
        half('专业', employee.specialty),
        half('出生年月', employee.dateOfBirth),
        half('血型', employee.bloodTypeName),
        half('星座', employee.constellationName),
        full('毕业学校', employee.school),
        full('备注', employee.remarks),
        full('联系地址', employee.address),
      ]}
      paddingTop={0}
      paddingH={0}
    />
    <MapPreview x={employee.longitude} y={employee.latitude} marginTop={0} />
  </Card>
);

/**
 * A card of its own, so that the page can leave it out when users look at their own record.
 */
export const EmployeeCharacterCard = ({ employee }: InfoCardProps) => (
  <Card apart style={styles.card}>
    <InfoList infos={[full('员工性格', employee.characterDesc)]} paddingTop={0} paddingH={0} />
  </Card>
);

export function EmployeeJobCard({ employee }: InfoCardProps) {
  // Times are shortened as text: an `entryDate` of `2022-07-12 00:00:00` becomes `2022-07-12`, and
  // an `onDuty` of `09:00:00` loses its last three characters to read `09:00`. Missing ones stay
  // undefined.
  const { employeeIdInfo, entryDate, onDuty, offDuty } = employee;
  return (
    <Card apart style={styles.card}>
      <InfoList
        infos={[
          half('员工工号', employee.employeeNumber),
          half('员工职称', employee.employeeTitleName),
          half('职务等级', employeeIdInfo?.jobLevelName),
          half('员工状态', employeeIdInfo?.userStatusName),
          half('员工来源', employee.userSourceName),
          half('入职时间', entryDate?.split(' ')[0]),
          half('上班时间', onDuty?.slice(0, -3)),
          half('下班时间', offDuty?.slice(0, -3)),
        ]}
        paddingTop={0}
        paddingH={0}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { paddingBottom: 2 } });
