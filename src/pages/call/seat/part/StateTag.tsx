import { StyleSheet } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface StateTagProps {
  isSet: boolean;
  /** The verb in the tag, in place of "分配". */
  word?: string;
}

/** Says whether a seat or a number is assigned: "已分配" or "未分配". */
export const StateTag = ({ isSet, word = '分配' }: StateTagProps) => (
  <Txt size={10} style={[styles.tag, isSet ? styles.set : styles.free]}>
    {isSet ? '已' : '未'}
    {word}
  </Txt>
);

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 6, lineHeight: 18, borderRadius: 4, overflow: 'hidden' },
  set: { color: colors.primary, backgroundColor: colors.bg3 },
  free: { color: '#388B32', backgroundColor: '#E0FBDD' },
});
