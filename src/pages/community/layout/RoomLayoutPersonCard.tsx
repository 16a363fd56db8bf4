/*
 * Shows one person with photo, name, status, office and a time, and offers to start a chat. The
 * given user is first passed through useColleague, and the card disappears altogether when that
 * yields nobody. The layout's page uses it twice, for the last change and for the creation.
 */
import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import { StyleSheet, View } from 'react-native';
import { pushToAndroid } from '@/api/appConfig';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { officeOf } from '@/api/value/officeOf';
import { CardButton } from '@/components/record/detail/DetailCard';
import { useColleague } from '@/components/record/organization/useColleague';
import { SectionCard } from '@/components/ui/SectionCard';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

/**
 * All three are optional, so a page can pass on fields of a record that may be missing.
 */
interface RoomLayoutPersonCardProps {
  title?: string;
  userInfo?: Partial<EmployeeRecord>;
  /**
   * Printed to the minute; without it the line stays blank.
   */
  time?: string;
}

/** Who created a layout or changed it last, where it is a colleague. */
export function RoomLayoutPersonCard({ title = '人员信息', userInfo, time }: RoomLayoutPersonCardProps) {
  // Taken from the context, since the card isn't a screen and gets no navigation from its parent.
  const navigation = useNavigation<Navigation>();
  const colleague = useColleague(userInfo);
  // Must stay below both hooks, which have to run on every render in the same order.
  if (!colleague) return null;
  // The default covers a missing name only, so that the chat gets a string. An empty one is turned
  // into a dash where it is shown.
  const { employeeId, name = '', photo, userStatusName } = colleague;
  // The chat button needs an employeeId to address, and is left out where pushToAndroid is set.
  return (
    <SectionCard title={title}>
      <View style={styles.person}>
        <Avatar size={40} photo={photo} />
        <View style={styles.names}>
          <Txt numberOfLines={1}>
            {name || '—'} <Txt color="primary">{userStatusName}</Txt>
          </Txt>
          <Txt size={12} color="c9" numberOfLines={1}>
            {officeOf(colleague)}
          </Txt>
          <Txt size={12} color="c9">
            {time && dayjs(time).format('YYYY-MM-DD HH:mm')}
          </Txt>
        </View>
        {employeeId && !pushToAndroid && (
          <CardButton
            icon={MessageCircle}
            label="发消息"
            onPress={() => navigation.push('Chat', { userID: employeeId, name })}
          />
        )}
      </View>
    </SectionCard>
  );
}

/**
 * The names take the width between photo and button, which lets the long lines be cut off.
 */
const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10 },
  names: { flex: 1, gap: 4 },
});
