/*
 * Draws one centred line of fixed text with an icon; it takes no props and reads no data, so it
 * looks the same above a plan's units and above all units.
 */
import Images from 'lucide-react-native/icons/images';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/** A sample: the backend doesn't count yet which houses lack pictures. */
export const UnitMediaNotice = () => (
  <View style={styles.line}>
    <Images size={14} color={colors.warning} />
    <Txt size={12} color="c6">
      示例：低于3张图片的楼盘20个；无视频30个
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingBottom: 10 },
});
