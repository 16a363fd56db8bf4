import type { ReactNode } from 'react';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { PersonRow } from '@/components/record/PersonRow';
import { SexMark } from '@/components/record/SexMark';

interface DeviceUserProps {
  info?: Partial<EmployeeRecord>;
  name?: string;
  hiddenSex?: boolean;
  /** Below the name; where they work unless told. */
  note?: string;
  /** At the far end. */
  children?: ReactNode;
}

export const workplaceOf = ({ companyAlias, departmentName }: Partial<EmployeeRecord> = {}) =>
  `${companyAlias || '公司名称'} | ${departmentName || '未知部门'}`;

/** An employee who uses a login device, or has authorised it. */
export const DeviceUser = ({ info = {}, name, hiddenSex, note, ...row }: DeviceUserProps) => (
  <PersonRow
    {...row}
    photo={info.photo}
    name={name || info.name || '未知'}
    beside={!hiddenSex && <SexMark sex={info.gender} />}
    note={note ?? workplaceOf(info)}
  />
);
