import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef } from 'react';
import { copyOf } from '@/api/value/copyOf';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { useToday } from '@/components/ui/time/useToday';
import { setInfo } from '@/store/section/filterInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { withoutUndefined } from '../filterQuery';
import { chosenOf, type Values } from './filterValues';

export interface FilterValuesProps<Chosen extends object> {
  /** The kind of list: with it, what is chosen is kept for the day. */
  type?: string;
  formatFilter?(values: Chosen, employeeId: string): object;
  /** Read when the bar is created, as is `initOtherValue`. */
  initValue?: Chosen;
  initOtherValue?: Chosen | null;
  /** Gets the list's parameters after each change, and nothing before the first. */
  changeValue?(params: Record<string, unknown>): void;
  /** Gets the parameters again when they depend on the day, as those of "today" do, and a new one has begun. */
  renewValue?(params: Record<string, unknown>): void;
}

const today = () => dayjs().format('YYYY-MM-DD');

/** What a filter bar has chosen. */
export function useFilterValues<Chosen extends object>(props: FilterValuesProps<Chosen>) {
  const { type, formatFilter, changeValue, renewValue } = props;
  const employeeId = useAppInfo((info) => info.eId) ?? '';
  const [values, setValues] = useKeptState<{ main: Values; other: Values }>('filters', {
    main: { ...props.initValue },
    other: { ...props.initOtherValue },
  });
  // A second change can come before the first is drawn.
  const latest = useRef(values);

  const paramsOf = (chosen: Values): Record<string, unknown> => {
    const copy = copyOf(chosen);
    return withoutUndefined(formatFilter ? formatFilter(copy as Chosen, employeeId) : copy);
  };
  const keep = (main: Values, other: Values) => {
    latest.current = { main, other };
    setValues(latest.current);

    const initValue = chosenOf(main);
    const initOtherValue = chosenOf(other);
    const originValue = { ...initValue, ...initOtherValue };
    const formatValue = paramsOf(originValue);
    if (type) {
      const further = Object.keys(initOtherValue).length ? initOtherValue : null;
      const saved = { originValue, initValue, initOtherValue: further, formatValue };
      const key = `${employeeId}_${type}`;
      store.dispatch(setInfo({ [key]: { date: today(), ...copyOf(saved) } }));
    }
    changeValue?.(formatValue);
  };

  const day = useToday();
  const asked = useRef({ values, params: '' });
  const compare = useEffectEvent(() => {
    const params = paramsOf({ ...chosenOf(values.main), ...chosenOf(values.other) });
    const before = asked.current;
    asked.current = { values, params: JSON.stringify(params) };
    if (before.params && before.values === values && before.params !== asked.current.params) renewValue?.(params);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same choice can ask for something else on another day
  useEffect(() => compare(), [day, values]);

  return {
    ...values,
    change: (part: object) => keep({ ...latest.current.main, ...part }, latest.current.other),
    /** The values of `ownKeys` go into the bar's own. */
    changeOther(chosen: Values, ownKeys: readonly string[] = []) {
      const moved = Object.fromEntries(ownKeys.map((key) => [key, chosen[key]]));
      const rest = Object.entries(chosen).filter(([key]) => !ownKeys.includes(key));
      keep({ ...latest.current.main, ...moved }, Object.fromEntries(rest));
    },
    clear: () => keep({}, {}),
    clearOther: (key: string) => keep(latest.current.main, { ...latest.current.other, [key]: undefined }),
  };
}
