import type { CompanyRecord } from '@/api/record/organization/company';
import type { SelectMode } from '@/components/list/useSelection';
import { CompanyTabList } from '@/components/record/organization/CompanyTabList';
import { ListPopup } from '../ListPopup';

interface CompanyPickerModalProps {
  visible: boolean;
  title?: string;
  selectMode?: SelectMode;
  /** The caller hides the picker, after a choice too. */
  onClose(visible: false): void;
  onConfirm(companies: CompanyRecord[]): void;
}

/** Picks one or several of the companies that have joined the platform. */
export function CompanyPickerModal({
  visible,
  title = '选择公司',
  selectMode = 'single',
  ...props
}: CompanyPickerModalProps) {
  const close = () => props.onClose(false);
  const confirm = (companies: CompanyRecord[]) => {
    props.onConfirm(companies);
    close();
  };
  return (
    <ListPopup visible={visible} title={title} onClose={close}>
      <CompanyTabList selectMode={selectMode} onConfirm={confirm} onClose={close} />
    </ListPopup>
  );
}
