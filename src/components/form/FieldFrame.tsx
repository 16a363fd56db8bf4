import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';
import type { FieldLook } from './FieldProps';

export interface FieldFrameProps extends FieldLook {
  /** What is wrong, in small red letters after the label. */
  hint?: string;
  /** A small note after the label. */
  subLabel?: string;
  /** A small note under the label. */
  note?: string;
  /** Draws the label grey and takes no tap. */
  disabled?: boolean;
  hiddenHeader?: boolean;
  headerLine?: boolean;
  /** The right end of the row. */
  right?: ReactNode;
  onPress?(): void;
  /** Tapped many times in a row, like a `Touch` that repeats. */
  repeats?: boolean;
  /** Below the row. */
  children?: ReactNode;
}

/** The row of a field, on a card of its own unless it stands in a group. */
export function FieldFrame({
  hint,
  subLabel,
  note,
  disabled,
  right,
  onPress,
  repeats,
  children,
  ...look
}: FieldFrameProps) {
  const { label = '字段名', required, tips, bordered, underLine, hiddenCard, hiddenHeader, headerLine } = look;
  const Row = onPress ? Touch : View;
  const Frame = hiddenCard ? View : Card;
  return (
    <Frame style={[!hiddenCard && styles.card, bordered && styles.bordered, underLine && styles.underLine]}>
      {!hiddenHeader && (
        <Row {...(onPress && { onPress, disabled, repeats })} style={[styles.row, headerLine && styles.underLine]}>
          <View style={styles.left}>
            <Txt style={styles.texts}>
              {required && <Txt color="red">*</Txt>}
              <Txt color={disabled ? 'c9' : 'c3'}>{label}</Txt>
              {Boolean(subLabel) && (
                <Txt size={12} color="c9">
                  {gap}
                  {subLabel}
                </Txt>
              )}
              {Boolean(hint) && (
                <Txt size={12} color="red">
                  {gap}
                  {hint}
                </Txt>
              )}
              {Boolean(note) && (
                <Txt size={12} color="c9">
                  {'\n'}
                  {note}
                </Txt>
              )}
            </Txt>
            {tips && <Tip message={tips} />}
          </View>
          {right}
        </Row>
      )}
      {children}
    </Frame>
  );
}

const gap = '\u00a0\u00a0';

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    padding: 0,
    overflow: 'hidden',
  },
  bordered: { borderWidth: 1, borderColor: colors.cf6, borderRadius: radii.card, overflow: 'hidden' },
  underLine: { borderBottomWidth: 1, borderBottomColor: colors.cf6 },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 5,
    gap: 12,
  },
  left: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  texts: { flexShrink: 1, lineHeight: 20 },
});
