import { Children, type ReactNode, type Ref } from 'react';
import { Platform, StyleSheet, Text, type TextInstance, type TextProps } from 'react-native';
import { useTextScale, useTextStyle } from './textScale';
import { type Color, colors, type FontSize, font } from './theme';
import { wholeDates } from './wholeDates';

export interface TxtProps extends TextProps {
  size?: FontSize;
  color?: Color;
  bold?: boolean;
  ref?: Ref<TextInstance>;
}

/**
 * Every text on screen, in the user's size unless `allowFontScaling` is off. `size` and `color` are names in the theme.
 */
export function Txt({ size = 14, color = 'c3', bold, allowFontScaling, style, children, ...props }: TxtProps) {
  const { fontSize = size, lineHeight = lineOf(fontSize) } = StyleSheet.flatten(style) ?? {};
  const scale = useTextScale();
  // A lower box would squeeze it on phones, and iPhones leave out a line that has no room for all of its height.
  const minHeight = allowFontScaling === false ? lineHeight : lineHeight * scale;
  const designed = [
    { ...font, fontSize, color: colors[color], lineHeight, minHeight },
    bold && ({ fontWeight: 'bold' } as const),
    style,
  ];
  return (
    <Text
      ellipsizeMode={losesItsEnd(props, children) ? 'middle' : undefined}
      {...props}
      allowFontScaling={false}
      style={useTextStyle(designed, allowFontScaling)}
    >
      {wholeDates(children)}
    </Text>
  );
}

/** Of one line that ends with a bracket, iPhones leave only the first character where they have to cut its end. */
const losesItsEnd = ({ numberOfLines, adjustsFontSizeToFit }: TextProps, children: ReactNode) =>
  Platform.OS === 'ios' &&
  numberOfLines === 1 &&
  !adjustsFontSizeToFit &&
  String(Children.toArray(children).at(-1)).endsWith('）');

/** As high as Chinese characters make it: a line of figures alone would be lower, and stand above its neighbours. */
const lineOf = (fontSize: number) => Math.round(fontSize * 1.45);
