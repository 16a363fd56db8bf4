import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { SexMark } from '@/components/record/SexMark';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

interface DeviceUserProps {
  info?: Partial<EmployeeRecord>;
  name?: string;
  /** Whose row it is: lists use rows again. */
  owner: string;
  hiddenSex?: boolean;
  /** Below the name; where they work unless told. */
  note?: string;
  /** At the far end. */
  children?: ReactNode;
}

export const workplaceOf = ({ companyAlias, departmentName }: Partial<EmployeeRecord> = {}) =>
  `${companyAlias || '公司名称'} | ${departmentName || '未知部门'}`;

/** Somebody who has to do with a login device. */
export const DeviceUser = ({ info = {}, name, owner, hiddenSex, note, children }: DeviceUserProps) => (
  <View style={styles.line}>
    <Avatar size={40} photo={info.photo} owner={owner} />
    <View style={styles.texts}>
      <View style={styles.name}>
        <Txt numberOfLines={1} style={styles.shrink}>
          {name || info.name || '未知'}
        </Txt>
        {!hiddenSex && <SexMark sex={info.gender} />}
      </View>
      <Txt size={12} color="c9" numberOfLines={1}>
        {note ?? workplaceOf(info)}
      </Txt>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
});
