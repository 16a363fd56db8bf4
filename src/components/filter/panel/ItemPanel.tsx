/*
 * Chooses a panel by the shape of the item: `children` leads to the groups panel, `tree` to
 * columns, anything else to a plain option list. The last two show and report one value under the
 * item's own key through `change`. The groups panel deals with many keys at once, so it reports
 * through `changeOther` and names the keys that belong to this item.
 */
import type { PanelItem } from '../bar/FilterItem';
import { ownKeysOf, type Values } from '../bar/filterValues';
import { useFilterOptions } from '../bar/useFilterOptions';
import type { OptionId, TreeOption } from '../FilterDefinition';
import { OptionsPanel } from './OptionsPanel';
import { OtherFilterPanel } from './OtherFilterPanel';
import { TreePanel } from './TreePanel';

interface ItemPanelProps {
  item: PanelItem;
  values: Values;
  otherValues: Values;
  change(part: Values): void;
  /** What is chosen under one of `ownKeys` goes to the bar's own values. */
  changeOther(values: Values, ownKeys?: readonly string[]): void;
  handleClose(): void;
  hiddenSpecial?: boolean;
  hiddenFooter?: boolean;
  maxFilterHeight?: number;
  otherMinusHeight?: number;
}

/** What the panel of an item holds. */
export function ItemPanel({ item, values, otherValues, change, changeOther, ...props }: ItemPanelProps) {
  const { handleClose, hiddenSpecial, hiddenFooter, maxFilterHeight, otherMinusHeight } = props;
  // Runs before the branches because React needs the same hooks on each render. Tree items and
  // groups pass `{}`, as the result is used only by the plain list at the end.
  const options = useFilterOptions('tree' in item || 'children' in item ? {} : item);

  if ('children' in item) {
    const ownKeys = ownKeysOf(item);
    // Holds an entry for each own key, even an unset one. Spread after `otherValues`, it therefore
    // overrides: with `otherValues` `{ a: [1] }`, own key `a` and no bar value, the panel gets `a:
    // undefined`.
    const own = Object.fromEntries(ownKeys.map((key) => [key, values[key]]));
    return (
      <OtherFilterPanel
        infos={item.children}
        value={{ ...otherValues, ...own }}
        otherMinusHeight={otherMinusHeight}
        handleClose={handleClose}
        changeValue={(chosen) => changeOther(chosen, ownKeys)}
      />
    );
  }
  const changeValue = (chosen: unknown) => change({ [item.key]: chosen });
  if ('tree' in item)
    return (
      <TreePanel
        options={item.options}
        value={values[item.key] as TreeOption[] | undefined}
        maxFilterHeight={maxFilterHeight}
        handleClose={handleClose}
        changeValue={changeValue}
      />
    );
  // Filtering with `?.` keeps missing options missing, so the panel can still tell loading from an
  // empty list.
  return (
    <OptionsPanel
      options={hiddenSpecial ? options?.filter(({ special }) => !special) : options}
      value={values[item.key] as OptionId[] | undefined}
      multiple={item.multiple}
      hiddenFooter={hiddenFooter}
      maxFilterHeight={maxFilterHeight}
      handleClose={handleClose}
      changeValue={changeValue}
    />
  );
}
