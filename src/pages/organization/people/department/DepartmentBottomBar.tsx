import Network from 'lucide-react-native/icons/network';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { StyleSheet } from 'react-native';
import { CardAction } from '@/components/ui/button/CardActions';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { useFoot } from '@/components/ui/screen/useFoot';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { addDepartmentRight, addRight, departmentMenu, employeeMenu } from '../rights';

interface DepartmentBottomBarProps {
  /** Employees who have left are counted too. */
  isResign: boolean;
  onResign(isResign: boolean): void;
  addEmployee(): void;
  addDepartment(): void;
}

/** The bar below the departments: count those who have left too, add an employee or a department. */
export function DepartmentBottomBar({ isResign, onResign, addEmployee, addDepartment }: DepartmentBottomBarProps) {
  const bottom = useFoot();
  const mayInsert = usePermission(departmentMenu, addDepartmentRight);
  const mayAddEmployee = usePermission(employeeMenu, addRight);
  return (
    <ShadowBox style={[styles.bar, { paddingBottom: bottom }]}>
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
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.cf },
  resign: { flex: 1, height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
