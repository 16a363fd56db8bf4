import type { LeadDetail } from '@/api/record/resource/lead';

/** The icon of the site or mini program through which somebody came; Baidu's has two codes. */
export function channelOf({ application }: LeadDetail): string[] {
  if (!application) return [];
  return [application === 'swan' ? 'baidu' : application];
}
