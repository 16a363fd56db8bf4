/*
 * Lists what was written about a house, one kind per route, above a bar for writing and for
 * replies. The route name selects the kind, which supplies the fetch names and the way to the
 * editor. Rows come from the list's own fetch, while the reply count comes from a separate small
 * request. Each has its own refresh signal.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReplyRecord } from '@/api/record/house/comment';
import { contentKinds } from '@/api/record/house/contentKinds';
import { List, type ListHandle } from '@/components/list/List';
import { useContentActions } from '@/components/record/comment/useContentActions';
import { useRecord } from '@/components/record/useRecord';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { ContentCard } from './ContentCard';
import { ContentWriteBar } from './ContentWriteBar';
import { contentPages, type WrittenAbout } from './contentPages';
import { withLayout } from './homeStory';

const kinds = {
  Comment: 'comment',
  DynamicList: 'dynamic',
  BuyersShowList: 'buyshow',
  WatchExperienceList: 'watchexp',
} as const;

const commentTips = '自网：自己的网站，可修改删除，无24h限制 平台：不可修改和删除';

/** All that was written about a house, of one kind. */
export function ContentList({ route, navigation, title }: ScreenProps<keyof typeof kinds>) {
  const { params } = route;
  const kind = kinds[route.name];
  const names = contentKinds[kind];
  const { translateKeys, writeText, write } = contentPages[kind];
  // Params name the house `houseId` or `houseNo`. `{ houseId: "7" }` becomes `{ houseId: "7",
  // houseNo: "7" }`, so that editors can be opened the same way for both. The requests below still
  // get the params as they came.
  const about: WrittenAbout = 'houseId' in params ? { ...params, houseNo: params.houseId } : params;
  const { houseNo, rdId } = about;

  const list = useRef<ListHandle<ReplyRecord>>(null);
  useRefreshListener(names.signal, () => list.current?.reload());
  // One row is enough, because nothing but `total` is read from this answer.
  const replies = useRecord({ fetchName: names.list, params: { ...params, current: 1, size: 1, signFlag: true } });
  useRefreshListener('reply', replies.refresh);
  const { actions, dialogs } = useContentActions();

  // Needs both a `houseId` and no `newHouse` to open `ReplyList`. Comments opened through
  // `contentPages` set `newHouse: true` and so go to the other page, which also needs the kind.
  const openReplies = () => {
    if ('houseId' in params && !params.newHouse) navigation.push('ReplyList', { houseId: houseNo });
    else navigation.push('AllNewHouseReply', { houseId: houseNo, type: kind });
  };

  // `formatRes` writes the result of `withLayout` back into the row, so the card receives the same
  // object, completed. An answer without `total` counts as 0, but as long as there is no answer
  // the bar gets no number at all.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} tips={kind === 'comment' ? commentTips : undefined} goBack={navigation.goBack} />
      <View style={styles.list}>
        <List
          ref={list}
          fetchName={names.list}
          params={params}
          translateKeys={translateKeys}
          formatRes={(row, known) => Object.assign(row, withLayout(row, known))}
          renderItem={(row) => <ContentCard kind={kind} info={row} rdId={rdId} actions={actions} />}
        />
      </View>
      <ContentWriteBar
        count={replies.data && (replies.data.total ?? 0)}
        text={writeText}
        handleAdd={() => write(navigation, about)}
        handleReply={openReplies}
      />
      {dialogs}
    </Page>
  );
}

const styles = StyleSheet.create({ list: { flex: 1, paddingTop: spacings.card } });
