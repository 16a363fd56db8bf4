import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { useColleague } from '@/components/record/organization/useColleague';
import { SectionCard } from '@/components/ui/SectionCard';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';

interface EmployeeInfoCardProps {
  title: string;
  info?: Partial<EmployeeRecord>;
  /** When they did it. */
  time?: string;
  bordered?: boolean;
  /** Stands among the sections of a page. */
  apart?: boolean;
}

/** Who did something to a project, where it is a colleague. */
export function EmployeeInfoCard({ title, info, time, bordered, apart }: EmployeeInfoCardProps) {
  const colleague = useColleague(info);
  if (!colleague?.name) return null;
  const { photo, name, userStatusName, companyAlias, departmentName } = colleague;
  const [day] = time?.split(' ') ?? [];
  return (
    <View style={apart && styles.apart}>
      <SectionCard title={title} bordered={bordered}>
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
      </SectionCard>
    </View>
  );
}

const styles = StyleSheet.create({
  apart: { marginHorizontal: spacings.page, marginTop: spacings.card },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10 },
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
