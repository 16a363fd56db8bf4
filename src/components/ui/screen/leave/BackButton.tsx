/*
 * Wraps an arrow, or the caller's `children`, in a touchable labelled '返回'. What a press does is
 * up to `onPress`.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touch } from '../../Touch';
import { colors } from '../../theme';

interface BackButtonProps {
  onPress?(): void;
  color?: string;
  size?: number;
  hitSlop?: number;
  /**
   * Replaces the default style instead of adding to it, so a caller must bring its own height and
   * padding.
   */
  style?: StyleProp<ViewStyle>;
  /** In place of the arrow. */
  children?: ReactNode;
}

/** The way back. */
export function BackButton({ onPress, color = colors.c6, size = 22, hitSlop, style, children }: BackButtonProps) {
  // `color` and `size` apply to the default arrow and have no effect on `children`.
  return (
    <Touch accessibilityLabel="返回" hitSlop={hitSlop} style={style ?? styles.button} onPress={onPress}>
      {children ?? <ChevronLeft size={size} color={color} />}
    </Touch>
  );
}

const styles = StyleSheet.create({ button: { height: 44, justifyContent: 'center', paddingHorizontal: 12 } });
