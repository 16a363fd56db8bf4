import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { useColleague } from './useColleague';

interface ColleagueLineProps {
  employee?: Partial<EmployeeRecord>;
  /** Whose row it is, where a list uses rows again. */
  owner?: string;
  /** On which day they did it. */
  day?: string;
  /** At the far end. */
  children?: ReactNode;
}

/** Who created or changed a record, and where they work; other companies' employees stay unnamed. */
export function ColleagueLine({ employee, owner, day, children }: ColleagueLineProps) {
  const colleague = useColleague(employee);
  const { photo, name, userStatusName, companyAlias, companyName, departmentName } = colleague ?? {};
  return (
    <View style={styles.line}>
      <Avatar size={40} photo={photo} owner={owner} />
      <View style={styles.texts}>
        <Txt numberOfLines={1}>
          {name || '—'}
          {userStatusName && <Txt size={12} color="primary">{`\u00A0\u00A0\u00A0\u00A0${userStatusName}`}</Txt>}
        </Txt>
        {colleague && (
          <Txt size={12} color="c9" numberOfLines={1}>
            {companyAlias || companyName || '—'}/{departmentName || '—'}
            {day && `\u00A0\u00A0\u00A0${day}`}
          </Txt>
        )}
      </View>
      {colleague && children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
});
