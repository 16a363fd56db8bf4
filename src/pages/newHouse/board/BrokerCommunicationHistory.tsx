/*
 * Lists a project's board versions as a timeline and opens one on request. The list fetches its
 * own rows; the component steers it through a ref, as it does the version view next to it. An item
 * hands its id to `view`, which calls `show` on that ref.
 */
import { useRef, useState } from 'react';
import type { BrokerBoardRecord } from '@/api/record/newHouse/brokerBoard';
import { List, type ListHandle } from '@/components/list/List';
import { TimelineCell } from '@/components/list/timeline/TimelineCell';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { BoardVersionItem } from './BoardVersionItem';
import { BoardVersionView, type BoardVersionViewHandle } from './BoardVersionView';

/** All versions of a project's board, the newest first. */
export function BrokerCommunicationHistory({ route, navigation }: ScreenProps<'BrokerCommunicationHistory'>) {
  // State keeps the first params for as long as the screen is mounted, so the list gets the same
  // object at each render. Params set later on the route are not followed.
  const [query] = useState(route.params);
  const list = useRef<ListHandle<BrokerBoardRecord>>(null);
  // With no list mounted the ref is null and the signal does nothing.
  useRefreshListener('brokerCommunication', () => list.current?.reload());
  const view = useRef<BoardVersionViewHandle>(null);
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="历史版本" goBack={navigation.goBack} />
      <List
        ref={list}
        fetchName="brokerCommunicationHistory"
        params={query}
        translateKeys={['createId', 'updateId']}
        renderItem={(version, index, isLast) => (
          <TimelineCell isFirst={index === 0} isLast={isLast}>
            <BoardVersionItem version={version} view={(id) => view.current?.show(id)} />
          </TimelineCell>
        )}
      />
      <BoardVersionView ref={view} newHouseNo={query.newHouseNo} />
    </Page>
  );
}
