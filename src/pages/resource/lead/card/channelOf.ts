import type { LeadDetail } from '@/api/record/resource/lead';

/**
 * The icon of the site or mini program through which somebody came; Baidu's has two codes. Some kinds of leads show only
 * certain channels.
 */
export function channelOf({ application }: LeadDetail, shown?: readonly string[]): string[] {
  if (!application) return [];
  const channel = application === 'swan' ? 'baidu' : application;
  return !shown || shown.includes(channel) ? [channel] : [];
}
