/*
 * Maps an employee record to a PersonRow, filling gaps with 未知 and coloring the status red only
 * for 离职. Company and department are joined with a slash, and an absent one is dropped, so a lone
 * department has no stray slash.
 */
import type { ReactNode } from 'react';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { PersonRow } from '@/components/record/PersonRow';
import { Txt } from '@/components/ui/Txt';

interface PrincipalRowProps {
  principal: Partial<EmployeeRecord>;
  /** Buttons at the right end. */
  children?: ReactNode;
}

/** An employee who looks after a building. */
export function PrincipalRow({ principal, children }: PrincipalRowProps) {
  const { name, photo, gender, userStatusName, companyAlias, departmentName } = principal;
  return (
    <PersonRow
      photo={photo}
      sex={gender}
      name={name || '未知'}
      beside={
        <Txt size={12} color={userStatusName === '离职' ? 'red' : 'primary'}>
          {userStatusName || '未知'}
        </Txt>
      }
      note={[companyAlias, departmentName].filter(Boolean).join('/')}
    >
      {children}
    </PersonRow>
  );
}
