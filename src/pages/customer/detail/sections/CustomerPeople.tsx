/*
 * Shows two sections of employees for one customer: the one who entered the record and those it
 * belongs to. The first comes straight from fields of the customer. The second is read from a JSON
 * string in the record and completed with the employees' data from `names`, which the caller has
 * to supply.
 */
import { useNavigation } from '@react-navigation/native';
import type { Belonger, CustomerDetail } from '@/api/record/customer/customerDetail';
import type { Names } from '@/api/record/names';
import { readJson } from '@/api/value/readJson';
import { portraitOf } from '@/api/value/toUri';
import type { Navigation } from '@/components/ui/screen/route';
import { type PersonEntry, PersonInfoSection } from './PersonInfoSection';

interface CustomerPeopleProps {
  customer: CustomerDetail;
  names: Names;
  editable: boolean;
}

/** Who entered the customer, and whom they belong to. */
export function CustomerPeople({ customer, names, editable }: CustomerPeopleProps) {
  const { myCustomerNo, entryIdInfo, entryIdTime, entryTime } = customer;
  const navigation = useNavigation<Navigation>();
  // Handed on only if the customer is editable; otherwise the section gets no handler.
  const edit = () => navigation.push('Belonger', { myCustomerNo });
  return (
    <>
      <PersonInfoSection title="录入信息" infos={[{ ...entryIdInfo, time: entryIdTime || entryTime, tag: '信息方' }]} />
      <PersonInfoSection
        title="归属人信息"
        infos={belongersOf(customer, names)}
        handleEdit={editable ? edit : undefined}
      />
    </>
  );
}

/** The employees whom the customer belongs to. For those whom the backend no longer knows, only the id shows. */
const belongersOf = ({ ascriptionManJson }: CustomerDetail, names: Names): PersonEntry[] =>
  Object.values(readJson<Record<string, Belonger>>(ascriptionManJson)).flatMap((belonger, i) => {
    // Returning an empty array makes `flatMap` skip an empty entry, while an object returned below
    // counts as one element.
    if (!belonger) return [];
    // Counts from 0, hence the `+ 1` in the tag. Without an index of its own an entry takes its
    // position, in which skipped ones count too: after one empty entry the next is "归属人2".
    const { employeeId, index = i } = belonger;
    // May be undefined. Spreading that adds nothing, and the photo stays undefined, so number and
    // tag remain.
    const known = names[employeeId];
    return {
      ...known,
      photo: known && portraitOf(known.photo, known.gender),
      employeeId,
      tag: `归属人${index + 1}`,
    };
  });
