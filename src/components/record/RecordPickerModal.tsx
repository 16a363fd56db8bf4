import type { ComponentType } from 'react';
import { ListPopup } from '@/components/picker/ListPopup';
import type { RecordListProps } from './RecordList';

/** What the picker of any kind of record takes. */
export interface RecordPickerProps<Row, Query> extends Omit<RecordListProps<Row, Query>, 'onConfirm' | 'onClose'> {
  visible: boolean;
  title?: string;
  /** The caller hides the picker, after a choice too. */
  onClose(visible?: false): void;
  onConfirm(records: Row[]): void;
}

interface RecordPickerModalProps<Row, Query> extends RecordPickerProps<Row, Query> {
  records: ComponentType<RecordListProps<Row, Query>>;
}

/** Picks one record, or several, from their list. */
export function RecordPickerModal<Row, Query>({
  records: Records,
  visible,
  title,
  selectMode = 'single',
  onClose,
  onConfirm,
  ...list
}: RecordPickerModalProps<Row, Query>) {
  const confirm = (chosen: Row[]) => {
    onConfirm(chosen);
    onClose(false);
  };
  return (
    <ListPopup visible={visible} title={title} onClose={onClose}>
      <Records {...list} selectMode={selectMode} onClose={onClose} onConfirm={confirm} />
    </ListPopup>
  );
}
