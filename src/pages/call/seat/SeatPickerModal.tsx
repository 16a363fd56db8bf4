import type { SeatQuery, SeatRecord } from '@/api/record/call/seat';
import type { RecordListProps } from '@/components/record/RecordList';
import { RecordPickerModal, type RecordPickerProps } from '@/components/record/RecordPickerModal';
import { SeatList } from './SeatList';

interface SeatPickerModalProps extends RecordPickerProps<SeatRecord, SeatQuery> {
  /** Shows of each seat only the employee who uses it. */
  personnelView?: boolean;
}

const PersonnelList = (props: RecordListProps<SeatRecord, SeatQuery>) => <SeatList {...props} personnelView />;

/** Picks one seat, or several. */
export const SeatPickerModal = ({ personnelView, ...props }: SeatPickerModalProps) => (
  <RecordPickerModal {...props} records={personnelView ? PersonnelList : SeatList} />
);
