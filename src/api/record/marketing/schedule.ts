export const weekdays = [1, 2, 3, 4, 5, 6, 7] as const;
/** 1 is Monday. */
export type Weekday = (typeof weekdays)[number];

/** Hours of one weekday in which nothing is promoted; the last one is `endHour - 1`. */
interface PausedSlot {
  weekDay: Weekday;
  startHour: number;
  endHour: number;
}

/** The promotion time as the backend keeps it; a weekday without a slot promotes all day. */
export type PauseSchedule = PausedSlot[];

/** The promotion time as it is edited: the paused hours of each weekday, in any order. */
export type PauseHourMap = { [Day in Weekday]?: number[] };
