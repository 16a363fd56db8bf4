import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { useColleague } from '@/components/record/organization/useColleague';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';

interface EmployeeInfoCardProps {
  title: string;
  info?: Partial<EmployeeRecord>;
  /** When they did it. */
  time?: string;
  bordered?: boolean;
}

/** Who did something to a project, where it is a colleague. */
export function EmployeeInfoCard({ title, info, time, bordered }: EmployeeInfoCardProps) {
  const colleague = useColleague(info);
  if (!colleague?.name) return null;
  const { photo, name, userStatusName, companyAlias, departmentName } = colleague;
  const [day] = time?.split(' ') ?? [];
  return (
    <DetailCard title={title} bordered={bordered}>
      <View style={styles.person}>
        <Avatar size={40} photo={photo} />
        <View style={styles.texts}>
          <Txt numberOfLines={1}>
            {name}
            {userStatusName && <Txt color="primary">{`\u00A0\u00A0\u00A0\u00A0${userStatusName}`}</Txt>}
          </Txt>
          <Txt size={12} color="c9" numberOfLines={1}>
            {companyAlias || '—'}/{departmentName || '—'}
            {day && `\u00A0\u00A0\u00A0${day}`}
          </Txt>
        </View>
        <View style={styles.marks}>
          {[Phone, MessageCircle].map((Icon) => (
            <View key={Icon.displayName} style={styles.mark}>
              <Icon size={14} color={colors.cf} />
            </View>
          ))}
        </View>
      </View>
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  marks: { flexDirection: 'row', gap: 8 },
  mark: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bg2,
  },
});
