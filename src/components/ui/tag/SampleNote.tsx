import type { StyleProp, TextStyle } from 'react-native';
import { Txt } from '../Txt';

/** Stands above figures that nothing counts yet. */
export const SampleNote = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Txt size={10} color="c9" style={style}>
    示例：
  </Txt>
);
