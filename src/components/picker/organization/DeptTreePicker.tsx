/*
 * Lets someone choose one department from the columns of a tree in a popup. A tap changes just the
 * id kept in Choice, which opens the next column; the right button then hands it to the caller, as
 * a bare id or with the name.
 */
import type { DeptNode } from '@/api/record/organization/department';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { DeptColumns, pathTo } from './DeptColumns';

interface SheetProps {
  tree?: readonly DeptNode[];
  /** The field that tells departments apart. */
  idKey?: string;
  value?: string;
  onClose(): void;
}

/** With `nameInValue` the choice comes with its name. */
type Outcome =
  | { nameInValue?: false; onChange(id: string): void }
  | { nameInValue: true; onChange(department: { id: string; name: string }): void };

type DeptTreePickerProps = SheetProps & Outcome & { visible: boolean; title?: string };

/** One department of a tree. */
export function DeptTreePicker({ visible, title, ...choice }: DeptTreePickerProps) {
  return (
    <Popup visible={visible} title={title} onClose={choice.onClose}>
      <Choice key={choice.value} {...choice} />
    </Popup>
  );
}

/**
 * The default field differs from that of DeptColumns and pathTo, so idKey must be passed on to
 * both.
 */
function Choice({ tree = [], idKey = 'id', value, onClose, ...outcome }: SheetProps & Outcome) {
  const [id, setId] = useKeptState('id', value ?? '');
  const confirm = () => {
    // The last department of the path is the chosen one. If the tree doesn't hold the id, the name
    // is empty.
    if (outcome.nameInValue) outcome.onChange({ id, name: pathTo(tree, id, idKey).at(-1)?.name ?? '' });
    else outcome.onChange(id);
  };
  return (
    <>
      <DeptColumns tree={tree} idKey={idKey} value={id} onChange={setId} />
      <BottomActions disabled={!id} onLeft={onClose} onRight={confirm} />
    </>
  );
}
