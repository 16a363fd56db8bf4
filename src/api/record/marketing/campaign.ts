/** How close a search must come to a keyword. */
export const matchModes = { exact: 1, smart: 2, phrase: 3 } as const;
export type MatchMode = (typeof matchModes)[keyof typeof matchModes];

/** A keyword of a house in a campaign that isn't created yet; its text names it. */
export interface PromoKeyword {
  keyword: string;
  /** Yuan; without one the unit's bid counts. */
  price?: string;
  /** Without one that of the whole campaign counts. */
  mode?: MatchMode;
}

/** What is written of a creative; its texts hold wildcards in braces. */
export interface PromoIdea {
  title: string;
  description1: string;
  description2: string;
  showPhone: boolean;
  /** Of one that was there before. */
  id?: string | number;
}
