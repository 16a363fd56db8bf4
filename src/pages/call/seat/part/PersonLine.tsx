import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

interface PersonLineProps {
  person?: Partial<EmployeeRecord>;
  /** Stands before the time, such as "分配时间：". */
  label?: string;
  time?: string;
}

/** An employee in one line, with the time at which they got or assigned something. */
export const PersonLine = ({ person, label = '', time }: PersonLineProps) => (
  <View style={styles.line}>
    <Avatar size={20} photo={person?.photo} />
    <Txt size={12} color="c6" style={styles.name}>
      {person?.name || '—'}
    </Txt>
    <Txt size={12} color="c9">
      {label}
      {time || '—'}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  // The time goes below a long name, which phones would squeeze instead if it could shrink.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 2 },
  name: { flexGrow: 1, maxWidth: '100%' },
});
