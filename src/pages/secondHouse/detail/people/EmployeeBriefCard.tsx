import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { officeOf } from '@/api/value/officeOf';
import { PersonBox } from '@/components/record/detail/PersonBox';
import { colors } from '@/components/ui/theme';

interface EmployeeBriefCardProps {
  info?: Partial<EmployeeRecord>;
  showSex?: boolean;
  /** In the place of how the employee stands with the firm. */
  tag?: string;
}

/** Who has to do with a listing. */
export function EmployeeBriefCard({ info, showSex, tag }: EmployeeBriefCardProps) {
  if (!info) return null;
  return (
    <PersonBox info={info} hiddenSex={!showSex} tag={tag ?? info.userStatusName} facts={[officeOf(info)]}>
      {[Phone, MessageCircle].map((Icon) => (
        <View key={Icon.displayName} style={styles.mark}>
          <Icon size={16} color={colors.primary} />
        </View>
      ))}
    </PersonBox>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bg3,
  },
});
