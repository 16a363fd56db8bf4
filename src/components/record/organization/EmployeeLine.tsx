import type { ReactNode } from 'react';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Txt } from '@/components/ui/Txt';
import { PersonRow } from '../PersonRow';

interface EmployeeLineProps {
  employee?: Partial<EmployeeRecord>;
  /** Under the name: where they work, and when they did it. */
  note?: string;
  /** At the far end. */
  children?: ReactNode;
}

/** An employee with the state of their employment. */
export const EmployeeLine = ({ employee, ...row }: EmployeeLineProps) => (
  <PersonRow
    {...row}
    photo={employee?.photo}
    name={employee?.name}
    beside={
      employee?.userStatusName && (
        <Txt size={12} color="primary">
          {employee.userStatusName}
        </Txt>
      )
    }
  />
);
