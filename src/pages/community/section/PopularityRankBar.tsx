/*
 * Shows a community's popularity as a bar with one text and opens the matching ranking when
 * touched. The text and the codes come from the same popularityOf call, so the list that opens is
 * the one the bar names.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Trophy from 'lucide-react-native/icons/trophy';
import { StyleSheet, View } from 'react-native';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import { type PopularRank, rankedKinds } from '@/api/record/house/ranking';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { colors, radii, spacings } from '@/components/ui/theme';
import { popularityOf } from './popularityOf';

interface PopularityRankBarProps {
  community: CommunityDetail;
  /**
   * Without a rank, or with one that lacks its place or type, the bar names the city's ranking
   * without a place and opens it with the city code alone.
   */
  rank?: PopularRank;
}

/** How popular a community is among its neighbours; leads to the ranking. */
export function PopularityRankBar({ community, rank }: PopularityRankBarProps) {
  const navigation = useNavigation<Navigation>();
  // The codes run from the widest region to the narrowest, joined by a bar: a rank in an area
  // gives city and area, as in '320500|320571'.
  const { text, codes } = popularityOf(community, rank);

  // Uses push, which puts a new screen on the stack even if a ranking is already open further
  // down.
  return (
    <Touch style={styles.bar} onPress={() => navigation.push('RankList', { houseType: rankedKinds.community, codes })}>
      <Trophy size={16} color={colors.cf} />
      <View style={styles.inset}>
        <FitTxt size={12} color="primary">
          {text}
        </FitTxt>
      </View>
      <ChevronRight size={16} color={colors.cf} />
    </Touch>
  );
}

/**
 * The inset takes the width that the two icons leave, which bounds the text inside it.
 */
const styles = StyleSheet.create({
  bar: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: spacings.page,
    marginTop: spacings.card,
    paddingHorizontal: 10,
    borderRadius: radii.card,
    backgroundColor: colors.bg1,
  },
  inset: { flex: 1, paddingHorizontal: 10, paddingVertical: 2, borderRadius: 10, backgroundColor: colors.cf },
});
