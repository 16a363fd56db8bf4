import Info from 'lucide-react-native/icons/info';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TipPopover } from '../ui/dialog/TipPopover';
import { Touch } from '../ui/Touch';
import { Txt } from '../ui/Txt';
import { colors, radii, spacings } from '../ui/theme';
import type { FieldLook } from './FieldProps';

export interface FieldFrameProps extends FieldLook {
  /** What is wrong, in small red letters after the label. */
  hint?: string;
  /** A small note after the label. */
  subLabel?: string;
  /** Draws the label grey and takes no tap. */
  disabled?: boolean;
  hiddenHeader?: boolean;
  headerLine?: boolean;
  /** The right end of the row. */
  right?: ReactNode;
  onPress?(): void;
  /** Below the row. */
  children?: ReactNode;
}

/** The row of a field, on a card of its own unless it stands in a group. */
export function FieldFrame({ hint, subLabel, disabled, right, onPress, children, ...look }: FieldFrameProps) {
  const { label = '字段名', required, tips, bordered, underLine, hiddenCard, hiddenHeader, headerLine } = look;
  const Row = onPress ? Touch : View;
  return (
    <View style={[!hiddenCard && styles.card, bordered && styles.bordered, underLine && styles.underLine]}>
      {!hiddenHeader && (
        <Row {...(onPress && { onPress, disabled })} style={[styles.row, headerLine && styles.underLine]}>
          <View style={styles.left}>
            {required && <Txt color="red">*</Txt>}
            <Txt color={disabled ? 'c9' : 'c3'} style={styles.label}>
              {label}
            </Txt>
            {Boolean(subLabel) && (
              <Txt size={12} color="c9" style={styles.note}>
                {subLabel}
              </Txt>
            )}
            {Boolean(hint) && (
              <Txt size={12} color="red" style={styles.note}>
                {hint}
              </Txt>
            )}
            {tips && (
              <TipPopover message={tips}>
                <Info size={14} color={colors.caf} />
              </TipPopover>
            )}
          </View>
          {right}
        </Row>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  bordered: { borderWidth: 1, borderColor: colors.cf6, borderRadius: radii.card },
  underLine: { borderBottomWidth: 1, borderBottomColor: colors.cf6 },
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, gap: 12 },
  left: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  label: { flexShrink: 1, marginRight: 6, lineHeight: 20 },
  note: { flexShrink: 1, marginRight: 6 },
});
