/*
 * Lists the footprints of one customer, or of all customers when the route says isAll, below a bar
 * that narrows them by platform and view. The query state drives the list: a choice in the bar
 * replaces the query, which is passed on to List as its params. The counts come from
 * useFootprintCounts, whose complete callback is handed to the list as handleReady. The owner from
 * the route shapes both the counts and the first query, and isAll also decides what stands in the
 * header and above the rows.
 */
import ChartColumn from 'lucide-react-native/icons/chart-column';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FootprintQuery, footprintViews } from '@/api/record/follow/footprint';
import { List } from '@/components/list/List';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { notYet } from '@/components/ui/notYet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { FootprintItem } from './FootprintItem';
import { identityLabels, onTimeline } from './footprintTexts';
import { TrackMapEntry } from './TrackMapEntry';
import { TrackPlatformBar } from './TrackPlatformBar';
import { TrackViewCounts } from './TrackViewCounts';
import { ownerQuery, useFootprintCounts } from './useFootprintCounts';

/** The visits of one customer, or of all customers, to the firm's sites. */
export function CustomerTrack({ route, navigation, title }: ScreenProps<'CustomerTrack'>) {
  const owner = route.params;
  const { id, isAll } = owner;
  const { counts, views, complete } = useFootprintCounts(owner);
  // The first query, built from the route only when the screen mounts. Only the list of all
  // customers starts with an angleView. An empty application is the starting key of the platform
  // bar.
  const [query, setQuery] = useState<FootprintQuery>({
    sort: 'createTime:desc',
    application: '',
    ...ownerQuery(owner),
    ...(isAll && { angleView: footprintViews.byTime }),
  });
  const { application, angleView } = query;

  // Both handlers of the bar copy the old query before they change one field, because a bare new
  // object would lose the sort order and the owner. The codes and the map entry need one
  // particular customer, so they appear only with an id and without isAll. While formatting a
  // footprint, onTimeline also gets what came before it.
  return (
    <Page>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={<TrackHeaderRight isAll={isAll} openStatistics={() => navigation.push('TrackStatistics')} />}
      />
      <TrackPlatformBar
        counts={counts}
        activeKey={application}
        changeActive={(key) => setQuery({ ...query, application: key })}
        angleView={angleView}
        changeView={(view) => setQuery({ ...query, angleView: view })}
      />
      <List
        isEs
        fetchName="trackList"
        params={query}
        size={10}
        handleReady={complete}
        translateKeys={['houseNo', 'myCustomerNo']}
        formatRes={(footprint, _names, before) => onTimeline(footprint, before)}
        renderHeader={
          <View style={styles.head}>
            <TrackViewCounts owner={owner} views={views} />
            {id && !isAll && (
              <>
                <TrackIdentityCodes existId={counts?.existId} />
                <TrackMapEntry id={id} />
              </>
            )}
          </View>
        }
        renderItem={(footprint) => (
          <FootprintItem info={footprint} isAll={isAll} angleView={angleView} myCustomerNo={id} />
        )}
      />
    </Page>
  );
}

/**
 * The way to the statistics is offered only in the list of all customers, while the guide button
 * stands in both variants.
 */
function TrackHeaderRight({ isAll, openStatistics }: { isAll?: boolean; openStatistics(): void }) {
  return (
    <View style={styles.right}>
      {isAll ? (
        <Touch style={styles.statistics} accessibilityLabel="足迹统计" onPress={openStatistics}>
          <ChartColumn size={14} color={colors.c3} />
        </Touch>
      ) : (
        <Touch hitSlop={10} style={styles.today} onPress={notYet}>
          <Txt size={12}>今日</Txt>
          <ChevronDown size={12} color={colors.c3} />
        </Touch>
      )}
      <LearnGuideButton type="customerTrack" size={14} color={colors.c3} paddingR={0} />
    </View>
  );
}

/** The kinds of ids by which the firm knows the customer. */
const TrackIdentityCodes = ({ existId }: { existId?: string }) => (
  <Txt size={12} color="c9" numberOfLines={1}>
    已拿到ID数据：{existId ? identityLabels(existId) : '—'}
  </Txt>
);

/**
 * The statistics button is enlarged by its own height and padding, whereas the smaller one beside
 * the guide gets its touch area from hitSlop.
 */
const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center' },
  statistics: { height: 44, justifyContent: 'center', paddingHorizontal: 12 },
  today: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  head: { gap: 12, paddingHorizontal: spacings.page, paddingVertical: 12 },
});
