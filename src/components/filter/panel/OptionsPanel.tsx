/*
 * Shows one filter's options and keeps the ticked ids as a draft that starts from `value`. With
 * the footer, taps change only the draft, and confirming hands it to `changeValue`. An empty
 * choice is reported as `null`, and the list shows it as the option with id `none`.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyLine } from '@/components/list/EmptyLine';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { notYet } from '@/components/ui/notYet';
import type { FilterOption, OptionId } from '../FilterDefinition';
import { PanelFooter } from './FilterPanel';
import { OptionColumn } from './OptionColumn';

interface OptionsPanelProps {
  /** Missing while they are on their way. */
  options?: readonly FilterOption[];
  value?: readonly OptionId[] | null;
  multiple?: boolean;
  /** A tap on an option takes effect at once. */
  hiddenFooter?: boolean;
  maxFilterHeight?: number;
  handleClose(): void;
  changeValue(ids: OptionId[] | null): void;
}

/** One filter's options in one column. */
export function OptionsPanel({ options, value, multiple, hiddenFooter, ...props }: OptionsPanelProps) {
  const { maxFilterHeight = 400, handleClose, changeValue } = props;
  // Copied into a new array, with `null` and a missing value both becoming an empty draft.
  const [ids, setIds] = useKeptState('panel choice', [...(value ?? [])]);
  const choose = hiddenFooter ? (next: OptionId[]) => changeValue(next.length ? next : null) : setIds;

  // The order matters: an option marked `notYet` never reaches the choice, and `none` empties it
  // before it could be stored as an id. Single choice replaces the draft; multiple choice toggles,
  // so with `[1, 2]` a tap on 2 leaves `[1]` and a tap on 3 gives `[1, 2, 3]`.
  const tap = ({ id, notYet: isUnbuilt }: FilterOption) => {
    if (isUnbuilt) notYet();
    else if (id === 'none') choose([]);
    else if (!multiple) choose([id]);
    else setIds(ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]);
  };

  // Missing options mean loading and an empty array means there are none; both show a line of text
  // in place of the column.
  return (
    <>
      {options?.length ? (
        <View style={[styles.options, { maxHeight: maxFilterHeight }]}>
          <OptionColumn
            options={options}
            isChosen={(id) => (id === 'none' ? !ids.length : ids.includes(id))}
            multiple={multiple}
            onPress={tap}
          />
        </View>
      ) : (
        <EmptyLine room={40} text={options ? '无筛选项' : '加载中...'} />
      )}
      {!hiddenFooter && (
        <PanelFooter
          onClear={multiple ? () => setIds([]) : undefined}
          onCancel={handleClose}
          onConfirm={() => changeValue(ids.length ? ids : null)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexShrink: 1 },
});
