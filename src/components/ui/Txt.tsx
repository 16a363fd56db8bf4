import { Text, type TextProps } from 'react-native';
import { type Color, colors, type FontSize } from './theme';

interface TxtProps extends TextProps {
  size?: FontSize;
  color?: Color;
  bold?: boolean;
}

/** Every text on screen: sizes and colours by their names in the theme. */
export function Txt({ size = 14, color = 'c3', bold, style, ...props }: TxtProps) {
  return <Text {...props} style={[{ fontSize: size, color: colors[color] }, bold && { fontWeight: 'bold' }, style]} />;
}
