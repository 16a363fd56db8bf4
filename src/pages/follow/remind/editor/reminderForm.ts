import dayjs from 'dayjs';
import type { RemindedEmployee, ReminderRecord } from '@/api/record/follow/reminder';
import type { Names } from '@/api/record/names';
import { employeesOf } from '../reminderTexts';

/** A reminder as the form holds it. */
export interface RemindForm extends Omit<ReminderRecord, 'forceRemind' | 'callLimit'> {
  forceRemind: boolean;
  callLimit: boolean;
  employees: RemindedEmployee[];
}

/** How many can be reminded. */
export const mostEmployees = 2;

/** When a reminder is due, unless the user says so. */
export const inAnHour = () => dayjs().add(1, 'hour').format('YYYY-MM-DD HH:mm:00');

export const newReminder = (user: RemindedEmployee): RemindForm => ({
  remindType: 1,
  forceRemind: true,
  callLimit: false,
  preStartRemind: '0',
  employees: [user],
});

export const formOf = (reminder: ReminderRecord, names: Names): RemindForm => ({
  ...reminder,
  forceRemind: Number(reminder.forceRemind) === 1,
  callLimit: Number(reminder.callLimit) === 1,
  employees: employeesOf(reminder.remindEmployeeId, names),
});

export const sentReminder = ({ employees, ...values }: RemindForm): ReminderRecord => ({
  ...values,
  forceRemind: values.forceRemind ? 1 : 0,
  callLimit: values.callLimit ? 1 : 0,
  // With somebody whom a colleague has added meanwhile there may be too many.
  remindEmployeeId: employees
    .slice(0, mostEmployees)
    .map(({ employeeId }) => employeeId)
    .join('|'),
  // Leaving the number out removes the recommended house.
  recommendNo: values.recommendNo || undefined,
});
