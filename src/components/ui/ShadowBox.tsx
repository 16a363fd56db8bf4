/*
 * Draws its children in a view of full width whose shadow is one `boxShadow` text; `style` comes
 * last and so overrides width, corners and shadow.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface ShadowBoxProps {
  /**
   * 0 counts as missing and gives 8.
   */
  distance?: number;
  startColor?: string;
  radius?: number;
  offset?: { x: number; y: number };
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A block with a soft shadow that fades out `distance` points away. */
export function ShadowBox({
  startColor = 'rgba(0, 0, 0, 0.1)',
  radius,
  offset,
  style,
  children,
  ...props
}: ShadowBoxProps) {
  const { x = 0, y = 0 } = offset ?? {};
  const boxShadow = `${x}px ${y}px ${props.distance || 8}px ${startColor}`;
  return <View style={[{ width: '100%', borderRadius: radius, boxShadow }, style]}>{children}</View>;
}
