import type { Amount } from '@/api/record/amount';
import { typedAmount } from '@/api/value/knownAmount';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import { FormSheet } from '@/components/form/editor/FormSheet';

interface BidSheetProps {
  visible: boolean;
  title: string;
  /** The ids of the units or keywords that get the bid. */
  about: readonly string[];
  label: string;
  /** The present bid. Without one, the bid of the plan or unit above applies. */
  bid?: Amount;
  /** Gets the bid as it was typed; an empty text removes it. */
  save(bid: string, write: EditorWrite): void;
  onClose(): void;
}

/** Changes what a click on units or keywords may cost. */
export const BidSheet = ({ label, bid, save, ...sheet }: BidSheetProps) => (
  <FormSheet<{ bid: string }>
    {...sheet}
    opened={{ bid: typedAmount(bid) }}
    forms={[
      { type: 'cardTextInput', key: 'bid', label, isDouble: true, placeholder: '不限定', keyboardType: 'numeric' },
    ]}
    save={(values, write) => save(values.bid ?? '', write)}
  />
);
