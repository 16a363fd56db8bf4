import dayjs from 'dayjs';
import type { RemindedEmployee, ReminderRecord } from '@/api/record/follow/reminder';

/** A reminder as the form holds it. */
export interface RemindForm extends Omit<ReminderRecord, 'forceRemind' | 'callLimit'> {
  forceRemind: boolean;
  callLimit: boolean;
  employees: RemindedEmployee[];
}

export const newReminder = (relatedNo?: string): ReminderRecord => ({
  remindType: 1,
  remindTime: dayjs().add(1, 'hour').format('YYYY-MM-DD HH:mm:ss'),
  forceRemind: 1,
  callLimit: 0,
  preStartRemind: '0',
  relatedNo,
});

export const formOf = (reminder: ReminderRecord, employees: RemindedEmployee[]): RemindForm => ({
  ...reminder,
  forceRemind: Number(reminder.forceRemind) === 1,
  callLimit: Number(reminder.callLimit) === 1,
  employees,
});

export const sentReminder = ({ employees = [], ...values }: Partial<RemindForm>): ReminderRecord => ({
  ...values,
  forceRemind: values.forceRemind ? 1 : 0,
  callLimit: values.callLimit ? 1 : 0,
  remindEmployeeId: employees.map(({ employeeId }) => employeeId).join('|'),
  // Leaving the number out removes the recommended house.
  recommendNo: values.recommendNo || undefined,
});
