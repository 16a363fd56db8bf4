import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';

interface PersonRowProps {
  person?: Partial<EmployeeRecord>;
  /** Whose row it is, where a list uses rows again. */
  owner?: string;
  /** In the place of the name. */
  name?: string;
  /** In the place of where they work. */
  workplace?: string;
  hiddenStatus?: boolean;
  /** At the far end. */
  children?: ReactNode;
}

/** Who calls by a seat, and where they work. */
export function PersonRow({ person = {}, owner, name, workplace, hiddenStatus, children }: PersonRowProps) {
  const { companyAlias, departmentName } = person;
  return (
    <View style={styles.row}>
      <Avatar size={40} photo={person.photo} owner={owner} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Txt numberOfLines={1} style={styles.name}>
            {name ?? (person.name || '—')}
          </Txt>
          {!hiddenStatus && (
            <Txt size={10} color="primary" style={styles.status}>
              {person.userStatusName || '—'}
            </Txt>
          )}
        </View>
        <Txt size={12} color="c9" numberOfLines={2}>
          {workplace ?? `${companyAlias || '—'} | ${departmentName || '—'}`}
        </Txt>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  status: { paddingHorizontal: 6, lineHeight: 16, borderRadius: 4, backgroundColor: colors.bg3, overflow: 'hidden' },
});
