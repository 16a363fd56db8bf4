import {
  type ActionRule,
  type LimitConfig,
  type Limits,
  type LimitType,
  limitTypes,
  noRule,
  type PathConfigItem,
  type PathRule,
  type RoleMenuPath,
  ranges,
  type SavedPathRule,
} from '@/api/record/organization/dataScope';
import { readList } from '@/api/value/readJson';
import { readPathRule } from '@/api/value/readPathRule';

interface ReadPath {
  path: RoleMenuPath;
  actions: PathConfigItem[];
  rule: PathRule;
}

/** Paths without actions have nothing to set, and are left as they are. */
const read = (paths: readonly RoleMenuPath[]): ReadPath[] =>
  paths.flatMap((path) => {
    const actions = readList<PathConfigItem>(path.pathConfig);
    const keys = actions.map(({ key }) => key);
    return actions.length ? { path, actions, rule: readPathRule(path.pathRule, keys) } : [];
  });

/** Several paths may hold an action: it is shown once, as the first of them has it. */
export function actionsOf(paths: readonly RoleMenuPath[]) {
  const actions = new Map<string, PathConfigItem>();
  const rules: PathRule = {};
  for (const { actions: held, rule } of read(paths))
    for (const action of held) {
      if (actions.has(action.key)) continue;
      actions.set(action.key, action);
      rules[action.key] = rule[action.key];
    }
  return { actions: [...actions.values()], rules };
}

/**
 * The rules as the editor holds them, one entry for each setting, so that colleagues can change different limits of an
 * action: `view` tells whether the action is closed, `view/1` is its limit of type 1.
 */
export type PathSettings = Record<string, unknown>;

const unlimited = Object.fromEntries(Object.values(limitTypes).map((type) => [type, undefined]));

/** A closed action may be stored without its limits: they are left out then, not taken as lifted. */
export const settingsOf = (rules: PathRule): PathSettings =>
  Object.fromEntries(
    Object.entries(rules).flatMap(([key, rule]) => {
      const limits = Object.entries({ ...(!rule?.close && unlimited), ...rule?.limits });
      return [[key, Boolean(rule?.close)], ...limits.map(([type, limit]) => [`${key}/${type}`, limit])];
    }),
  );

export function rulesOf(settings: PathSettings): PathRule {
  const rules: PathRule = {};
  for (const [name, value] of Object.entries(settings)) {
    if (!value) continue;
    const [key = '', type] = name.split('/');
    const rule = rules[key];
    rules[key] = type ? { ...rule, limits: { ...rule?.limits, [type]: value } } : { ...rule, close: true };
  }
  return rules;
}

/** The rule with one limit changed. */
export function withLimit(rule: ActionRule | undefined, config: LimitConfig, value: object): ActionRule {
  const { type, isFilter, time } = config;
  const kept = rule?.limits?.[type as LimitType];
  const limit = { ...kept, ...value, isFilter, ...(Boolean(time) && { time }) };
  return { ...rule, limits: { ...rule?.limits, [type]: limit } };
}

/** Adds the limits that always hold, where nothing was set for an action. */
function withRequired(action: PathConfigItem, rule?: ActionRule): ActionRule | undefined {
  let result = rule;
  for (const config of action.limits ?? []) {
    const isRequired = config.type === limitTypes.count && config.required;
    const isSet = result?.limits?.[limitTypes.count]?.limit;
    if (isRequired && !isSet) result = withLimit(result, config, { limit: true, value: 1 });
  }
  return result;
}

/** A range that lacks its departments would not limit anything. */
export const lacksDepartments = (rules: PathRule) =>
  Object.values(rules).some((rule) => {
    const range = rule?.limits?.[limitTypes.range];
    return !rule?.close && range?.limit && Number(range.value) === ranges.chosen && !range.depts?.length;
  });

/** What is stored of a rule; nothing of one that neither closes nor limits. */
function stored(rule?: ActionRule): ActionRule | undefined {
  if (rule?.close) return { close: true };
  const limits: Limits = { ...rule?.limits };
  if (!limits[limitTypes.range]?.limit) delete limits[limitTypes.range];
  return Object.keys(limits).length ? { ...rule, limits } : undefined;
}

/** All paths of an entry with what was set for their actions. */
export function savedRules(paths: readonly RoleMenuPath[], edited: PathRule): SavedPathRule[] {
  const rules = Object.fromEntries(
    actionsOf(paths).actions.map((action) => {
      const rule = edited[action.key];
      return [action.key, rule?.close ? rule : withRequired(action, rule)];
    }),
  );
  return read(paths).map(({ path, actions, rule }) => {
    const all = { ...rule, ...Object.fromEntries(actions.map(({ key }) => [key, rules[key]])) };
    const kept = Object.entries(all).flatMap(([key, one]) => {
      const what = stored(one);
      return what ? [[key, what]] : [];
    });
    const { pathId, status, roleMenuPathId: id } = path;
    return { pathId, status, id, pathRule: kept.length ? JSON.stringify(Object.fromEntries(kept)) : noRule };
  });
}
