import MousePointerClick from 'lucide-react-native/icons/mouse-pointer-click';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';

/** How often a house's page was opened on the consumer site. Nothing counts it yet: this is an example. */
export const ClickCount = () => (
  <View style={styles.row}>
    <MousePointerClick size={14} color={colors.primary} />
    <Txt size={12} color="c6">
      示例：100
    </Txt>
    <Tip message="近60天内点击量" size={12} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
