import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { colors } from '@/components/ui/theme';

/** Behind the top of the page, down to the end of its first card. */
export const EmployeeBackdrop = ({ height }: { height: number }) => (
  <LinearGradient colors={['#D3EAFF', colors.cf]} style={[styles.backdrop, { height }]}>
    <Svg width={120} height={96} viewBox="0 0 120 96" style={styles.picture}>
      <Circle cx={88} cy={30} r={44} fill={colors.cf} opacity={0.35} />
      <Circle cx={44} cy={62} r={16} fill={colors.cf} opacity={0.3} />
      <Rect x={70} y={22} width={40} height={28} rx={5} fill={colors.bg2} opacity={0.5} />
      <Circle cx={81} cy={33} r={5} fill={colors.cf} />
      <Rect x={74} y={40} width={14} height={5} rx={2.5} fill={colors.cf} />
      <Rect x={92} y={31} width={13} height={3} rx={1.5} fill={colors.cf} />
      <Rect x={92} y={38} width={9} height={3} rx={1.5} fill={colors.cf} />
    </Svg>
  </LinearGradient>
);

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0 },
  picture: { position: 'absolute', top: 0, right: 0 },
});
