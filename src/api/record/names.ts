/** What a response tells about one of its ids: of an employee, a house, an entry of a dictionary and so on. */
export interface NameRecord {
  name?: string;
  photo?: string;
  gender?: string;
  residentialQuartersName?: string;
  [field: string]: unknown;
}

/** What the ids in a response stand for, by id. The backend sends them beside the data, as `translate`. */
export type Names = Record<string, NameRecord | undefined>;
