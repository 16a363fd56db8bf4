/*
 * Shows the colleague behind a step in a project's life, with the day taken from time by cutting
 * it at the first space.
 */
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { ColleagueLine } from '@/components/record/organization/ColleagueLine';
import { ContactMarks } from '@/components/record/organization/ContactMarks';
import { useColleague } from '@/components/record/organization/useColleague';

interface EmployeeInfoCardProps {
  title: string;
  info?: Partial<EmployeeRecord>;
  /** When they did it. */
  time?: string;
}

/** Who did something to a project, where it is a colleague. */
export function EmployeeInfoCard({ title, info, time }: EmployeeInfoCardProps) {
  const colleague = useColleague(info);
  // No card at all without a name. The return has to stay below useColleague, because React needs
  // hooks to run in the same order on each render.
  if (!colleague?.name) return null;
  return (
    <DetailCard title={title}>
      <ColleagueLine employee={colleague} day={time?.split(' ')[0]}>
        <ContactMarks />
      </ColleagueLine>
    </DetailCard>
  );
}
