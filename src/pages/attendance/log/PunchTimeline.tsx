/*
 * Lists punches from a paged query and opens their photos in a viewer. The pages hold the rows,
 * the error and the busy state, from which the list, the pull control and the footer each take
 * their part. When the caller gives other content instead, the list has no rows, and the footer,
 * the loading mark and pulling belong to that content. Rows come newest first, and both the day
 * headings and the gaps rely on that order.
 */
import { type ReactElement, useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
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
import { SectionList } from '@/components/ui/scroll/SectionList';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { PunchRecordRow } from './PunchRecordRow';

interface PunchTimelineProps {
  /** Whose punches to list, and of which time; a new object starts the list again. */
  query: ListParams<'kqListForPerson'>;
  /** Scrolls with the list. */
  header?: ReactElement;
  /** Below the header; stays in view while the list scrolls. */
  bar?: ReactElement;
  /** Shown instead of the punches. */
  instead?: { content: ReactElement; loading: boolean; refresh(): void };
}

/** Asks for punches, the newest first. */
export const punchQuery = (query: PunchQuery): ListParams<'kqListForPerson'> => ({
  ...query,
  orders: [{ asc: false, column: '`work_time`' }],
});

/** Punches, the newest first, page after page. */
export function PunchTimeline({ query, header, bar, instead }: PunchTimelineProps) {
  // One viewer serves all rows and is opened through its handle, so showing a photo needs no state
  // here and doesn't render the list again.
  const viewer = useRef<ImagePreviewHandle>(null);
  const pages = usePages(
    {
      fetchName: instead ? undefined : 'kqListForPerson',
      params: query,
      size: 10,
      translateKeys: ['workType'],
      showTotal: false,
    },
    () => {},
  );
  // A new punch changes what the list should hold, so the signal for it loads the pages again.
  useRefreshListener('punch', pages.reload);
  // While another period is loading, the old rows would be wrong.
  const rows = (!instead && pages.busy !== 'refresh' && pages.rows) || [];
  // Day headings appear only when the query spans more than one day. A row gets one when its day
  // differs from that of the row above, at index - 1, which is the newer punch. The earlier punch
  // is at index + 1, so the last loaded row shows no gap until another page follows it.
  const isDated = dayOf(query.startTime) !== dayOf(query.endTime);
  return (
    <>
      <SectionList
        contentContainerStyle={!bar && styles.apart}
        sections={[{ data: rows }]}
        keyExtractor={({ id }) => id}
        ListHeaderComponent={header}
        renderSectionHeader={() => bar ?? null}
        stickySectionHeadersEnabled
        renderItem={({ item, index }) => (
          <SectionBoundary>
            {isDated && dayOf(item.workTime) !== dayOf(rows[index - 1]?.workTime) && (
              <Txt size={12} color="c9" style={styles.day}>
                {dayOf(item.workTime)}
              </Txt>
            )}
            <PunchRecordRow
              info={item}
              before={rows[index + 1]}
              onPhoto={(url) => viewer.current?.show([toUri(url, '/no-tesmora-com').uri])}
            />
          </SectionBoundary>
        )}
        ListFooterComponent={instead ? instead.content : <End pages={pages} />}
        refreshControl={
          <PullRefresh
            refreshing={instead ? instead.loading : pages.busy === 'pull'}
            onRefresh={() => (instead ? instead.refresh() : pages.pull())}
          />
        }
        onEndReached={() => pages.error === undefined && pages.loadMore()}
      />
      <ImagePreviewModal ref={viewer} />
    </>
  );
}

/**
 * Cuts "2025-03-03 09:05:00" to "2025-03-03" without parsing it. A missing time stays undefined,
 * so two rows without a time count as the same day.
 */
const dayOf = (time?: string) => time?.slice(0, 10);

/** The end of the list: an error, the loading mark, or that there are no punches. */
function End({ pages }: { pages: ReturnType<typeof usePages<'kqListForPerson'>> }) {
  const { rows, error, busy } = pages;
  // Comes before the check of the rows, so that a page that fails later shows its error below the
  // rows already there. Reaching the end loads nothing while an error stands, which leaves trying
  // again to this button or to pulling.
  if (busy !== 'refresh' && error !== undefined)
    return <NetError message={error} refresh={pages.again} busy={Boolean(busy)} />;
  // Rows that are undefined haven't been loaded yet, unlike an empty array, so this must come
  // before the text that there are no punches.
  if (busy === 'refresh' || !rows) return <ActivityIndicator color={colors.primary} style={styles.loading} />;
  return rows.length ? <ListFooter more={pages.more} /> : <Empty tips="暂无打卡信息~" />;
}

/**
 * The space at the top is used only without a bar; with one, the bar sits directly at the edge.
 */
const styles = StyleSheet.create({
  loading: { marginTop: 60 },
  apart: { paddingTop: 10 },
  day: { paddingHorizontal: spacings.page, paddingBottom: 10 },
});
