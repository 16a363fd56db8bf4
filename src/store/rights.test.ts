/*
 * Checks the permission rules against one small department tree and a session filled in directly,
 * without the store. The tree and the user, employee E1 in department B, are set once; the
 * permission cases then replace `session.auth`, so they don't depend on each other's order.
 */
import type { ActionRule } from '@/api/record/organization/dataScope';
import { session } from '@/api/session';
import { type CheckScope, filterTree, hasPermission, treeToMap } from './rights';

const dept = (departmentId: string, ...children: ReturnType<typeof node>[]) => node(departmentId, children);
const node = (departmentId: string, children: object[]) => ({ departmentId, name: departmentId, children }) as never;
const tree = [dept('A', dept('B', dept('D')), dept('C'))];

const ask = { pathId: 'P', key: 'edit' };
/**
 * Without a rule the menu M is still there with an undefined text: the menu right holds and the
 * action has no limits.
 */
const allow = (rule?: ActionRule) => {
  session.auth = { M: { P: rule && JSON.stringify({ edit: rule }) } };
};
/**
 * The ids matter for value 3 alone. With none given the list is empty, and that limit falls away.
 */
const range = (value: number | string, ...ids: string[]): ActionRule => ({
  limits: { 1: { limit: true, value, depts: ids.map((id) => ({ id })) } },
});

beforeAll(() => {
  Object.assign(session, { selfDept: 'B', selfEmpId: 'E1', deptTree: tree, deptMap: treeToMap(tree) });
});

test('a department stands for itself and all below it', () => {
  expect(treeToMap(tree)).toEqual({ A: ['A', 'B', 'D', 'C'], B: ['B', 'D'], D: ['D'], C: ['C'] });
});

// For department B the map gives B and D, so a record in D passes and one in C doesn't. What the
// scope leaves out isn't held against the user.
test.each<[string, ActionRule | undefined, Partial<CheckScope>, boolean]>([
  ['no rule', undefined, { depts: ['C'] }, true],
  ['a closed action', { close: true }, {}, false],
  ['own department, a record below it', range('2'), { depts: ['D'] }, true],
  ['own department, a record beside it', range(2), { depts: ['C'] }, false],
  ['own department, no department given', range(2), {}, true],
  ['own records, a colleague in the same department', range(1), { empId: 'E2', depts: ['B'] }, false],
  ['own records, mine among several', range(1), { empId: ['E2', 'E1'], depts: ['B'] }, true],
  ['own records, mine elsewhere', range(1), { empId: 'E1', depts: ['C'] }, false],
  ['chosen departments, inside', range(3, 'C'), { depts: ['C'] }, true],
  ['chosen departments, outside', range(3, 'C'), { depts: ['D'] }, false],
  ['chosen departments, none chosen', range(3), { depts: ['D'] }, true],
  ['an excluded status', { limits: { 6: { limit: true, value: 'originImg' } } }, { status: ['originImg'] }, false],
  ['no status given', { limits: { 6: { limit: true, value: 'originImg' } } }, {}, true],
])('%s', (_, rule, scope, allowed) => {
  allow(rule);
  expect(hasPermission('M', { ...ask, ...scope })).toBe(allowed);
});

// A rule that can't be parsed refuses the action, whereas a missing rule allows it.
test('the menu right alone, and its lack', () => {
  allow();
  expect(hasPermission('M')).toBe(true);
  expect(hasPermission('N')).toBe(false);
  session.auth = { M: { P: 'no JSON' } };
  expect(hasPermission('M', ask)).toBe(false);
});

// Only the roots of the answer are compared: no rule gives the whole tree, whose root is A. The
// unknown X adds nothing.
test.each<[string, ActionRule | undefined, string[]]>([
  ['no rule', undefined, ['A']],
  ['own department', range(2), ['B']],
  ['chosen departments, one unknown', range(3, 'D', 'X', 'C'), ['D', 'C']],
  ['a closed action', { close: true }, []],
])('departments to pick from: %s', (_, rule, ids) => {
  allow(rule);
  expect(filterTree({ menuId: 'M', ...ask }).map(({ departmentId }) => departmentId)).toEqual(ids);
});
