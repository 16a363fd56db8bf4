/*
 * Shows the employee list as a picker, with a mark on each card. No choice is stored here:
 * `selecteds` comes in, a press goes out through `toggleSelected`, and the mark changes once the
 * parent passes a new selection.
 */
import type { EmployeeRecord, PickedEmployee } from '@/api/record/organization/employee';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { useAppInfo } from '@/store/useAppInfo';
import { EmployeeCard } from './EmployeeCard';
import { EmployeeList, type EmployeeListProps } from './EmployeeList';

interface EmployeeSelectListProps extends EmployeeListProps {
  selecteds: readonly PickedEmployee[];
  /**
   * `isSelected` is the state before the press: true means the employee is to be taken out, false
   * that they are to be added.
   */
  toggleSelected(employee: EmployeeRecord, isSelected: boolean): void;
}

/**
 * Employees to choose from; the parent keeps the choice. Single agents share a company but are no colleagues: each
 * finds only themselves.
 */
export function EmployeeSelectList({ selecteds, toggleSelected, extraParams, ...props }: EmployeeSelectListProps) {
  const isSolo = useAppInfo((info) => info.isSolo);
  // For a solo agent this id is spread after `extraParams`, so it also overrides an `employeeId`
  // from the caller.
  const employeeId = useAppInfo((info) => info.eId);
  return (
    <EmployeeList
      {...props}
      extraParams={isSolo ? { ...extraParams, employeeId } : extraParams}
      fetchName="publicEmployeeList"
      renderItem={(employee) => {
        // Compared by id, since a fetched row and a picked employee are different objects. The
        // inner `employeeId` hides the user's own from above.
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
