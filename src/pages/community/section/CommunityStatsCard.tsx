/*
 * Sums up a community's buildings and homes in a card with a coloured head. The totals are worked
 * out on each render from the buildings passed in, and a missing list counts as an empty one.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { BuildingRecord } from '@/api/record/community/building';
import { ClickCount } from '@/components/record/detail/ClickCount';
import { Figure } from '@/components/record/detail/Figure';
import { householdsOf } from '@/components/record/house/building/buildingNames';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

/** Numbers of buildings and homes, and of clicks, shares and offers, which the backend doesn't count yet. */
export function CommunityStatsCard({ builds = [] }: { builds?: readonly BuildingRecord[] }) {
  // Two buildings with 40 and 60 households give 100, shown below as 2/100.
  const households = builds.reduce((sum, building) => sum + householdsOf(building), 0);
  // Without buildings the first figure gets the number 0 and not the text 0/0, because `&&` stops
  // at the length.
  return (
    <Card style={styles.card}>
      <LinearGradient colors={['#E8F5FF', colors.cf]} style={styles.head}>
        <ClickCount />
        <Txt size={12} color="c6">
          分享：50
        </Txt>
        <Txt size={12} color="c6">
          平均点击量：0.5
        </Txt>
      </LinearGradient>
      <View style={styles.figures}>
        <Figure value={builds.length && `${builds.length}/${households}`} label="已有楼栋/房号" more />
        <Figure label="平台/本司在售" more />
        <Figure label="平台/本司在租" more />
      </View>
    </Card>
  );
}

/**
 * With no padding on the card the gradient reaches its edges, and `overflow` clips it to the
 * card's outline.
 */
const styles = StyleSheet.create({
  card: { padding: 0, marginHorizontal: spacings.page, marginTop: spacings.card, overflow: 'hidden' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacings.card,
    height: 36,
  },
  figures: { flexDirection: 'row', gap: 6, padding: spacings.card, paddingTop: 4 },
});
