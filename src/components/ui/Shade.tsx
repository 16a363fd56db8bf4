import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

/** A gradient over other things, which take the touches: on Android it would keep them whatever its style says. */
export const Shade = ({ style, ...gradient }: LinearGradientProps) => (
  <View style={[styles.shade, style]}>
    <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({ shade: { position: 'absolute', pointerEvents: 'none' } });
