/*
 * Draws a button whose look comes from three independent choices: `kind` gives the colours, `size`
 * the height and font, `square` the corners. The label has a say too, since one that `isDeletion`
 * recognises turns the button red. While busy or disabled it is faded and takes no tap, and the
 * caller's `style` comes last, so it wins over all of this.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FitTxt } from '../FitTxt';
import { Touch } from '../Touch';
import { colors, isDeletion, spacings } from '../theme';

interface ButtonProps {
  label: string;
  onPress?(): void;
  disabled?: boolean;
  /** Shows a spinner before the label and takes no tap. */
  busy?: boolean;
  kind?: 'filled' | 'light' | 'outline' | 'link';
  size?: 'xsmall' | 'small' | 'medium' | 'large';
  /** Slightly rounded corners in place of round ends. */
  square?: boolean;
  icon?: ReactNode;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

const heights = { xsmall: 24, small: 30, medium: 35, large: 40 };
const fontSizes = { xsmall: 12, small: 14, medium: 16, large: 16 } as const;
const textColors = { filled: colors.cf, light: colors.primary, outline: colors.primary, link: colors.c6 };

export function Button({ label, kind = 'filled', size = 'medium', square, icon, color, ...props }: ButtonProps) {
  const { onPress, busy, disabled, style } = props;
  const deletes = isDeletion(label);
  // A colour from the caller goes first. A filled deletion keeps its light text, because there the
  // ground turns red instead.
  const textColor = color ?? (deletes && kind !== 'filled' ? colors.red : textColors[kind]);
  // Only for `square`. Otherwise the radius is the whole height, more than half of what is drawn,
  // which makes the ends round.
  const corner = size === 'xsmall' ? 5 : 10;
  return (
    <Touch
      disabled={disabled || busy}
      hitSlop={Math.max(0, (32 - heights[size]) / 2)}
      onPress={onPress}
      style={[
        styles.button,
        styles[kind],
        deletes && kind === 'filled' && styles.deletion,
        { minHeight: heights[size] + 2, borderRadius: square ? corner : heights[size] },
        (disabled || busy) && styles.disabled,
        style,
      ]}
    >
      {busy ? <ActivityIndicator size="small" color={textColor} /> : icon}
      <FitTxt size={fontSizes[size]} style={{ color: textColor }}>
        {label}
      </FitTxt>
    </Touch>
  );
}

/**
 * The border is there for every kind, transparent unless outlined, so that all kinds are equally
 * high. The 2 added to `minHeight` makes room for it: 24 becomes 26.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: spacings.page,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  filled: { backgroundColor: colors.bg1 },
  deletion: { backgroundColor: colors.red },
  light: { backgroundColor: colors.bg3 },
  outline: { borderColor: colors.primary },
  link: { paddingHorizontal: 0 },
  disabled: { opacity: 0.5 },
});
