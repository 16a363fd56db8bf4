import type { VirtualNumber, VirtualNumberQuery } from '@/api/record/call/virtualNumber';
import { RecordPickerModal, type RecordPickerProps } from '@/components/record/RecordPickerModal';
import { VirtualNumberList } from './VirtualNumberList';

/** Picks one virtual number, or several. */
export const VirtualNumberPickerModal = (props: RecordPickerProps<VirtualNumber, VirtualNumberQuery>) => (
  <RecordPickerModal {...props} records={VirtualNumberList} />
);
