/** Today's clock-in rule of the signed-in employee. */
export interface AttendanceRule {
  /** "HH:mm:ss"; empty without an attendance group. */
  workStartTime?: string;
  workAttends?: { workType: string }[] | null;
}
