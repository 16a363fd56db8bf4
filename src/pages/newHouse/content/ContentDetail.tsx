/*
 * Shows one written item and its replies, for four routes that share this component. The route
 * name gives the kind, and the kind gives the fetch names, parameters and refresh signal. Item and
 * replies are separate records, each reloaded by its own signal. The same `actions` go to the card
 * and to the reply list, so both use the one set of dialogs drawn at the end of the page.
 */
import { StyleSheet } from 'react-native';
import { contentKinds, itemParams, noOf, parentParams } from '@/api/record/house/contentKinds';
import { Empty } from '@/components/list/Empty';
import { useContentActions } from '@/components/record/comment/useContentActions';
import { useDeleted } from '@/components/record/useDeleted';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { ContentCard } from './ContentCard';
import { contentPages } from './contentPages';
import { Ornaments } from './DynamicCard';
import { withLayout } from './homeStory';
import { ReplyListView } from './reply/ReplyListView';

/**
 * Keys must be the names these routes are registered under, since `route.name` is looked up here.
 * `as const` keeps the values narrow enough to index `contentKinds`.
 */
const kinds = {
  CommentDetail: 'comment',
  DynamicDetail: 'dynamic',
  BuyersShowDetail: 'buyshow',
  WatchExperienceDetail: 'watchexp',
} as const;

/** One item that was written about a house, with the replies to it. */
export function ContentDetail({ route, navigation, title }: ScreenProps<keyof typeof kinds>) {
  const { params } = route;
  const kind = kinds[route.name];
  const names = contentKinds[kind];
  // Routes name the item's number either `commonNo` or `no`; from here on there is one name for
  // both.
  const no = 'commonNo' in params ? params.commonNo : params.no;
  // An empty or missing number leaves `fetchName` undefined here and for the replies, so neither
  // names a request.
  const record = useRecord({
    fetchName: no ? names.detail : undefined,
    params: itemParams(kind, no),
    translateKeys: contentPages[kind].translateKeys,
  });
  const replies = useRecord({
    fetchName: no ? names.replies : undefined,
    params: parentParams(kind, no),
    translateKeys: ['createId'],
  });
  // An answer that carries no number of its own counts as no item, and the page shows `Empty`
  // instead of a card without content.
  const item = record.data && noOf(kind, record.data) ? withLayout(record.data, record.names) : undefined;

  useRefreshListener(names.signal, record.refresh);
  useRefreshListener('reply', replies.refresh);
  // Both records are handed over along with the way back, as both belong to an item that is gone
  // once it is deleted.
  const { deleted } = useDeleted(navigation.goBack, record, replies);
  // Replies are deleted through the same actions, so the number is compared first. On the page of
  // item "A", deleting "A" calls `deleted`; deleting reply "B" yields false and the page stays.
  const { actions, dialogs } = useContentActions((deletedNo) => deletedNo === no && deleted());

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} right={kind === 'dynamic' && <Ornaments size={18} />} />
      <WhenLoaded record={record}>
        {item ? (
          <ScrollView contentContainerStyle={styles.content}>
            <Sections>
              <ContentCard
                detail
                avoidMargin
                kind={kind}
                info={item}
                rdId={'rdId' in params ? params.rdId : undefined}
                actions={actions}
              />
              <ReplyListView kind={kind} replies={replies} actions={actions} />
            </Sections>
          </ScrollView>
        ) : (
          <Empty />
        )}
      </WhenLoaded>
      {dialogs}
    </Page>
  );
}

const styles = StyleSheet.create({ content: { padding: spacings.page, paddingBottom: 40 } });
