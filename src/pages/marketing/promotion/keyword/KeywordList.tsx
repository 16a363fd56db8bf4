/*
 * Lists keywords and offers the same changes for a single row and for all ticked rows. A card's
 * switch asks about that keyword alone, whereas the bottom bar sends the ids of the whole
 * selection. Bids and match modes are edited in sheets that are opened with the keywords they
 * concern, so the bid sheet serves one card and a batch alike.
 */
import { useNavigation } from '@react-navigation/native';
import type { MarketingKeyword } from '@/api/record/marketing/keyword';
import { List } from '@/components/list/List';
import type { ListParams } from '@/components/list/pageQuery';
import { useSheet } from '@/components/ui/dialog/useSheet';
import type { Navigation } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';
import { BidSheet } from '../BidSheet';
import { BatchActionBar, batchBarRoom } from '../list/BatchActionBar';
import { useBatch } from '../list/useBatch';
import { pausing, starting, switching } from '../states';
import { KeywordCard } from './KeywordCard';
import { MatchModeSheet } from './MatchModeSheet';

/**
 * The default covers a sheet that hasn't been opened with any keywords: its `about` is undefined
 * and the result is an empty list.
 */
const idsOf = (keywords: readonly MarketingKeyword[] = []) => keywords.map(({ id }) => id);

/** Keywords, which are changed one by one or several at once. */
export function KeywordList({ params }: { params: ListParams<'keywordList'> }) {
  const navigation = useNavigation<Navigation>();
  const batch = useBatch<MarketingKeyword>('idea');

  const { write } = useWrite();
  // Each sheet remembers the keywords it was opened with, apart from the ticks. Editing the bid of
  // one card therefore leaves the selection alone and isn't widened by it.
  const bids = useSheet<MarketingKeyword[]>();
  const modes = useSheet<MarketingKeyword[]>();
  const { selected } = batch;
  const ids = idsOf(selected);
  // Words the question for a batch: with three rows ticked and the action 删除 it reads
  // 确认删除当前所选的【3】个关键词？
  const about = (action: string) => `确认${action}当前所选的【${selected.length}】个关键词？`;
  // Sets every ticked keyword to one given state, whatever state each is in now. `toggleRunning`
  // instead derives the target from the current state of its single keyword.
  const switchTo = ({ action, validStatus }: typeof starting | typeof pausing) =>
    write({
      ask: { message: about(action), okText: action },
      fetchName: 'editKeyword',
      params: { ids, validStatus },
    });
  const toggleRunning = (keyword: MarketingKeyword) => {
    const { action, validStatus } = switching(keyword);
    const params = { ids: [keyword.id], validStatus };
    write({
      ask: { message: `确认${action}当前关键词？`, okText: action },
      fetchName: 'editKeyword',
      params,
    });
  };

  // In the bid sheet, `bid` comes from the first keyword, so with bids of 2 and 5 the sheet is
  // given 2, yet saving sends the one entered price for all ids. The `write` used in `save` is the
  // one the sheet passes in, which shadows the one from `useWrite`.
  return (
    <>
      <List
        {...batch.list}
        fetchName="keywordList"
        params={params}
        size={10}
        endRoom={batchBarRoom}
        renderItem={(keyword) => (
          <KeywordCard
            info={keyword}
            isTicked={batch.isSelected(keyword)}
            toggle={() => batch.toggle(keyword)}
            open={() => navigation.push('KeywordDetail', { id: keyword.id })}
            toggleRunning={() => toggleRunning(keyword)}
            editBid={() => bids.open([keyword])}
          />
        )}
      />
      <BatchActionBar
        {...batch.bar}
        actions={[
          {
            label: '删除',
            onPress: () =>
              write({
                ask: { message: about('删除'), okText: '删除' },
                fetchName: 'deleteKeyword',
                params: { ids },
              }),
          },
          { label: '暂停', onPress: () => switchTo(pausing) },
          { label: '启用', onPress: () => switchTo(starting) },
          { label: '修改匹配模式', onPress: () => modes.open(selected) },
          { label: '修改出价', onPress: () => bids.open(selected) },
        ]}
      />
      <BidSheet
        {...bids.state}
        title="修改出价"
        about={idsOf(bids.about)}
        label="关键词出价(元)"
        bid={bids.about?.[0]?.price}
        save={(price, write) =>
          write({
            fetchName: 'editKeyword',
            params: { ids: idsOf(bids.about), price },
          })
        }
      />
      <MatchModeSheet {...modes.state} keywords={modes.about} />
    </>
  );
}
