import CircleUser from 'lucide-react-native/icons/circle-user-round';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeptNode } from '@/api/record/organization/department';
import { pathTo } from '@/components/picker/organization/DeptColumns';
import { DeptEmpPicker } from '@/components/picker/organization/DeptEmpPicker';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { FilterLabel } from './FilterLabel';
import type { RemindFilter } from './remindFilter';

interface RemindOrgFilterProps {
  org: RemindFilter['org'];
  onChange(org: RemindFilter['org']): void;
}

/** Whose reminders: a department's, some employees', or with one tap the own ones. */
export function RemindOrgFilter({ org, onChange }: RemindOrgFilterProps) {
  const { deptTree, dId = null, eId = '', eName, avatar } = useAppInfo();
  const [open, setOpen] = useState(false);
  const isSelf = org?.employees.length === 1 && org.employees[0]?.employeeId === eId;
  const choose = (chosen: RemindFilter['org']) => {
    setOpen(false);
    onChange(chosen);
  };
  const toggleSelf = () =>
    onChange(isSelf ? undefined : { departmentId: dId, employees: [{ employeeId: eId, name: eName, photo: avatar }] });

  return (
    <View style={styles.row}>
      <FilterLabel text={orgName(org, deptTree)} placeholder="部门人员" onPress={() => setOpen(true)} />
      <Touch hitSlop={8} accessibilityLabel="只看自己" accessibilityState={{ selected: isSelf }} onPress={toggleSelf}>
        <CircleUser size={18} color={isSelf ? colors.primary : colors.c9} />
      </Touch>
      <DeptEmpPicker
        visible={open}
        title="部门-人员"
        clearable
        tree={deptTree}
        value={org?.departmentId}
        empValue={org?.employees}
        onChange={(departmentId, employees) => choose({ departmentId, employees })}
        onClear={() => choose(undefined)}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

function orgName(org: RemindFilter['org'], tree: readonly DeptNode[]): string {
  if (org?.employees.length) return org.employees.map(({ name }) => name || '—').join('、');
  return org?.departmentId ? (pathTo(tree, org.departmentId).at(-1)?.name ?? '未知') : '';
}

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 } });
