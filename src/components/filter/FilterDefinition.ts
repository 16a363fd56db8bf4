import type { PickedEmployee } from '@/api/record/organization/employee';
import type { FetchName } from '@/api/table/operations';
import type { ListParams } from '@/components/list/pageQuery';
import type { DateRange } from '@/components/picker/date/DateRangePicker';

/** Ids of dictionary entries are texts; a definition may number its own options. */
export type OptionId = string | number;

export interface FilterOption {
  /** "none" stands for no restriction. A range reads "100|200", with "*" for an open end. */
  id: OptionId;
  name: string;
  /** Left out where the bar has `hiddenSpecial`. */
  special?: boolean;
  /** Shown already, but it can't be chosen yet. */
  notYet?: boolean;
}

export interface TreeOption {
  id: OptionId;
  name: string;
  children?: readonly TreeOption[];
}

/** Fixed options, or those below an entry of the backend's dictionary, which get a "不限" of their own. */
type Options = { options: readonly FilterOption[]; kvKey?: undefined } | { kvKey: string; options?: undefined };

export interface FilterGroup<Key extends string = string> {
  label: string;
  key: Key;
  /** With more than one entry the days are kept under the key followed by "Date". */
  data: readonly GroupEntry[];
}

export type GroupEntry = ({ type: 'options'; multiple?: boolean } & Options) | { type: 'date' };

/** What is chosen is kept as ids, also where there can be only one. */
type OptionsItem<Key extends string = string> = { label: string; key: Key; multiple?: boolean } & Options;

/**
 * What is chosen is kept as a path of options, from the top down. The screen fills in `options` once it has loaded
 * them.
 */
interface TreeItem<Key extends string = string> {
  label: string;
  key: Key;
  tree: true;
  options?: readonly TreeOption[];
}

/** Chooses a department or employees and keeps them as one `DeptChoice`. */
export interface DeptItem<Key extends string = string> {
  label: string;
  key: Key;
  type: 'dept';
}

/** Opens groups of further filters; what they choose in one of `useValueKeys` counts as chosen in the bar itself. */
export interface MoreItem<Key extends string = string> {
  label: string;
  key: string;
  children: readonly FilterGroup<Key>[];
  useValueKeys?: readonly Key[];
}

export type FilterItem<Key extends string = string> = (
  | OptionsItem<Key>
  | TreeItem<Key>
  | DeptItem<Key>
  | MoreItem<Key>
) & {
  /** Not for users of the personal edition. */
  companyOnly?: boolean;
};

export interface DeptChoice {
  departmentId?: string | null;
  employees?: PickedEmployee[] | null;
}

/** What every bar can choose beside the items of its definition. */
export interface BarValues {
  /** City, area and business circle joined by "|". */
  codes?: string;
  departmentId?: string;
  employees?: PickedEmployee[];
  date?: DateRange;
  sort?: OptionId[];
  /** The kind of list. */
  type?: OptionId[];
}

/** The state that a bar and its list start from. */
export interface FilterState<Params extends object = object, Values extends object = object> {
  /** What is chosen in the bar itself. */
  initValue: Values;
  /** What is chosen in the panel of further filters. */
  initOtherValue: Values | null;
  /** Both of them together. */
  originValue: Values;
  /** The parameters of the list's operation that `originValue` stands for. */
  formatValue: Params;
}

/**
 * What a list can be filtered by, and how that reads in the parameters of its operation. `Values` names
 * what can be chosen: `interface RoomValues extends BarValues { floor?: OptionId[] }`.
 */
export interface FilterDefinition<Name extends FetchName, Values extends object> {
  filter?: readonly FilterItem<keyof Values & string>[];
  /** Groups behind the button for further filters. */
  other?: readonly FilterGroup<keyof Values & string>[];
  sort?: readonly FilterOption[];
  /** What is chosen on the first visit of a day. */
  init?: Partial<FilterState<ListParams<Name>, Values>>;
  /** Kinds of list, each with items of its own. */
  filterTypes?: readonly (FilterOption & { filter?: readonly FilterItem<keyof Values & string>[] })[];
  /** A second row of items. */
  extraFilter?: readonly FilterItem<keyof Values & string>[];
  /** Names for the chips of what is chosen, by value or by key and value: "sortcreateTime:desc". */
  translate?: Readonly<Record<string, string>>;
  /** Gets what is chosen and nothing else; a parameter that comes out undefined isn't sent. */
  formatFilter(values: Values, employeeId: string): ListParams<Name>;
}
