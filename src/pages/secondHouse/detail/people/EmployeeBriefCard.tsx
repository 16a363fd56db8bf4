import type { EmployeeRecord } from '@/api/record/organization/employee';
import { officeOf } from '@/api/value/officeOf';
import { PersonBox } from '@/components/record/detail/PersonBox';
import { ContactMarks } from '@/components/record/organization/ContactMarks';

interface EmployeeBriefCardProps {
  info?: Partial<EmployeeRecord>;
  showSex?: boolean;
  /** Shown in place of the employee's status. */
  tag?: string;
}

/** An employee who has to do with a listing. */
export function EmployeeBriefCard({ info, showSex, tag }: EmployeeBriefCardProps) {
  if (!info) return null;
  return (
    <PersonBox info={info} hiddenSex={!showSex} tag={tag ?? info.userStatusName} facts={[officeOf(info)]}>
      <ContactMarks />
    </PersonBox>
  );
}
