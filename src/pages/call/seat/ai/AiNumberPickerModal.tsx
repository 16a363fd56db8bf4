import type { AiNumber, AiNumberQuery } from '@/api/record/call/aiNumber';
import { RecordPickerModal, type RecordPickerProps } from '@/components/record/RecordPickerModal';
import { AiNumberList } from './AiNumberList';

/** Picks one AI number, or several. */
export const AiNumberPickerModal = (props: RecordPickerProps<AiNumber, AiNumberQuery>) => (
  <RecordPickerModal {...props} records={AiNumberList} />
);
