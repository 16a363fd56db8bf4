import type { CornucopiaItem } from '../record/resource/lead';

/** Whether the viewer is a single agent and the lead a shared one, which each single agent can take for themselves. */
export const isSharedLead = ({ shareFlag, detail }: CornucopiaItem, keyType: string, isSolo?: boolean): boolean =>
  Boolean(isSolo && keyType !== '1-1' && Number(detail?.shareFlag ?? shareFlag));

/** The customers and listings that a lead has become; of a shared one each knows only their own. */
export function madeOfLead(lead: CornucopiaItem, keyType: string, isSolo?: boolean): string[] {
  const [made = ''] = [isSharedLead(lead, keyType, isSolo) ? lead.personalRelevanceId : lead.relevanceId].flat();
  return made.split('|').filter(Boolean);
}
