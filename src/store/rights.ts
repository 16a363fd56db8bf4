import { weakMapMemoize } from 'reselect';
import { type ActionRule, limitTypes, ranges } from '@/api/record/organization/dataScope';
import type { DeptMap, DeptNode } from '@/api/record/organization/department';
import { session } from '@/api/session';
import { copyOf } from '@/api/value/copyOf';
import { readPathRule } from '@/api/value/readPathRule';
import { useAppState } from './store';

interface Path {
  pathId: string;
  /** Action, for example `insert`, `edit`, `unlock`. */
  key: string;
}

/** The record that an action is about. */
export interface CheckScope extends Path {
  depts?: string[];
  empId?: string | string[];
  status?: (string | number)[];
}

/** Parsed once for each text: components ask for their rights at every change of the store. */
const readRule = weakMapMemoize(
  (text: string | undefined, key: string): ActionRule | undefined => readPathRule(text, [key])[key],
);

const actionRule = (menuId: string, { pathId, key }: Path) => readRule(session.auth[menuId]?.[pathId], key);

/** Whether the user holds the menu right and, with a scope, may do that with the record. */
export function hasPermission(menuId: string, scope?: CheckScope): boolean {
  if (!session.auth[menuId]) return false;
  if (!scope) return true;
  const rule = actionRule(menuId, scope);
  if (rule?.close) return false;
  return inRange(rule, scope) && !isExcluded(rule, scope);
}

function inRange(rule: ActionRule | undefined, { depts = [], empId }: CheckScope): boolean {
  const range = rule?.limits?.[limitTypes.range];
  if (!range?.limit) return true;
  const value = Number(range.value);
  const within = (allowed: string[]) => !depts.length || depts.some((dept) => allowed.includes(dept));
  const own = session.deptMap[session.selfDept] ?? [];
  if (value === ranges.own) return (!empId || [empId].flat().includes(session.selfEmpId)) && within(own);
  if (value === ranges.department) return within(own);
  if (value === ranges.chosen && range.depts?.length)
    return within(range.depts.flatMap(({ id }) => session.deptMap[id] ?? []));
  return true;
}

function isExcluded(rule: ActionRule | undefined, { status = [] }: CheckScope): boolean {
  const excluded = rule?.limits?.[limitTypes.status];
  return Boolean(excluded?.limit) && status.some((value) => String(value) === String(excluded?.value));
}

/** The departments that a rule lets the user pick. */
export function filterTree({ menuId, ...path }: Path & { menuId: string }): DeptNode[] {
  if (!session.auth[menuId]) return [];
  const rule = actionRule(menuId, path);
  if (rule?.close) return [];
  const range = rule?.limits?.[limitTypes.range];
  const value = range?.limit ? Number(range.value) : 0;
  const chosen =
    value === ranges.own || value === ranges.department
      ? [session.selfDept]
      : value === ranges.chosen && range?.depts?.length && range.depts.map(({ id }) => id);
  return copyOf(chosen ? chosen.flatMap((id) => findDept(session.deptTree, id) ?? []) : session.deptTree);
}

function findDept(tree: DeptNode[], id: string): DeptNode | undefined {
  for (const node of tree) {
    const found = node.departmentId === id ? node : findDept(node.children ?? [], id);
    if (found) return found;
  }
}

/** Lists for each department its own id and those of all departments below it, in the tree's order. */
export function treeToMap(tree: DeptNode[] = []): DeptMap {
  const map: DeptMap = {};
  const walk = (nodes: DeptNode[]): string[] =>
    nodes.flatMap((node) => {
      const subtree = [node.departmentId, ...walk(node.children ?? [])];
      map[node.departmentId] = subtree;
      return subtree;
    });
  walk(tree);
  return map;
}

/** `hasPermission` for components, which render again when the user's rights change. */
export const usePermission = (menuId: string, scope?: CheckScope) => useAppState(() => hasPermission(menuId, scope));

/** For components that check many menu rights: returns a function that checks one of them. */
export function useMenuRights(): (menuId: string) => boolean {
  const rights = useAppState(({ authInfo }) => authInfo);
  return (menuId) => Boolean(rights[menuId]);
}
