/*
 * Draws the foot bar of the department screen: a checkbox for counting employees who have left,
 * and two actions that add an employee or a department. It keeps no state, so the parent owns
 * isResign and has to pass the new value back in before the mark changes. The rights are looked up
 * here, which lets the parent hand over its callbacks unchecked.
 */
import Network from 'lucide-react-native/icons/network';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { StyleSheet } from 'react-native';
import { CardAction } from '@/components/ui/button/CardActions';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { usePermission } from '@/store/rights';
import { addDepartmentRight, addRight, departmentMenu, employeeMenu } from '../rights';

interface DepartmentBottomBarProps {
  /** Employees who have left are counted too. */
  isResign: boolean;
  /**
   * Gets the wanted value, not the current one: a press while isResign is true calls
   * onResign(false).
   */
  onResign(isResign: boolean): void;
  addEmployee(): void;
  addDepartment(): void;
}

/** The bar below the departments: count those who have left too, add an employee or a department. */
export function DepartmentBottomBar({ isResign, onResign, addEmployee, addDepartment }: DepartmentBottomBarProps) {
  // Asked without depts, unlike in the menu of a single department, because no department has been
  // picked here. Without the right the action gets no onPress at all.
  const mayInsert = usePermission(departmentMenu, addDepartmentRight);
  const mayAddEmployee = usePermission(employeeMenu, addRight);
  return (
    <FootBar style={styles.bar}>
      <Touch
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isResign }}
        style={styles.resign}
        onPress={() => onResign(!isResign)}
      >
        <SelectMark size={16} isActive={isResign} />
        <Txt size={12} color="c6">
          显示离职
        </Txt>
      </Touch>
      <CardAction icon={UserPlus} label="新增人员" color="primary" onPress={mayAddEmployee ? addEmployee : undefined} />
      <CardAction icon={Network} label="新增部门" color="primary" onPress={mayInsert ? addDepartment : undefined} />
    </FootBar>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  resign: { flex: 1, height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
