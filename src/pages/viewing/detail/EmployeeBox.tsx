import type { ReactNode } from 'react';
import type { EmployeeInfo } from '@/api/record/customer/customer';
import { officeOf } from '@/api/value/officeOf';
import { PersonBox } from '@/components/record/detail/PersonBox';

interface EmployeeBoxProps {
  employee?: EmployeeInfo;
  /** At the far end. */
  children?: ReactNode;
}

/** An employee who has to do with a viewing, and where they work. */
export const EmployeeBox = ({ employee = {}, children }: EmployeeBoxProps) => (
  <PersonBox info={employee} hiddenSex tag={employee.userStatusName} facts={[officeOf(employee)]}>
    {children}
  </PersonBox>
);
