/*
 * Joins a picker for a department or employees with a switch for the user's own reminders. Both
 * report through the same `onChange`, so each replaces what the other has set. Nothing is stored
 * here: whether the switch is lit follows from `org` on each render.
 */
import CircleUser from 'lucide-react-native/icons/circle-user-round';
import { StyleSheet, View } from 'react-native';
import { type Scope, ScopeFilter } from '@/components/filter/single/ScopeFilter';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

interface RemindOrgFilterProps {
  org?: Scope;
  onChange(org?: Scope): void;
}

/** Chooses whose reminders are listed: a department's, some employees', or with one tap the user's own. */
export function RemindOrgFilter({ org, onChange }: RemindOrgFilterProps) {
  const { dId = null, eId = '', eName, avatar } = useAppInfo();
  // Also true if the user picked just themselves in the picker. With the id EP1, a scope of EP1
  // lights the switch, and one of EP1 and EP2 does not.
  const isSelf = org?.employees.length === 1 && org.employees[0]?.employeeId === eId;
  // Switching off clears the whole scope; a department chosen before is not brought back.
  const toggleSelf = () =>
    onChange(isSelf ? undefined : { departmentId: dId, employees: [{ employeeId: eId, name: eName, photo: avatar }] });

  return (
    <View style={styles.row}>
      <ScopeFilter scope={org} placeholder="部门人员" onChange={onChange} />
      <Touch hitSlop={8} accessibilityLabel="只看自己" accessibilityState={{ selected: isSelf }} onPress={toggleSelf}>
        <CircleUser size={18} color={isSelf ? colors.primary : colors.c9} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 } });
