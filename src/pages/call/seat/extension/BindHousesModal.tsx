import { NewHousePickerModal } from '@/components/record/newHouse/NewHousePickerModal';
import { useWrite } from '@/store/useWrite';

interface BindHousesModalProps {
  seatNo: string;
  /** The firm that has the seat. */
  companyId: string;
  visible: boolean;
  onClose(visible?: false): void;
}

/** Picks projects whose calls are to reach a seat, among those that it doesn't have yet. */
export function BindHousesModal({ seatNo, companyId, visible, onClose }: BindHousesModalProps) {
  const { write } = useWrite();
  return (
    <NewHousePickerModal
      title="关联新房"
      selectMode="multiple"
      extraParams={{ companyId, excludeSeatNo: seatNo }}
      visible={visible}
      onClose={onClose}
      onConfirm={(houses) =>
        write({ fetchName: 'bindExt', params: { extNoList: houses.flatMap(({ extNo }) => extNo ?? []), seatNo } })
      }
    />
  );
}
