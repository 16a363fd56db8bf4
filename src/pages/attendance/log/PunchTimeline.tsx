import { type ReactElement, type ReactNode, useRef } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import type { PunchQuery } from '@/api/record/attendance/attendance';
import { toUri } from '@/api/value/toUri';
import { Empty } from '@/components/list/Empty';
import { ListFooter } from '@/components/list/ListFooter';
import { NetError } from '@/components/list/NetError';
import type { ListParams } from '@/components/list/pageQuery';
import { usePages } from '@/components/list/usePages';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { PunchRecordRow } from './PunchRecordRow';
import { useNearEnd } from './useNearEnd';

interface PunchTimelineProps {
  /** Whose punches, and of what time; it begins anew with another record. */
  query: ListParams<'kqListForPerson'>;
  /** Scrolls away with the punches. */
  header?: ReactElement;
  /** Between the header and the punches, and always in view. */
  bar?: ReactElement;
  /** Takes the place of the punches. */
  instead?: { content: ReactNode; loading: boolean; refresh(): void };
}

/** The newest first, as the backend is asked for them. */
export const punchQuery = (query: PunchQuery): ListParams<'kqListForPerson'> => ({
  ...query,
  orders: [{ asc: false, column: '`work_time`' }],
});

/** Punches, the newest first, page after page. */
export function PunchTimeline({ query, header, bar, instead }: PunchTimelineProps) {
  const pages = usePages(
    { fetchName: instead ? undefined : 'kqListForPerson', params: query, size: 10, translateKeys: ['workType'] },
    () => {},
  );
  const nearEnd = useNearEnd(() => pages.error === undefined && pages.loadMore());
  return (
    // Not a virtualised list: the wheels of the bar's pickers are such lists, and would take its size for theirs.
    <ScrollView
      {...nearEnd}
      stickyHeaderIndices={bar && [1]}
      refreshControl={
        <PullRefresh
          refreshing={instead ? instead.loading : pages.busy === 'pull'}
          onRefresh={() => (instead ? instead.refresh() : pages.refresh(true))}
        />
      }
    >
      {header}
      {bar}
      <View>{instead ? instead.content : <Punches pages={pages} dated={!isOneDay(query)} />}</View>
    </ScrollView>
  );
}

const dayOf = (time?: string) => time?.slice(0, 10);
const isOneDay = ({ startTime, endTime }: PunchTimelineProps['query']) => dayOf(startTime) === dayOf(endTime);

interface PunchesProps {
  pages: ReturnType<typeof usePages<'kqListForPerson'>>;
  /** Tells the day of the punches: there are several. */
  dated: boolean;
}

function Punches({ pages, dated }: PunchesProps) {
  const viewer = useRef<ImagePreviewHandle>(null);
  const { rows, error, busy } = pages;
  const wait = <ActivityIndicator color={colors.primary} style={styles.loading} />;
  // The rows so far are of another time.
  if (busy === 'refresh') return wait;
  const failure = error !== undefined && <NetError message={error} refresh={pages.again} busy={Boolean(busy)} />;
  if (!rows) return failure || wait;
  if (!rows.length) return <Empty tips="暂无打卡信息~" />;
  return (
    <View style={styles.list}>
      {rows.map((punch, i) => (
        <SectionBoundary key={punch.id}>
          {dated && dayOf(punch.workTime) !== dayOf(rows[i - 1]?.workTime) && (
            <Txt size={12} color="c9" style={styles.day}>
              {dayOf(punch.workTime)}
            </Txt>
          )}
          <PunchRecordRow
            info={punch}
            before={rows[i + 1]}
            onPhoto={(url) => viewer.current?.show([toUri(url, '/no-tesmora-com').uri])}
          />
        </SectionBoundary>
      ))}
      {failure || <ListFooter more={pages.more} />}
      <ImagePreviewModal ref={viewer} />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { marginTop: 60 },
  list: { paddingTop: 10 },
  day: { paddingHorizontal: spacings.page, paddingBottom: 10 },
});
