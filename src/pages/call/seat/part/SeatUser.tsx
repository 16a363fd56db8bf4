import type { ReactNode } from 'react';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { officeOf } from '@/api/value/officeOf';
import { PersonRow } from '@/components/record/PersonRow';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';

interface SeatUserProps {
  person?: Partial<EmployeeRecord>;
  /** The id of the row's record, in lists that use their rows again. */
  owner?: string;
  /** In the place of the name. */
  name?: string;
  /** In the place of where they work. */
  workplace?: string;
  hiddenStatus?: boolean;
  /** At the far end. */
  children?: ReactNode;
}

/** Who calls by a seat, and where they work. */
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
