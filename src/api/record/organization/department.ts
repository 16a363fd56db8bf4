/** A department with those below it. */
export interface DeptNode {
  departmentId: string;
  name: string;
  children?: DeptNode[];
  [field: string]: unknown;
}

/** Department id to itself and every department below it. */
export type DeptMap = Record<string, string[] | undefined>;
