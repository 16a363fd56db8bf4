import { type RemindedEmployee, remindStatuses } from '@/api/record/follow/reminder';
import type { Names } from '@/api/record/names';
import type { OptionItem } from '@/api/record/option';
import { colors } from '@/components/ui/theme';

/** How long before the due time the reminder comes; ids are minutes. */
export const preStartRemindOptions: OptionItem[] = [
  { id: '0', name: '到点提醒' },
  { id: '5', name: '5分钟前' },
  { id: '10', name: '10分钟前' },
  { id: '30', name: '30分钟前' },
  { id: '60', name: '1小时前' },
  { id: '120', name: '2小时前' },
  { id: '360', name: '6小时前' },
];

export const remindStatusOptions: OptionItem[] = [
  { id: '0', name: '未开始' },
  { id: '1', name: '待完成' },
  { id: '2', name: '已完成' },
];

export const remindStatusTag = (stored?: number) => {
  const status = Number(stored);
  if (status === remindStatuses.due) return { text: '待完成', color: colors.primary, backgroundColor: colors.bg4 };
  if (status === remindStatuses.completed) return { text: '已完成', color: '#13BF00', backgroundColor: '#D9FFD5' };
  return { text: '未开始', color: '#FF7B00', backgroundColor: '#FFE9CF' };
};

/** Times are shown to the minute. */
export const withoutSeconds = (time?: string): string => time?.slice(0, 16) || '—';

/** The employees of a reminder. For those whom the backend no longer knows, only the id is left. */
export const employeesOf = (ids: string | undefined, names: Names): RemindedEmployee[] =>
  (ids ?? '')
    .split('|')
    .filter(Boolean)
    .map((employeeId) => ({ ...(names[employeeId] as RemindedEmployee | undefined), employeeId }));
