import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { officeOf } from '@/api/value/officeOf';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

interface TaskCreatorProps {
  creator?: Partial<EmployeeRecord>;
  time?: string;
}

/** Who made a task, where they work, and when that was. */
export const TaskCreator = ({ creator, time }: TaskCreatorProps) => (
  <View style={styles.line}>
    <Avatar size={20} photo={creator?.photo} sex={creator?.gender} />
    <Txt size={12} color="c6" numberOfLines={1} style={styles.name}>
      {creator?.name || '—'}
    </Txt>
    <Txt size={12} color="c9" numberOfLines={1} style={styles.place}>
      {officeOf(creator)}
    </Txt>
    <Txt size={12} color="c9">
      {time || '—'}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 20 },
  name: { maxWidth: '30%' },
  place: { flex: 1 },
});
