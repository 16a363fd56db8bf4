/*
 * A banner with fixed texts on a blue gradient that runs from the top left to the bottom right.
 * The whole surface is one touch target, and pressing it calls `notYet` instead of opening a page.
 * It takes no listing, so it looks the same for each home.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Trophy from 'lucide-react-native/icons/trophy';
import { StyleSheet, View } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

/** Sample content: the rank of the listing in its business circle, which nothing works out yet. */
export const TradeAreaRankBanner = () => (
  <Touch style={styles.banner} onPress={notYet}>
    <LinearGradient colors={['#3D8BFF', '#7CC4FF']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.ground}>
      <Trophy size={34} color="#FFE08A" />
      <View style={styles.texts}>
        <Txt size={16} bold color="cf">
          二手房排行榜
        </Txt>
        <View style={styles.caption}>
          <Txt size={12} color="cf">
            点击查看湖东商圈二手房排名
          </Txt>
          <ChevronRight size={12} color={colors.cf} />
        </View>
      </View>
    </LinearGradient>
  </Touch>
);

/**
 * The outer `banner` holds the margins, while `ground` holds the padding and the rounded corners,
 * since the gradient is what is painted. `minHeight` rather than a fixed height lets the banner
 * grow with larger text.
 */
const styles = StyleSheet.create({
  banner: { marginHorizontal: spacings.page, marginTop: spacings.card },
  ground: {
    minHeight: 55,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 24,
    paddingVertical: 6,
    borderRadius: radii.card,
  },
  texts: { gap: 2 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
