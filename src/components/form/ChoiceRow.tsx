import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { FieldFrame, type FieldFrameProps } from './FieldFrame';

interface ChoiceRowProps extends Omit<FieldFrameProps, 'right'> {
  /** What is chosen, in words; nothing while there is no choice. */
  text?: string;
  /** What stands there while there is no choice. */
  placeholder?: string;
}

/** The row of a field whose value is chosen in a picker. */
export function ChoiceRow({ text, placeholder = '请选择', ...row }: ChoiceRowProps) {
  const chosen = text !== undefined;
  return (
    <FieldFrame
      {...row}
      right={
        <View style={styles.right}>
          <Txt color={chosen && !row.disabled ? 'c3' : 'c9'} numberOfLines={4} style={styles.text}>
            {chosen ? text : placeholder}
          </Txt>
          <ChevronRight size={16} color={colors.caf} style={styles.arrow} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  right: { flex: 1, minWidth: 90, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  text: { flexShrink: 1, textAlign: 'right', lineHeight: 20 },
  arrow: { flexShrink: 0 },
});
