/**
 * The signed-in user's rights: menu id, then path id, then the JSON text of a `PathRule`. A path is something that can
 * be done from a menu, such as editing employees. It has one or more actions, each with a rule of its own.
 */
export type DataScope = Record<string, Record<string, string | undefined> | undefined>;

/** The rules of a path, by the key of the action, such as `insert` or `edit`. Without a rule an action is unlimited. */
export type PathRule = Record<string, ActionRule | undefined>;

export interface ActionRule {
  /** The action is switched off. */
  close?: boolean;
  limits?: Limits;
}

/** What can limit an action; the app itself heeds the range and the excluded status, the backend all of them. */
export const limitTypes = {
  range: 1,
  region: 2,
  house: 3,
  count: 4,
  options: 5,
  status: 6,
  groups: 7,
  company: 8,
  excludedHouse: 9,
} as const;

export type LimitType = (typeof limitTypes)[keyof typeof limitTypes];

/** Whose records an action may touch: any, one's own, one's department's, chosen departments'. */
export const ranges = { unlimited: 0, own: 1, department: 2, chosen: 3 } as const;

/** One limit as it is set. */
interface LimitValue<Value = unknown> {
  /** Whether the limit is switched on. */
  limit?: boolean;
  value?: Value | null;
  /** Both belong to the backend and are copied from the limit's configuration. */
  isFilter?: unknown;
  time?: unknown;
}

export interface NamedId {
  id: string;
  name?: string;
}

type ClosedOptions = Record<string, { close?: boolean } | undefined>;
export type ClosedGroups = Record<string, { close?: boolean; value?: ClosedOptions | null } | undefined>;

export interface Limits {
  /** One of `ranges`; with the last one, the departments. */
  1?: LimitValue<number | string> & { depts?: NamedId[] };
  /** Codes of a city, an area and a business circle, joined by "|" as far as they go. */
  2?: LimitValue<NamedId[]>;
  /** Numbers of communities, projects and listings. */
  3?: LimitValue<NamedId[]>;
  /** How often a day. */
  4?: LimitValue<number>;
  5?: LimitValue<ClosedOptions>;
  /** The excluded status. */
  6?: LimitValue<number | string>;
  7?: LimitValue<ClosedGroups>;
  /** Placeholders, numbered from 0: real companies can't be chosen yet. */
  8?: LimitValue<{ id: number; name: string }[]>;
  9?: LimitValue<NamedId[]>;
}

interface LimitOption {
  key?: string;
  label?: string;
  tips?: string;
}

/** A limit that an action can carry. */
export interface LimitConfig {
  /** Mostly a `LimitType`; the backend may know more. */
  type: number;
  isFilter?: unknown;
  time?: unknown;
  /** Only limits that count per day have one. */
  name?: string;
  desc?: string;
  tips?: string;
  required?: boolean;
  options?: (LimitOption & { children?: LimitOption[] })[];
}

/** An action whose rule a role can set. */
export interface PathConfigItem {
  key: string;
  label?: string;
  tips?: string;
  limits?: LimitConfig[];
}

/** What a role has set for one path of a menu. */
export interface RoleMenuPath {
  pathId: string;
  status?: number;
  roleMenuPathId?: string;
  /** JSON text of a list of `PathConfigItem`. */
  pathConfig?: string;
  /** JSON text of a `PathRule`; see `readPathRule`. */
  pathRule?: string;
}

/** A `RoleMenuPath` as it is saved: `id` is its `roleMenuPathId`, and the rule may be `noRule`. */
export interface SavedPathRule {
  id?: string;
  pathId: string;
  status?: number;
  pathRule: string;
}

/** Sent for a rule that holds nothing any more. */
export const noRule = '$';
