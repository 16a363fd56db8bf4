import type { EmployeeRecord, PickedEmployee } from '@/api/record/organization/employee';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { EmployeeCard } from './EmployeeCard';
import { EmployeeList, type EmployeeListProps } from './EmployeeList';

interface EmployeeSelectListProps extends EmployeeListProps {
  selecteds: readonly PickedEmployee[];
  toggleSelected(employee: EmployeeRecord, isSelected: boolean): void;
}

/** Employees to choose from; who places it keeps the choice. */
export function EmployeeSelectList({ selecteds, toggleSelected, ...props }: EmployeeSelectListProps) {
  return (
    <EmployeeList
      {...props}
      fetchName="publicEmployeeList"
      renderItem={(employee) => {
        const isSelected = selecteds.some(({ employeeId }) => employeeId === employee.employeeId);
        return (
          <EmployeeCard
            employee={employee}
            onPress={() => toggleSelected(employee, isSelected)}
            mark={<SelectMark isActive={isSelected} />}
          />
        );
      }}
    />
  );
}
