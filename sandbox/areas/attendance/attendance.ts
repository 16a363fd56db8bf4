import type { AttendanceRule } from '@/api/record/attendance/attendance';
import type { Operations } from '../../backend/operation';
import { records } from '../../backend/records';

const workStart = 'KV8493785388524257286';

/** Everybody has clocked in already; without the punch the client reminds of it. */
export const attendance = records(
  (): AttendanceRule => ({ workStartTime: '09:00:00', workAttends: [{ workType: workStart }] }),
);

export const attendanceOperations: Operations = {
  getKqRule: ({ firm }) => attendance(firm),
};
