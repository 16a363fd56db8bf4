/*
 * Lays out a card with an overall score on the left and a row of stars for each entry of ratings
 * on the right. The figures are constants in the code, so the card takes no props and looks the
 * same for each community. The labels serve as React keys and so must stay distinct.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { RateStars } from '@/components/form/choice/RateStars';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { FitTxt } from '@/components/ui/FitTxt';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

// Sample data: the backend doesn't rate communities yet.
const ratings: [label: string, stars: number][] = [
  ['小区品质', 2],
  ['户型评分', 2],
  ['区位交通', 3],
  ['教育资源', 2],
  ['生活服务', 4],
];

/** How good it is to live there. */
export const CommunityRatingSection = () => (
  <DetailCard title="小区评分" subTitle="示例" right={<MoreLink label="查看更多" onPress={notYet} />}>
    <View style={styles.row}>
      <View style={styles.total}>
        <LinearGradient colors={[colors.bg3, colors.bg2]} style={styles.ground} />
        <Txt color="primary" style={styles.figure}>
          6.5
        </Txt>
        <RateStars value={3} />
        <Txt size={12} color="c6">
          小区综合得分
        </Txt>
      </View>
      <View style={styles.ratings}>
        {ratings.map(([label, stars]) => (
          <View key={label} style={styles.rating}>
            <FitTxt size={12} color="c6" style={styles.label}>
              {label}
            </FitTxt>
            <RateStars value={stars} />
            <Txt size={12} color="primary">
              7.8
            </Txt>
          </View>
        ))}
      </View>
    </View>
  </DetailCard>
);

/**
 * The total box is 130 by 124, and the ratings column stretches to the row's height, spreading its
 * rows over it. ground comes first in the box, so the figure and stars are painted over its
 * 30-high band. Its gradient starts in bg3, the box's own background, so the band has no visible
 * upper edge; overflow cuts it at the rounded corners.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 14 },
  total: {
    width: 130,
    height: 124,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.bg3,
  },
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 30 },
  figure: { fontSize: 35 },
  ratings: { flex: 1, justifyContent: 'space-between' },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { flex: 1 },
});
