import { notis } from '@/components/record/noticeTypes';

/** The groups of notices with their numbers of unread ones: "全部" first, then by that number. */
export function noticeGroups(unread: Readonly<Record<string, unknown>>) {
  const countOf = (key: string) => key.split('|').reduce((sum, type) => sum + (Number(unread[type]) || 0), 0);
  const [all, ...groups] = notis.map((group) => ({ ...group, count: group.key === 'all' ? 0 : countOf(group.key) }));
  return [...(all ? [all] : []), ...groups.sort((one, other) => other.count - one.count)];
}
