import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { colors } from '@/components/ui/theme';
import { RejectReasonSheet } from './RejectReasonSheet';
import { useConfirmedStep } from './useApprovalStep';

interface ReviewActionsProps {
  lookId: string;
  /** The user has asked for the approval. */
  isApplicant: boolean;
}

/** The buttons to decide on a viewing under review. Once that is done they disappear, with an open sheet. */
export function ReviewActions({ lookId, isApplicant }: ReviewActionsProps) {
  const [rejecting, setRejecting] = useState(false);
  const { take, writing } = useConfirmedStep(lookId);
  return (
    <View style={styles.row}>
      <Button
        label="拒绝"
        kind="light"
        color={colors.red}
        disabled={writing}
        style={styles.button}
        onPress={() => setRejecting(true)}
      />
      <Button label="同意" disabled={writing} style={styles.button} onPress={() => take('agree')} />
      {isApplicant && (
        <Button label="撤回" kind="light" disabled={writing} style={styles.button} onPress={() => take('withdraw')} />
      )}
      <RejectReasonSheet lookId={lookId} visible={rejecting} onClose={setRejecting} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: { flex: 1, paddingHorizontal: 0 },
});
