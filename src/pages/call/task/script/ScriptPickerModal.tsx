import type { CallScript } from '@/api/record/call/callScript';
import type { ListParams } from '@/components/list/pageQuery';
import { RecordPickerModal, type RecordPickerProps } from '@/components/record/RecordPickerModal';
import { ScriptList } from './ScriptList';

/** Picks what a robot is to say. */
export const ScriptPickerModal = (props: RecordPickerProps<CallScript, ListParams<'procedureList'>>) => (
  <RecordPickerModal {...props} records={ScriptList} />
);
