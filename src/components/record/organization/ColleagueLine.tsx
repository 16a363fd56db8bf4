import type { ReactNode } from 'react';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { officeOf } from '@/api/value/officeOf';
import { EmployeeLine } from './EmployeeLine';
import { useColleague } from './useColleague';

interface ColleagueLineProps {
  employee?: Partial<EmployeeRecord>;
  /** The day on which they did it. */
  day?: string;
  /** At the far end. */
  children?: ReactNode;
}

/** Who created or changed a record, and where they work; other companies' employees stay unnamed. */
export function ColleagueLine({ employee, day, children }: ColleagueLineProps) {
  const colleague = useColleague(employee);
  const { companyAlias, companyName, departmentName } = colleague ?? {};
  const office = officeOf({ companyAlias: companyAlias || companyName, departmentName });
  return (
    <EmployeeLine employee={colleague} note={colleague && [office, day].filter(Boolean).join('\u00A0\u00A0\u00A0')}>
      {colleague && children}
    </EmployeeLine>
  );
}
