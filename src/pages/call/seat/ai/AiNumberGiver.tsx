import type { AiNumber } from '@/api/record/call/aiNumber';
import { Toast } from '@/api/toast';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { SeatPickerModal } from '../SeatPickerModal';

interface AiNumberGiverProps {
  /** The title of the sheet in which the platform picks a firm. */
  title?: string;
  number?: Pick<AiNumber, 'id' | 'linePhone'>;
  visible: boolean;
  onClose(): void;
}

/** Assigns an AI number: the platform's staff pick a firm, a firm picks one of its seats. */
export function AiNumberGiver({ title, number, visible, onClose }: AiNumberGiverProps) {
  const { isPlatform, cId: companyId = '' } = useAppInfo();
  const { write } = useWrite();
  const { id = '', linePhone = '' } = number ?? {};
  if (isPlatform)
    return (
      <CompanyPickerModal
        title={title}
        visible={visible}
        onClose={onClose}
        onConfirm={([company]) =>
          company &&
          write({
            fetchName: 'AssignLine',
            params: { companyId: company.companyId, lineIds: [id] },
            success: () => Toast.show('分配成功'),
          })
        }
      />
    );
  return (
    <SeatPickerModal
      title="选择人员"
      personnelView
      extraParams={{ distributeEmployeeFlag: 1, companyId }}
      visible={visible}
      onClose={onClose}
      onConfirm={([seat]) =>
        seat && write({ fetchName: 'BindLine', params: { companyId, seatNo: seat.seatNo, waLines: [linePhone] } })
      }
    />
  );
}
