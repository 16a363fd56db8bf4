/*
 * Shows employees as cards with a circle that is ticked for the chosen ones. The choice lives with
 * the caller: a tap only reports to `toggleSelected`, and the mark changes once new `selecteds`
 * come in.
 */
import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import type { EmployeeRecord, PickedEmployee } from '../../../api/record/organization/employee';
import { colors } from '../../ui/theme';
import { EmployeeCard } from './EmployeeCard';
import { EmployeeList, type EmployeeListProps } from './EmployeeList';

interface EmployeeSelectListProps extends EmployeeListProps {
  selecteds: readonly PickedEmployee[];
  /**
   * `isSelected` tells how it was before the tap, so true asks to take the employee out.
   */
  toggleSelected(employee: EmployeeRecord, isSelected: boolean): void;
}

/** Employees to choose from; who places it keeps the choice. */
export function EmployeeSelectList({ selecteds, toggleSelected, ...props }: EmployeeSelectListProps) {
  return (
    <EmployeeList
      {...props}
      fetchName="publicEmployeeList"
      renderItem={(employee) => {
        // Compared by id, as the picked entry and the listed record may be different objects.
        const isSelected = selecteds.some(({ employeeId }) => employeeId === employee.employeeId);
        return (
          <EmployeeCard
            employee={employee}
            onPress={() => toggleSelected(employee, isSelected)}
            mark={
              isSelected ? (
                <CircleCheck size={20} color={colors.cf} fill={colors.primary} />
              ) : (
                <Circle size={20} color={colors.cd9} />
              )
            }
          />
        );
      }}
    />
  );
}
