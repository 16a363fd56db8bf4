import Link from 'lucide-react-native/icons/link';
import { StyleSheet } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

interface LinkHeaderProps {
  required?: boolean;
  label?: string;
  relatedText?: string;
  onPress(): void;
  /** The label of a second button, left of the main one. */
  subRelated?: string;
  onSubPress?(): void;
}

/** The heading over linked viewings, houses or customers; a tap anywhere on it links another one. */
export const LinkHeader = ({ required, label = '关联', relatedText = '关联', ...props }: LinkHeaderProps) => (
  // Not announced as a button, since it contains others.
  <Touch accessibilityRole={undefined} style={styles.row} onPress={props.onPress}>
    <Txt bold style={styles.label}>
      {required && <Txt color="red">*</Txt>}
      {label}
    </Txt>
    {props.subRelated && <Action text={props.subRelated} onPress={props.onSubPress} />}
    <Action text={relatedText} onPress={props.onPress} />
  </Touch>
);

const Action = ({ text, onPress }: { text: string; onPress?(): void }) => (
  <Touch hitSlop={8} style={styles.action} onPress={onPress}>
    <Link size={14} color={colors.primary} />
    <Txt size={12} color="primary">
      {text}
    </Txt>
  </Touch>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44 },
  label: { flex: 1 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
