import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { holdTaps } from '../../dialog/TapShield';
import { Touch } from '../../Touch';
import { colors } from '../../theme';

interface BackButtonProps {
  onPress?(): void;
  color?: string;
  size?: number;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  /** In the place of the arrow. */
  children?: ReactNode;
}

/** The way back. Screens often have it in the same place, and a double tap must not press that of the next one. */
export function BackButton({ onPress, color = colors.c6, size = 22, hitSlop, style, children }: BackButtonProps) {
  const leave = () => {
    holdTaps();
    onPress?.();
  };
  return (
    <Touch accessibilityLabel="返回" hitSlop={hitSlop} style={style ?? styles.button} onPress={leave}>
      {children ?? <ChevronLeft size={size} color={color} />}
    </Touch>
  );
}

const styles = StyleSheet.create({ button: { height: 44, justifyContent: 'center', paddingHorizontal: 12 } });
