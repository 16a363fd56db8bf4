/*
 * Gathers a flat list of offers into one group per `typeId`, then sorts the groups by place and
 * the offers in them by size.
 */
import { platformCompanyId } from '@/api/appConfig';
import type { ResourcePackageConfig, ScopeType } from '@/api/record/resource/packages';

/** The offers of one city or of one company. */
export interface ScopeGroup {
  key: string;
  type: ScopeType;
  name: string;
  childs: ResourcePackageConfig[];
}

/**
 * Sorts a copy, so the caller's list keeps its order.
 */
export const bySize = (offers: readonly ResourcePackageConfig[]) =>
  [...offers].sort((one, other) => Number(one.resourceNum) - Number(other.resourceNum));

/** Cities come first, by their codes, then companies as they come. */
export function scopeGroups(offers: readonly ResourcePackageConfig[]): ScopeGroup[] {
  const groups = new Map<string, ScopeGroup>();
  for (const offer of offers) {
    const { typeId: key = '', type = 0, typeIdName } = offer;
    // The first offer of a group settles its type and name.
    const group = groups.get(key) ?? { key, type, name: typeIdName || unnamed(key), childs: [] };
    group.childs.push(offer);
    groups.set(key, group);
  }
  // A code made of digits sorts by its value. Others share the largest place, and the stable sort
  // leaves them in order of arrival.
  const place = ({ key }: ScopeGroup) => (/^\d+$/.test(key) ? Number(key) : Number.MAX_SAFE_INTEGER);
  return [...groups.values()]
    .sort((one, other) => place(one) - place(other))
    .map((group) => ({ ...group, childs: bySize(group.childs) }));
}

const unnamed = (key: string) => (key === platformCompanyId ? '平台' : '未知');
