import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors } from '../theme';

/** Leads from a few items to the list of all. */
export const MoreLink = ({ label = '更多', onPress }: { label?: string; onPress(): void }) => (
  <Touch hitSlop={12} style={styles.link} onPress={onPress}>
    <Txt size={12} color="c9">
      {label}
    </Txt>
    <ChevronRight size={14} color={colors.c9} />
  </Touch>
);

const styles = StyleSheet.create({ link: { flexDirection: 'row', alignItems: 'center' } });
