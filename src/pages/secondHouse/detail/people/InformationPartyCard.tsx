/*
 * Shows the employee who brought in the listing, with department, job and time as facts and the
 * status beside them if there is one. Below are two equally wide contact buttons, which both call
 * notYet and get no employee.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { PersonBox } from '@/components/record/detail/PersonBox';
import { Button } from '@/components/ui/button/Button';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface InformationPartyCardProps {
  /**
   * If left out, it becomes an empty object: the card is still drawn, with dashes for department
   * and job.
   */
  info?: Partial<EmployeeRecord>;
  /**
   * Shown just as it is passed in, without being cut to the day.
   */
  time?: string;
}

/** Who brought the listing in, and when. */
export const InformationPartyCard = ({ info = {}, time }: InformationPartyCardProps) => (
  <DetailCard title="信息方">
    <PersonBox info={info} tag="信息方" facts={[info.departmentName || '—', info.jobName || '—', time || '—']}>
      {info.userStatusName && (
        <Txt size={12} color="primary">
          {info.userStatusName}
        </Txt>
      )}
    </PersonBox>
    <View style={styles.ways}>
      {[
        { label: '在线联系', Icon: MessageCircle },
        { label: '立即拨号', Icon: Phone },
      ].map(({ label, Icon }) => (
        <Button
          key={label}
          kind="light"
          size="small"
          label={label}
          icon={<Icon size={14} color={colors.primary} />}
          style={styles.way}
          onPress={notYet}
        />
      ))}
    </View>
  </DetailCard>
);

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', gap: 10 },
  way: { flex: 1 },
});
