import { type ReactElement, type ReactNode, useRef } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';
import type { PunchQuery, PunchRecord } from '@/api/record/attendance/attendance';
import { toUri } from '@/api/value/toUri';
import { Empty } from '@/components/list/Empty';
import { ListFooter } from '@/components/list/ListFooter';
import { NetError } from '@/components/list/NetError';
import type { ListParams } from '@/components/list/pageQuery';
import { usePages } from '@/components/list/usePages';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import { SectionBoundary } from '@/components/ui/screen/Sections';
import { colors } from '@/components/ui/theme';
import { PunchRecordRow } from './PunchRecordRow';

interface PunchTimelineProps {
  /** Whose punches, and of what time; it begins anew with another record. */
  query: ListParams<'kqListForPerson'>;
  /** Scrolls away with the punches. */
  header?: ReactElement;
  /** Stays in view above them. */
  bar?: ReactElement;
  /** Takes the place of the punches. */
  instead?: { content: ReactNode; loading: boolean; refresh(): void };
}

/** The newest first, as the backend is asked for them. */
export const punchQuery = (query: PunchQuery): ListParams<'kqListForPerson'> => ({
  ...query,
  orders: [{ asc: false, column: '`work_time`' }],
});

/** The page's bar is its first row: only among the rows one can stay in view. */
const barRow: PunchRecord = { id: 'bar' };

/** Punches, the newest first, page after page. */
export function PunchTimeline({ query, header, bar, instead }: PunchTimelineProps) {
  const viewer = useRef<ImagePreviewHandle>(null);
  const pages = usePages(
    { fetchName: instead ? undefined : 'kqListForPerson', params: query, size: 10, translateKeys: ['workType'] },
    () => {},
  );
  const { error, busy } = pages;
  const rows = instead || busy === 'refresh' ? undefined : pages.rows;

  const end = () => {
    if (instead) return instead.content;
    if (error !== undefined) return <NetError message={error} refresh={pages.again} busy={Boolean(busy)} />;
    if (!rows) return <ActivityIndicator color={colors.primary} style={styles.loading} />;
    return rows.length ? <ListFooter more={pages.more} /> : <Empty tips="暂无打卡信息~" />;
  };
  const shown = [...(bar ? [barRow] : []), ...(rows ?? [])];
  return (
    <>
      <FlatList
        data={shown}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) =>
          item === barRow ? (
            (bar ?? null)
          ) : (
            <SectionBoundary>
              <PunchRecordRow
                info={item}
                before={shown[index + 1]}
                onPhoto={(url) => viewer.current?.show([toUri(url, '/no-tesmora-com').uri])}
              />
            </SectionBoundary>
          )
        }
        ListHeaderComponent={header}
        stickyHeaderIndices={bar && [header ? 1 : 0]}
        ListFooterComponent={<SectionBoundary>{end()}</SectionBoundary>}
        onEndReached={() => error === undefined && pages.loadMore()}
        onEndReachedThreshold={0.2}
        refreshControl={
          <PullRefresh
            refreshing={instead ? instead.loading : busy === 'pull'}
            onRefresh={() => (instead ? instead.refresh() : pages.refresh(true))}
          />
        }
      />
      <ImagePreviewModal ref={viewer} />
    </>
  );
}

const styles = StyleSheet.create({ loading: { marginTop: 60 } });
