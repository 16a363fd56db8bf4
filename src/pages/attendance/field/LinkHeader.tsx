/*
 * Draws a heading row with a label on the left and one or two link actions on the right. The row
 * itself is the touch area for `onPress`, while the optional second action sits inside it with a
 * touch area and handler of its own.
 */
import type { LucideIcon } from 'lucide-react-native';
import Link from 'lucide-react-native/icons/link';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface LinkHeaderProps {
  required?: boolean;
  label?: string;
  relatedText?: string;
  onPress(): void;
  /** Another action before the main one. */
  subRelated?: string;
  /**
   * Has no effect without `subRelated`, because the second action is drawn only when it has a
   * text.
   */
  onSubPress?(): void;
}

/** What can be linked; a tap anywhere on the row begins it. */
export const LinkHeader = ({ required, label = '关联', relatedText = '关联', ...props }: LinkHeaderProps) => (
  <Touch style={styles.row} accessibilityLabel={`关联${relatedText}`} onPress={props.onPress}>
    <Txt bold style={styles.label}>
      {required && <Txt color="red">*</Txt>}
      {label}
    </Txt>
    {props.subRelated && (
      <Touch hitSlop={8} onPress={props.onSubPress}>
        <Action icon={Link} text={props.subRelated} />
      </Touch>
    )}
    <Action icon={Link} text={relatedText} />
  </Touch>
);

/**
 * Only draws the icon and text; the tap is taken by whichever touch area surrounds it.
 */
const Action = ({ icon: Icon, text }: { icon: LucideIcon; text: string }) => (
  <View style={styles.action}>
    <Icon size={14} color={colors.primary} />
    <Txt size={12} color="primary">
      {text}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44 },
  label: { flex: 1 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
