import { type AttendanceRule, type PunchKind, punchKinds } from '@/api/record/attendance/attendance';
import { durationText } from '../durationText';

/** The employee's working hours and punches of the day on which they were loaded. Times read "HH:mm:ss". */
export interface AttendanceToday {
  /** By the backend's clock. */
  readAt: Date;
  /** Working hours of the employee's attendance group: both are set, or neither. */
  start?: string;
  end?: string;
  lunchBreak?: { start: string; end: string };
  startPunch?: string;
  endPunch?: string;
  /** The id of the punch at `endPunch`. */
  endId?: string;
  lunchStart?: string;
  lunchEnd?: string;
  startError?: '迟到';
  endError?: '早退';
}

export function todayOf(rule: AttendanceRule, readAt: Date): AttendanceToday {
  const { workStartTime, workEndTime, lunchBreakStartTime, lunchBreakEndTime } = rule;
  const today: AttendanceToday = { readAt };
  if (workStartTime && workEndTime) Object.assign(today, { start: workStartTime, end: workEndTime });
  if (lunchBreakStartTime && lunchBreakEndTime)
    today.lunchBreak = { start: lunchBreakStartTime, end: lunchBreakEndTime };

  for (const { workType, workTime, workAttendId } of rule.workAttends ?? []) {
    const time = workTime?.slice(11);
    if (!time) continue;
    if (workType === punchKinds.workStart) {
      today.startPunch = time;
      if (today.start && time > today.start) today.startError = '迟到';
    }
    if (workType === punchKinds.workEnd) {
      today.endPunch = time;
      today.endId = workAttendId;
      if (today.end && time < today.end) today.endError = '早退';
    }
    if (workType === punchKinds.lunchStart) today.lunchStart = time;
    if (workType === punchKinds.lunchEnd) today.lunchEnd = time;
  }
  return today;
}

export const isLunch = (kind: PunchKind) => kind === punchKinds.lunchStart || kind === punchKinds.lunchEnd;

/** When there was a punch of this kind. */
export function timeOf(kind: PunchKind, today: AttendanceToday): string | undefined {
  if (kind === punchKinds.workStart) return today.startPunch;
  if (kind === punchKinds.workEnd) return today.endPunch;
  return kind === punchKinds.lunchStart ? today.lunchStart : today.lunchEnd;
}

interface Offer {
  kind: PunchKind;
  label: string;
  look: 'normal' | 'rest' | 'update';
}

const { workStart, workEnd, lunchStart, lunchEnd } = punchKinds;

/** What the employee can punch at this time of day. */
export function offerAt(clock: string, today: AttendanceToday): Offer {
  const { lunchBreak } = today;
  if (!today.startPunch) return { kind: workStart, label: '上班', look: 'normal' };
  if (lunchBreak && clock > lunchBreak.start && clock < lunchBreak.end && !today.lunchEnd)
    return today.lunchStart
      ? { kind: lunchEnd, label: '结束午休', look: 'rest' }
      : { kind: lunchStart, label: '开始午休', look: 'rest' };
  return { kind: workEnd, label: '下班', look: today.endPunch ? 'update' : 'normal' };
}

const minutesOf = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
};

/** The time worked so far, without the lunch break; empty for none. */
export function workedTime(clock: string, { startPunch, endPunch, lunchBreak }: AttendanceToday): string {
  if (!startPunch) return '';
  const [from, to] = [minutesOf(startPunch), minutesOf(endPunch ?? clock)];
  const pause = lunchBreak ? Math.min(to, minutesOf(lunchBreak.end)) - Math.max(from, minutesOf(lunchBreak.start)) : 0;
  const worked = to - from - Math.max(0, pause);
  // The phone's clock may have been set back since the punch.
  return durationText(Math.max(0, worked));
}
