import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import type { NameRecord, Names } from '@/api/record/names';

interface LastChange {
  time?: string;
  employee?: NameRecord;
}

/** Who changed a field of the head last, by the field's name. */
export const lastChanges = ({ mcRecords }: Pick<CustomerDetail, 'mcRecords'>, names: Names) =>
  Object.fromEntries(
    (mcRecords ?? []).map(({ fieldName, createId, createTime }): [string, LastChange] => [
      fieldName,
      { time: createTime, employee: names[createId] },
    ]),
  ) as Record<string, LastChange | undefined>;
