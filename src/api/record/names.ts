/** What the backend tells about an identifier that its answer mentions. */
export interface NameRecord {
  name?: string;
  photo?: string;
  gender?: string;
  residentialQuartersName?: string;
  [field: string]: unknown;
}

/** Identifier to record: the dictionary that comes with an answer. */
export type Names = Record<string, NameRecord | undefined>;
