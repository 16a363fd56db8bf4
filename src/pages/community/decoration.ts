import { bareDecoration, type DecorateDetails } from '@/api/record/community/communityDetail';

/** Some homes are handed over with more than bare walls, so that there is something to tell about it. */
export const isDecorated = (decorateType?: string) =>
  (decorateType ?? '').split('|').some((id) => id && id !== bareDecoration);

/** As the record keeps it: what is left open is empty, and bare homes have no details. */
export function decorationText(decorateType: string | undefined, details: Record<keyof DecorateDetails, unknown>) {
  if (!isDecorated(decorateType)) return '{}';
  return JSON.stringify(Object.fromEntries(Object.entries(details).map(([key, value]) => [key, value || ''])));
}
