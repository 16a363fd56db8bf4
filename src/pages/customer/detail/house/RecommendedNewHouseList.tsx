/*
 * Draws the new houses it is given as rows, with an empty line if there are none and a button at
 * the end if there are more. It holds no state: the caller owns the rows, the paging and the
 * loading flag, and a tap on the button goes back to it through `loadMore`.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { knownAmount } from '@/api/value/knownAmount';
import { EmptyLine } from '@/components/list/EmptyLine';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SampleNote } from '@/components/ui/tag/SampleNote';
import { colors } from '@/components/ui/theme';
import { Distance, NewHouseRow } from './NewHouseRow';

interface RecommendedNewHouseListProps {
  /**
   * `newHouseNo` serves as the React key, so it has to be unique across the pages loaded so far.
   */
  houses: readonly NewHouseRecord[];
  /** There are others that haven't loaded yet. */
  more: boolean;
  /**
   * Holds back the empty line during the first load, and disables the button for more so that a
   * second tap doesn't ask for the same page again.
   */
  loading: boolean;
  /**
   * Needn't be the next page: after an error `RecommendedHouses` passes its retry here.
   */
  loadMore(): void;
}

/** The new houses recommended to a customer. */
export const RecommendedNewHouseList = ({ houses, more, loading, loadMore }: RecommendedNewHouseListProps) => (
  <View style={styles.list}>
    {!houses.length && !loading && <EmptyLine room={20} text="暂无推荐房源" />}
    {houses.map((house) => (
      <NewHouseRow
        key={house.newHouseNo}
        house={house}
        price={`${knownAmount(house.averagePrice) ?? '—'}元/㎡`}
        between="-"
      >
        <View style={styles.badges}>
          {/* The backend doesn't send a house's advantages yet. */}
          <SampleNote />
          {['签', '佣', '热'].map((badge) => (
            <Txt key={badge} size={8} color="warning" style={styles.badge}>
              {badge}
            </Txt>
          ))}
          <View style={styles.distance}>
            <Distance kilometres="?" />
          </View>
        </View>
      </NewHouseRow>
    ))}
    {more && (
      <Touch disabled={loading} style={styles.more} onPress={loadMore}>
        <Txt size={12} color="c9">
          加载更多
        </Txt>
        {loading ? <ActivityIndicator size={12} color={colors.c9} /> : <ChevronDown size={12} color={colors.c9} />}
      </Touch>
    )}
  </View>
);

/**
 * The automatic left margin of `distance` takes up the free space of the row and so pushes the
 * distance to the right edge, away from the badges.
 */
const styles = StyleSheet.create({
  list: { gap: 10 },
  badges: { flexDirection: 'row', gap: 4 },
  distance: { marginLeft: 'auto' },
  badge: { paddingHorizontal: 3, lineHeight: 13, borderRadius: 3, backgroundColor: colors.warningBg },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 32 },
});
