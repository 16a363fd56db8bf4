import type { CommunityRecord } from '../record/community/community';
import type { CommentChange, CommentQuery, CommentRecord } from '../record/house/comment';
import type { HousePrincipal, PrincipalQuery } from '../record/house/housePrincipal';
import type { PopularRank, RankingQuery } from '../record/house/ranking';
import type { NewHouseRecord } from '../record/newHouse/newHouse';
import type { PageOf } from '../record/page';
import { post, postList, postOnce, postRanking } from './endpoint';

/** A ranking holds only the kind of house that was asked for. */
type RankedHouse = CommunityRecord | NewHouseRecord;
type CommentNo = { commentNo: string };

export const houseApi = {
  // House rankings and principals.
  hotSearchHouse: postRanking<RankingQuery, RankedHouse>('/api/house/ranting/hotSearch'),
  popularHouse: postRanking<RankingQuery, RankedHouse>('/api/house/ranting/popularity'),
  hotSellHouse: postRanking<RankingQuery, RankedHouse>('/api/house/ranting/sellable'),
  highPopularRank: post<{ quarterNo: string }, PopularRank>('/api/house/ranting/cityRanKing'),
  housePrincipal: postList<PrincipalQuery, HousePrincipal>('/api/house/hbNhPrincipal/listByNh'),

  // Comments, replies and praise.
  commentList: post<CommentQuery, PageOf<CommentRecord>>('/api/comment/cmt/pageComments'),
  replyList: postList<{ parentId: string }, CommentRecord>('/api/comment/cmt/pageCommentChild'),
  addComment: postOnce<CommentChange, unknown>('/api/comment/cmt/addComment'),
  addReply: postOnce<CommentChange, unknown>('/api/comment/cmt/addReply'),
  shieldComment: post<CommentNo, unknown>('/api/comment/cmt/updateComment'),
  deleteComment: post<CommentNo, unknown>('/api/comment/cmt/deleteCommentOrReply'),
  editComment: post<CommentChange, unknown>('/api/comment/cmt/updateCommentOrReply'),
  commentDetail: post<CommentNo, CommentRecord>('/api/comment/cmt/findCommentOrReply'),
  togglePraise: post<CommentNo, unknown>('/api/comment/praise/praiseOrCancel'),
  toggleCommentTop: post<CommentNo, unknown>('/api/comment/cmt/updateIsTop'),
};
