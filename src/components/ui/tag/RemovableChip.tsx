import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** One of several things that a field holds. */
export const RemovableChip = ({ label, remove }: { label: string; remove(): void }) => (
  <View style={styles.chip}>
    <Txt style={styles.name}>{label}</Txt>
    <Touch hitSlop={8} accessibilityLabel={`删除${label}`} onPress={remove}>
      <X size={14} color={colors.c9} />
    </Touch>
  </View>
);

/** The room below a field's row in which its chips stand. */
export const chipRoom = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  gap: 8,
  paddingHorizontal: 12,
  paddingBottom: 12,
} as const;

const styles = StyleSheet.create({
  chip: {
    minHeight: 36,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colors.cf6,
  },
  name: { flexShrink: 1 },
});
