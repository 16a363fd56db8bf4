import { type TaskTargets, taskTargets } from '@/api/record/call/callTask';
import { CustomerPickerModal } from '@/components/record/customer/CustomerPickerModal';
import { SecondHousePickerModal } from '@/components/record/secondHouse/SecondHousePickerModal';

interface TargetPickerProps {
  type: TaskTargets;
  visible: boolean;
  onClose(): void;
  onConfirm(numbers: string[]): void;
}

/** Loads all of them as one page, so that "select all" means all. */
const size = 5000;
const withOwner = { contactsJson: 'esExistFlag' };

/** Picks customers, or listings whose owners are known, to call them. */
export function TargetPicker({ type, visible, onClose, onConfirm }: TargetPickerProps) {
  const isOwners = type === taskTargets.owners;
  return (
    <>
      <CustomerPickerModal
        visible={visible && !isOwners}
        title="选择客户"
        selectMode="multiple"
        size={size}
        onClose={onClose}
        onConfirm={(customers) => onConfirm(customers.map(({ myCustomerNo }) => myCustomerNo))}
      />
      <SecondHousePickerModal
        visible={visible && isOwners}
        title="选择二手房"
        selectMode="multiple"
        size={size}
        extraParams={withOwner}
        onClose={onClose}
        onConfirm={(listings) => onConfirm(listings.map(({ secondHouseNo }) => secondHouseNo))}
      />
    </>
  );
}
