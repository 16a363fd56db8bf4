import type { Amount } from '@/api/record/amount';
import { typedAmount } from '@/api/value/knownAmount';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import { FormSheet } from '@/components/form/editor/FormSheet';

interface BidSheetProps {
  visible: boolean;
  title: string;
  /** The ids of those that get it. */
  about: readonly string[];
  label: string;
  /** The present bid. Without one that of the plan or unit above counts. */
  bid?: Amount;
  /** Gets the text as it was typed; an empty one takes the bid away. */
  save(bid: string, write: EditorWrite): void;
  onClose(): void;
}

/** Changes what a click on units or keywords may cost. */
export const BidSheet = ({ label, bid, save, ...sheet }: BidSheetProps) => (
  <FormSheet<{ bid: string }>
    {...sheet}
    initValue={{ bid: typedAmount(bid) }}
    forms={[
      { type: 'cardTextInput', key: 'bid', label, isDouble: true, placeholder: '不限定', keyboardType: 'numeric' },
    ]}
    save={(values, write) => save(values.bid ?? '', write)}
  />
);
