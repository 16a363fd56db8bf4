/*
 * Lays out a `FootBar` with up to two cells on the left and a main button that takes the remaining
 * width. It keeps no state: taps go straight to `onLeft` and `onRight`, and the caller controls
 * the main button through `disabled` and `busy`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../button/Button';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors, spacings } from '../theme';
import { FootBar } from './FootBar';

interface BottomActionsProps {
  /**
   * An empty string counts as missing: both give 取消.
   */
  leftText?: string;
  /**
   * Beside a `leftIcon` only the text goes, and `leftText` still names the button for screen
   * readers. Without an icon the whole cell goes.
   */
  hiddenLeftText?: boolean;
  leftTextColor?: string;
  leftIcon?: ReactNode;
  /**
   * Stands in a plain view, so `onLeft` doesn't hear its taps.
   */
  secondLeft?: ReactNode;
  rightText?: string;
  rightIcon?: ReactNode;
  /**
   * Concerns the main button alone; the left one still takes taps.
   */
  disabled?: boolean;
  /** The answer to the main button is on its way. */
  busy?: boolean;
  onLeft?(): void;
  onRight?(): void;
}

/** The bar below forms and pickers: a small way out, and the step forward. */
export function BottomActions({ leftText, rightText, leftTextColor = colors.c6, ...props }: BottomActionsProps) {
  return (
    <FootBar style={styles.bar}>
      {(props.leftIcon || !props.hiddenLeftText) && (
        <Touch onPress={props.onLeft} style={styles.side} accessibilityLabel={leftText || '取消'}>
          {props.leftIcon}
          {!props.hiddenLeftText && <Txt style={{ color: leftTextColor }}>{leftText || '取消'}</Txt>}
        </Touch>
      )}
      {props.secondLeft && <View style={styles.side}>{props.secondLeft}</View>}
      <Button
        square
        label={rightText || '确定'}
        icon={props.rightIcon}
        disabled={props.disabled}
        busy={props.busy}
        onPress={props.onRight}
        style={styles.main}
      />
    </FootBar>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: spacings.page, paddingVertical: 12 },
  side: {
    minWidth: 80,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingRight: 10,
  },
  main: { flex: 1 },
});
