/*
 * Draws the icon from shapes laid over each other, in a grid of 24 by 24 that is scaled to `size`.
 * Later shapes cover earlier ones, so their order matters.
 */
import Svg, { Circle, Ellipse, Path } from 'react-native-svg';

interface WechatIconProps {
  size: number;
  color: string;
  /** The colour behind the icon, which shows through the eyes. */
  ground: string;
}

/** Two chatting bubbles. */
export function WechatIcon({ size, color, ground }: WechatIconProps) {
  // The ellipse in `ground` is 1.1 larger each way than the bubble over it, and so leaves a rim
  // between the two bubbles.
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path d="M5 14.5 4.2 18l3.6-1.9Z" fill={color} />
      <Ellipse cx="9.2" cy="9.6" rx="7.6" ry="6.4" fill={color} />
      <Ellipse cx="16" cy="14.8" rx="7.4" ry="6.2" fill={ground} />
      <Ellipse cx="16" cy="14.8" rx="6.3" ry="5.1" fill={color} />
      <Path d="m18.4 18.6 2.6 2-.5-3.4Z" fill={color} />
      <Circle cx="6.7" cy="8" r="1" fill={ground} />
      <Circle cx="11.6" cy="8" r="1" fill={ground} />
      <Circle cx="13.9" cy="13.6" r=".85" fill={ground} />
      <Circle cx="18" cy="13.6" r=".85" fill={ground} />
    </Svg>
  );
}
