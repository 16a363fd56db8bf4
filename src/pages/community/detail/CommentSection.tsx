/*
 * Loads a single comment on a house together with the total, and shows it in a card that leads to
 * the full list or to writing one. What the card shows depends on the state of the record: the
 * comment, an invitation to write if the list came back empty, or a way to load again if there are
 * no data and nothing is loading.
 */
import { useNavigation } from '@react-navigation/native';
import { identities } from '@/api/record/house/comment';
import { Empty } from '@/components/list/Empty';
import { CommentCard } from '@/components/record/comment/CommentCard';
import { useContentActions } from '@/components/record/comment/useContentActions';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { useRefreshListener } from '@/store/useRefreshListener';

interface CommentSectionProps {
  /**
   * Selects the comments to load, and is passed on to both pages that open from here.
   */
  houseId: string;
  /** Codes of city and area, joined by "|". */
  cityCode: string;
}

/** The first comment on a house, and the way to all. */
export function CommentSection({ houseId, cityCode }: CommentSectionProps) {
  const navigation = useNavigation<Navigation>();
  // One entry is enough for the card, as the number in the title comes from `total`, not from the
  // length of the list.
  const record = useRecord({
    fetchName: 'commentList',
    params: { houseId, current: 1, size: 1 },
    translateKeys: ['createId', 'label', 'purpose', 'cityCode', 'areaCode'],
  });
  const { data, loading, refresh } = record;
  useRefreshListener('comment', refresh);
  // `dialogs` has to be rendered along with the cards that get `actions`, as both come from the
  // same hook.
  const { actions, dialogs } = useContentActions();
  const total = data?.total ?? 0;
  const openAll = () => navigation.push('Comment', { houseId, cityCode });
  // Whoever writes from here starts with the identity of a broker, passed as text.
  const write = () => navigation.push('AddOrUpdateComment', { houseId, identity: String(identities.broker), cityCode });

  return (
    <DetailCard
      title={data ? `评论(${total})` : '评论'}
      right={total > 0 && <MoreLink label="查看更多" onPress={openAll} />}
    >
      {data?.records?.map((comment) => (
        <CommentCard key={comment.commonNo} avoidMargin info={comment} actions={actions} />
      ))}
      {data && !data.records?.length && <Empty tips="暂无评论信息~" showBtn btnText="写评论" onRefresh={write} />}
      {!data && !loading && <LoadAgain onPress={refresh} />}
      {dialogs}
    </DetailCard>
  );
}
