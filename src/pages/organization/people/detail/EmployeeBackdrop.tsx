/*
 * Draws a gradient with a small picture in its upper right corner, placed absolutely so that it
 * takes no room in the layout. The parent supplies both the height and the scroll value, and the
 * layer moves up by the distance scrolled.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { colors } from '@/components/ui/theme';

interface EmployeeBackdropProps {
  height: number;
  /** How far the page is scrolled. */
  scrolled?: Animated.Value;
}

/** The background behind the first card, which scrolls with it. */
export function EmployeeBackdrop({ height, scrolled }: EmployeeBackdropProps) {
  // With a height of 200, a scroll of 50 gives -50, and one of 300 still gives -200, since the
  // clamp stops the layer once it has moved by its own height. Pulling the page below its top
  // leaves it at 0. Without a scroll value there is no transform.
  const translateY = scrolled?.interpolate({
    inputRange: [0, height],
    outputRange: [0, -height],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.backdrop, { height }, translateY && { transform: [{ translateY }] }]}>
      <LinearGradient colors={['#D3EAFF', colors.cf]} style={StyleSheet.absoluteFill} />
      <Svg width={120} height={96} viewBox="0 0 120 96" style={styles.picture}>
        <Circle cx={88} cy={30} r={44} fill={colors.cf} opacity={0.35} />
        <Circle cx={44} cy={62} r={16} fill={colors.cf} opacity={0.3} />
        <Rect x={6} y={14} width={40} height={28} rx={5} fill={colors.bg2} opacity={0.5} />
        <Circle cx={17} cy={25} r={5} fill={colors.cf} />
        <Rect x={10} y={32} width={14} height={5} rx={2.5} fill={colors.cf} />
        <Rect x={28} y={23} width={13} height={3} rx={1.5} fill={colors.cf} />
        <Rect x={28} y={30} width={9} height={3} rx={1.5} fill={colors.cf} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { position: 'absolute', top: 0, right: 0 },
});
