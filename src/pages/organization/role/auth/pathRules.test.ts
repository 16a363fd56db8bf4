/*
 * Checks the way from stored paths to actions and rules, through the flat settings of the editor,
 * and back to the text that is stored. Rules are compared as JSON text in several places, so the
 * order of their fields matters as well. The expected '$' is what a path stores when no rule
 * remains.
 */
import type {
  ActionRule,
  LimitConfig,
  PathConfigItem,
  PathRule,
  RoleMenuPath,
} from '@/api/record/organization/dataScope';
import { actionsOf, lacksDepartments, rulesOf, savedRules, settingsOf, withLimit } from './pathRules';

/**
 * A rule given as a string is stored untouched, which allows broken JSON; an object is serialised.
 * An empty list of actions leaves the path without a configuration.
 */
const path = (pathId: string, actions: PathConfigItem[], rule?: PathRule | string): RoleMenuPath => ({
  pathId,
  status: 1,
  roleMenuPathId: `R${pathId}`,
  pathConfig: actions.length ? JSON.stringify(actions) : undefined,
  pathRule: typeof rule === 'string' ? rule : rule && JSON.stringify(rule),
});
const range: LimitConfig = { type: 1, isFilter: true };
const view: PathConfigItem = { key: 'view', limits: [range] };
const add: PathConfigItem = { key: 'add' };
const own: ActionRule = { limits: { 1: { limit: true, value: 1, depts: [] } } };
/**
 * Saves the loaded rules with the edits laid over them by action, and returns just the rule text
 * of each saved path.
 */
const saved = (paths: RoleMenuPath[], edited: PathRule = {}) =>
  savedRules(paths, { ...actionsOf(paths).rules, ...edited }).map(({ pathRule }) => pathRule);

// Path 2 has no actions and drops out of the result. Path 3 had view closed, but the rule of path
// 1 came first and replaces it, while old is kept although no action of that path is named so.
test('an action of several paths is shown once and saved into each of them', () => {
  const paths = [
    path('1', [view, add], { view: own }),
    path('2', []),
    path('3', [view], { view: { close: true }, old: own }),
  ];
  const { actions, rules } = actionsOf(paths);
  expect(actions).toEqual([view, add]);
  expect(rules).toEqual({ view: own });
  expect(savedRules(paths, rules)).toEqual([
    { pathId: '1', status: 1, id: 'R1', pathRule: JSON.stringify({ view: own }) },
    { pathId: '3', status: 1, id: 'R3', pathRule: JSON.stringify({ view: own, old: own }) },
  ]);
  // An open action without limits needs no rule: it is removed from both paths.
  const unlimited = withLimit(own, range, { limit: false, value: 0 });
  expect(saved(paths, { view: unlimited })).toEqual(['$', JSON.stringify({ old: own })]);
});

test.each<[string, PathConfigItem, ActionRule | undefined, object | undefined]>([
  ['a closed action keeps no limits', view, { ...own, close: true }, { close: true }],
  ['one that is open again leaves nothing', add, { close: false }, undefined],
  [
    'a required count is there without having been set',
    { key: 'phone', limits: [{ type: 4, required: true, time: 'day' }] },
    undefined,
    { limits: { 4: { limit: true, value: 1, time: 'day' } } },
  ],
])('%s', (_, action, rule, kept) => {
  // The required count is filled in during saving: with no rule at all, it becomes a limit of 1
  // per day.
  const [text] = saved([path('1', [action])], { [action.key]: rule });
  expect(text).toBe(kept ? JSON.stringify({ [action.key]: kept }) : '$');
});

// An open action lists its unset limits as undefined, so that lifting one can be told from not
// knowing it; a closed one has no such entries. In the last case, closing therefore leaves view/1
// in place.
test('limits are edited one by one, and a closed action has forgotten them', () => {
  const rules: PathRule = { view: own, add: { close: true } };
  const settings = settingsOf(rules);
  expect(settings).toMatchObject({ view: false, 'view/1': own.limits?.[1], 'view/2': undefined, add: true });
  expect(settings).not.toHaveProperty('add/1');
  expect(rulesOf(settings)).toEqual(rules);
  // Opened again after a colleague has closed it, it has the limits that the editor shows.
  expect(rulesOf({ ...settings, ...settingsOf({ view: { close: true } }), view: false })).toEqual(rules);
});

// The text breaks off and cannot be parsed, so each action of the path is stored as closed instead
// of counting as unrestricted.
test('a damaged rule stays closed', () => {
  expect(saved([path('1', [view, add], '{"view":')])).toEqual(['{"view":{"close":true},"add":{"close":true}}']);
});

// Value 3 is the range of chosen departments, and the list is empty.
test('only an open action needs the departments that it is limited to', () => {
  const chosen = (more?: object): PathRule => ({
    view: { limits: { 1: { limit: true, value: 3, depts: [] } }, ...more },
  });
  expect(lacksDepartments(chosen())).toBe(true);
  expect(lacksDepartments(chosen({ close: true }))).toBe(false);
});
