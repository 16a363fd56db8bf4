import { Text, type TextProps } from 'react-native';
import { useTextStyle } from './textScale';
import { type Color, colors, type FontSize } from './theme';

interface TxtProps extends TextProps {
  size?: FontSize;
  color?: Color;
  bold?: boolean;
}

/** Every text on screen, in the user's size unless `allowFontScaling` is off: sizes and colours by their names in the theme. */
export function Txt({ size = 14, color = 'c3', bold, allowFontScaling, style, ...props }: TxtProps) {
  const designed = [{ fontSize: size, color: colors[color] }, bold && ({ fontWeight: 'bold' } as const), style];
  return <Text {...props} allowFontScaling={false} style={useTextStyle(designed, allowFontScaling)} />;
}
