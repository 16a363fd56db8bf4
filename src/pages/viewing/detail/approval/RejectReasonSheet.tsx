/*
 * Collects a reason and writes the rejection with it. `EditorSheet` holds the draft and supplies
 * the `write` that takes the parameters from `useApprovalStep`; an empty reason doesn't count as
 * complete.
 */
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { CardTextArea } from '@/components/form/text/CardTextArea';
import { useApprovalStep } from './useApprovalStep';

interface RejectReasonSheetProps {
  lookId: string;
  visible: boolean;
  /**
   * Takes only `false`, so a boolean state setter can be passed as it is.
   */
  onClose(visible: false): void;
}

/** Asks why a viewing is not approved. */
export function RejectReasonSheet({ lookId, visible, onClose }: RejectReasonSheetProps) {
  // The plain step, not the confirmed one: the sheet's own button already serves as the
  // confirmation.
  const step = useApprovalStep(lookId);
  return (
    <EditorSheet<{ reason: string }>
      visible={visible}
      title="驳回"
      about={lookId}
      okText="确认驳回"
      isComplete={({ reason }) => Boolean(reason)}
      save={({ reason }, write) => write(step('reject', reason))}
      onClose={onClose}
    >
      {({ reason }, change) => (
        <CardTextArea
          label="驳回原因"
          required
          multiline
          placeholder="请输入理由"
          value={reason}
          changeValue={(text) => change({ reason: text })}
        />
      )}
    </EditorSheet>
  );
}
