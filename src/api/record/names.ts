/** What the backend tells about an id in its response. */
export interface NameRecord {
  name?: string;
  photo?: string;
  gender?: string;
  residentialQuartersName?: string;
  [field: string]: unknown;
}

/**
 * The dictionary that comes with a response: what the ids in it stand for. Other dictionaries, from which users choose
 * values, are a `KvDict` each.
 */
export type Names = Record<string, NameRecord | undefined>;
