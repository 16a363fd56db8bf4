import ChartColumn from 'lucide-react-native/icons/chart-column';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FootprintQuery } from '@/api/record/follow/footprint';
import { List } from '@/components/list/List';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { FootprintItem } from './FootprintItem';
import { identityLabels, onTimeline } from './footprintTexts';
import { TrackPlatformBar } from './statistics/TrackPlatformBar';
import { TrackViewCounts } from './statistics/TrackViewCounts';
import { ownerQuery, useFootprintCounts } from './statistics/useFootprintCounts';
import { TrackMapEntry } from './TrackMapEntry';

/** The visits of one customer, or of all customers, to the firm's sites. */
export function CustomerTrack({ route, navigation, title }: ScreenProps<'CustomerTrack'>) {
  const owner = route.params;
  const { id, isAll } = owner;
  const { counts, views } = useFootprintCounts(owner);
  const [query, setQuery] = useState<FootprintQuery>({
    sort: 'createTime:desc',
    application: '',
    ...ownerQuery(owner),
    ...(isAll && { angleView: 1 }),
  });
  const { application, angleView } = query;

  return (
    <Page>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={
          <View style={styles.right}>
            {isAll ? (
              <Touch hitSlop={8} accessibilityLabel="足迹统计" onPress={() => navigation.push('TrackStatistics')}>
                <ChartColumn size={14} color={colors.c3} />
              </Touch>
            ) : (
              <View style={styles.today}>
                <Txt size={12}>今日</Txt>
                <ChevronDown size={12} color={colors.c3} />
              </View>
            )}
            <LearnGuideButton type="customerTrack" size={14} color={colors.c3} paddingR={0} />
          </View>
        }
      />
      <TrackPlatformBar
        counts={counts}
        activeKey={application}
        changeActive={(key) => setQuery({ ...query, application: key })}
        angleView={angleView}
        toggleView={() => setQuery({ ...query, angleView: angleView === 1 ? 2 : 1 })}
      />
      <List
        isEs
        fetchName="trackList"
        params={query}
        size={10}
        itemHeight={400}
        translateKeys={['houseNo', 'myCustomerNo']}
        formatRes={(footprint, _names, before) => onTimeline(footprint, before)}
        renderHeader={
          <View style={styles.head}>
            <TrackViewCounts owner={owner} views={views} />
            {id && !isAll && (
              <>
                <Txt size={12} color="c9" numberOfLines={1}>
                  已拿到ID数据：{counts.existId ? identityLabels(counts.existId) : '—'}
                </Txt>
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

const styles = StyleSheet.create({
  right: { flexDirection: 'row', alignItems: 'center' },
  today: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  head: { gap: 12, paddingHorizontal: spacings.page, paddingVertical: 12 },
});
