/*
 * Loads the first page of a community's room layouts and shows them as a horizontal strip of
 * tiles. The total from the answer drives the card: it appears in the title, brings up the link to
 * the full list, and chooses between strip and empty notice. price and disabled aren't used up
 * here but travel on to the list and detail pages.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { Amount } from '@/api/record/amount';
import { manualOrder } from '@/api/record/community/roomLayout';
import { Empty } from '@/components/list/Empty';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { useRefreshListener } from '@/store/useRefreshListener';
import { RoomLayoutTile } from './RoomLayoutTile';

interface RoomLayoutSectionProps {
  residentialQuarterNo?: string;
  /** Yuan for a square metre there. */
  price?: Amount;
  /** The layouts can only be looked at, as in a new house. */
  disabled?: boolean;
}

/** The first layouts of a community, and the way to all. */
export function RoomLayoutSection({ residentialQuarterNo = '', price, disabled }: RoomLayoutSectionProps) {
  const navigation = useNavigation<Navigation>();
  // An empty number leaves fetchName undefined, so no query is named for it. A page holds 10
  // layouts: with a total of 23 the title says 23 and the strip shows the first ten.
  const record = useRecord({
    fetchName: residentialQuarterNo ? 'getRoomLayout' : undefined,
    params: { residentialQuarterNo, current: 1, size: 10, orders: manualOrder },
    translateKeys: ['status', 'orientation', 'updateId'],
  });
  const { data, loading, refresh } = record;
  // Lets a change to layouts made on another screen reload this strip.
  useRefreshListener('roomlayout', refresh);
  const total = data?.total ?? 0;
  const openAll = () => navigation.push('RoomLayoutList', { residentialQuarterNo, disabled, price });

  // The tests use total > 0 because a bare 0 would be rendered as text outside a text element,
  // which React Native rejects. With data but no total the notice appears, offering 新增 unless
  // disabled; without data, and once loading has ended, the retry link does.
  return (
    <DetailCard
      title={total ? `户型信息(${total})` : '户型信息'}
      right={total > 0 && <MoreLink label="查看更多" onPress={openAll} />}
    >
      {total > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {data?.records?.map((layout) => (
            <SectionBoundary key={layout.roomLayoutNo}>
              <RoomLayoutTile
                layout={layout}
                price={price}
                onPress={() => navigation.push('RoomLayoutDetail', { id: layout.roomLayoutNo, disabled, price })}
              />
            </SectionBoundary>
          ))}
        </ScrollView>
      )}
      {data && !total && (
        <Empty
          tips={`暂无户型信息~${disabled ? '(修改请至小区)' : ''}`}
          showBtn={!disabled}
          btnText="新增"
          onRefresh={() => navigation.push('EditRoomLayout', { residentialQuarterNo })}
        />
      )}
      {!data && !loading && <LoadAgain onPress={refresh} />}
    </DetailCard>
  );
}

const styles = StyleSheet.create({ strip: { gap: 30 } });
