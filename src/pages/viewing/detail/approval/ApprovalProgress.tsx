/*
 * Draws three labelled dots joined by two lines. The first two dots and the line between them have
 * a fixed colour; the flags change only the last line and the last dot with its word.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors } from '@/components/ui/theme';

interface ApprovalProgressProps {
  isDecided: boolean;
  isRejected: boolean;
}

/** How far an approval is. */
export function ApprovalProgress({ isDecided, isRejected }: ApprovalProgressProps) {
  // A decision colours the last line primary even when it is a rejection; only the dot and its
  // word turn red then.
  const reached = isDecided ? 'primary' : 'cc';
  return (
    <View style={styles.steps}>
      <Step label="申请审批" color="primary" />
      <View style={[styles.line, { backgroundColor: colors.primary }]} />
      <Step label="信息审核中" color="primary" />
      <View style={[styles.line, { backgroundColor: colors[reached] }]} />
      <Step label={isRejected ? '未通过' : '完成'} color={isDecided && isRejected ? 'red' : reached} />
    </View>
  );
}

const Step = ({ label, color }: { label: string; color: Color }) => (
  <View style={styles.step}>
    <View style={[styles.dot, { backgroundColor: colors[color] }]} />
    <Txt size={10} color={color}>
      {label}
    </Txt>
  </View>
);

/**
 * The line's top margin of 4 is half the dot's height of 8, which centres it on the dots. The
 * negative side margins pull it 14 into each neighbour, past the part of the label that is wider
 * than the dot.
 */
const styles = StyleSheet.create({
  steps: { flexDirection: 'row' },
  step: { alignItems: 'center', gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  /** Between the dots, above the words. */
  line: { width: 40, height: 1, marginTop: 4, marginHorizontal: -14 },
});
