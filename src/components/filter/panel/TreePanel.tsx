/*
 * Lets the user walk down a tree, with the draft held as the path of chosen options from the top.
 * Each option on the path that has children opens a further column, and a tap in a column rewrites
 * the path from that depth on. Confirming reports the path, or `null` when it is empty.
 */
import { EmptyLine } from '@/components/list/EmptyLine';
import { LevelColumns } from '@/components/picker/LevelColumns';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { none } from '../definitionParts';
import type { TreeOption } from '../FilterDefinition';
import { PanelFooter } from './FilterPanel';
import { OptionColumn } from './OptionColumn';

interface TreePanelProps {
  options?: readonly TreeOption[];
  /** The chosen options from the top down. */
  value?: readonly TreeOption[] | null;
  maxFilterHeight?: number;
  handleClose(): void;
  changeValue(path: TreeOption[] | null): void;
}

/** One filter's options in columns, one for each level along what is chosen. */
export function TreePanel({ options = [], value, maxFilterHeight = 400, handleClose, changeValue }: TreePanelProps) {
  const [path, setPath] = useKeptState('panel choice', [...(value ?? [])]);
  // A path of A and its leaf B gives two columns, the top options and the children of A; B adds an
  // empty one, which is dropped.
  const columns = [options, ...path.map(({ children = [] }) => children)].filter((column) => column.length);

  return (
    <>
      {columns.length ? (
        <LevelColumns style={{ maxHeight: maxFilterHeight }}>
          {columns.map((column, depth) => (
            <OptionColumn
              key={path[depth - 1]?.id ?? ''}
              options={[none, ...column.map(withCount)]}
              isChosen={(id) => id === (path[depth]?.id ?? 'none')}
              onPress={({ id }) => {
                // The rows hold only id and name, so the option with its children is looked up
                // again. `none` isn't in the column and finds nothing.
                const chosen = column.find((option) => option.id === id);
                // Deeper choices go, as they belong to the former branch. At depth 1 of `[A, B]`,
                // C gives `[A, C]` and `none` gives `[A]`.
                setPath([...path.slice(0, depth), ...(chosen ? [chosen] : [])]);
              }}
            />
          ))}
        </LevelColumns>
      ) : (
        <EmptyLine room={40} text="无筛选项" />
      )}
      <PanelFooter onCancel={handleClose} onConfirm={() => changeValue(path.length ? path : null)} />
    </>
  );
}

const withCount = ({ id, name, children }: TreeOption) => ({
  id,
  name: children?.length ? `${name}（${children.length}）` : name,
});
