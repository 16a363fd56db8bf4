/** The signed-in user's rights: menu id, then path id, then the JSON text of a `PathRule`. */
export type DataScope = Record<string, Record<string, string | undefined> | undefined>;

/** Action key, for example `insert` or `edit`, to its rule. */
export type PathRule = Record<string, ActionRule | undefined>;

export interface ActionRule {
  /** The action is switched off. */
  close?: boolean;
  limits?: {
    /** Data range: 1 own records, 2 own department, 3 chosen departments. */
    1?: { limit?: boolean; value?: number | string; depts?: { id: string; name?: string }[] };
    /** An excluded status. */
    6?: { limit?: boolean; value?: number | string };
  };
}
