/*
 * Draws a short label in one line on a rounded gradient, with a text and colours to fall back on.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Txt } from '../Txt';

/**
 * The defaults replace only undefined, so an empty `text` gives an empty tag. `small` shrinks the
 * letters but not the padding.
 */
interface GradientTagProps {
  text?: string;
  colors?: readonly [string, string];
  small?: boolean;
  marginRight?: number;
}

/** One label on a gradient from left to right. */
export function GradientTag({
  text = '未知',
  colors = ['#838EB0', '#263483'],
  small,
  marginRight = 0,
}: GradientTagProps) {
  return (
    <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={[styles.tag, { marginRight }]}>
      <Txt size={small ? 10 : 12} color="cf" numberOfLines={1}>
        {text}
      </Txt>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ tag: { borderRadius: 6, paddingHorizontal: 6, paddingVertical: 3 } });
