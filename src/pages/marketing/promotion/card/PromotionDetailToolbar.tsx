import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Share2 from 'lucide-react-native/icons/share-2';
import { StyleSheet, View } from 'react-native';
import { BarButton, HouseActionBar } from '@/components/record/house/detail/HouseActionBar';
import { Tip } from '@/components/ui/tip/Tip';

interface PromotionDetailToolbarProps {
  isShared?: boolean;
  sync(): void;
}

/** Asks before the names of houses are sent to the search engines again. */
export const syncQuestion = {
  title: '同步楼盘名',
  message: '当楼盘名称视频图片等关键内容发生变更，可快速修改并同步到推广后台，是否确认同步？',
  okText: '同步',
};

/** The bar over the foot of a plan's or unit's page. Its tutorial and sharing aren't built yet. */
export const PromotionDetailToolbar = ({ isShared, sync }: PromotionDetailToolbarProps) => (
  <HouseActionBar>
    <BarButton icon={GraduationCap} label="教程" />
    <View style={styles.sync}>
      <BarButton icon={RefreshCw} label="同步楼盘名" onPress={sync} />
      <View style={styles.tip}>
        <Tip size={12} message="当楼盘名称视频图片等关键内容发生变更，点击此按钮可快速修改并同步到推广后台" />
      </View>
    </View>
    <BarButton icon={Share2} label={isShared ? '取消共享' : '共享计划'} />
  </HouseActionBar>
);

const styles = StyleSheet.create({
  sync: { flex: 1, flexDirection: 'row' },
  tip: { position: 'absolute', top: 8, right: 12 },
});
