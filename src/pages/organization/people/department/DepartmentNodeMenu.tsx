/*
 * Offers the actions of one department in a menu that opens from a small button in its row. Each
 * right is asked for this department and its parent, and a missing right disables the option. A
 * choice is only reported through onAction, and the caller decides which form or screen it leads
 * to.
 */
import Eye from 'lucide-react-native/icons/eye';
import Network from 'lucide-react-native/icons/network';
import SquarePen from 'lucide-react-native/icons/square-pen';
import Trash from 'lucide-react-native/icons/trash-2';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { StyleSheet, View } from 'react-native';
import type { DepartmentRecord } from '@/api/record/organization/department';
import { OptionMenu } from '@/components/ui/dialog/OptionMenu';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { addDepartmentRight, addRight, departmentMenu, editDepartmentRight, employeeMenu } from '../rights';

/**
 * 'insert' and 'edit' are also types of DepartmentOpening, so the caller can pass them straight to
 * the form. A further action needs either a case of its own in the caller, as 'addEmployee' has,
 * or a title in the form.
 */
export type DepartmentAction = 'insert' | 'edit' | 'addEmployee';

interface DepartmentNodeMenuProps {
  department: DepartmentRecord;
  onAction(action: DepartmentAction): void;
}

/** What can be done with a department. */
export function DepartmentNodeMenu({ department, onAction }: DepartmentNodeMenuProps) {
  // Without a sum the label shows 0.
  const { departmentId, parentId, deptPersonnelSum = 0 } = department;
  // The rights don't know a new department until the next sign-in, so its parent counts as well.
  const depts = [departmentId, parentId];
  // The right is copied by the spread, so the shared constant stays free of this row's depts.
  const mayInsert = usePermission(departmentMenu, { ...addDepartmentRight, depts });
  const mayEdit = usePermission(departmentMenu, { ...editDepartmentRight, depts });
  const mayAddEmployee = usePermission(employeeMenu, { ...addRight, depts });
  return (
    <OptionMenu
      placement="left"
      width={160}
      options={[
        { label: '新增下级', icon: Network, disabled: !mayInsert, onPress: () => onAction('insert') },
        { label: '编辑本部', icon: SquarePen, disabled: !mayEdit, onPress: () => onAction('edit') },
        { label: '新增人员', icon: UserPlus, disabled: !mayAddEmployee, onPress: () => onAction('addEmployee') },
        { label: `查看人员(${deptPersonnelSum})`, icon: Eye, disabled: true },
        { label: '删除', icon: Trash, disabled: true },
      ]}
    >
      <View style={styles.trigger}>
        <Txt size={12} color="primary">
          管理
        </Txt>
      </View>
    </OptionMenu>
  );
}

const styles = StyleSheet.create({
  trigger: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 6, backgroundColor: colors.bg3 },
});
