/** A phrase that an employee keeps for follow-ups. */
export interface QuickFollowPhrase {
  id: string;
  content: string;
}
