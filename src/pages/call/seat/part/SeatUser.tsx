import type { ReactNode } from 'react';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { officeOf } from '@/api/value/officeOf';
import { PersonRow } from '@/components/record/PersonRow';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';

interface SeatUserProps {
  person?: Partial<EmployeeRecord>;
  /** Replaces the employee's name. */
  name?: string;
  /** Replaces the employee's company and department. */
  workplace?: string;
  hiddenStatus?: boolean;
  /** Shown at the right end. */
  children?: ReactNode;
}

/** The employee who uses a seat. */
export const SeatUser = ({ person = {}, name, workplace, hiddenStatus, ...row }: SeatUserProps) => (
  <PersonRow
    {...row}
    photo={person.photo}
    name={name ?? person.name}
    beside={
      !hiddenStatus && (
        <TagChip size={10} color={colors.primary} bgColor={colors.bg3}>
          {person.userStatusName || '—'}
        </TagChip>
      )
    }
    note={workplace ?? officeOf(person, ' | ')}
  />
);
