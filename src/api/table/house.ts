import type { CommentChange, CommentQuery, CommentRecord } from '../record/house/comment';
import type { PageOf } from '../record/page';
import { post } from './endpoint';

type CommentNo = { commentNo: string };

export const houseApi = {
  // House rankings and principals.
  hotSearchHouse: post('/api/house/ranting/hotSearch'),
  popularHouse: post('/api/house/ranting/popularity'),
  hotSellHouse: post('/api/house/ranting/sellable'),
  highPopularRank: post('/api/house/ranting/cityRanKing'),
  housePrincipal: post('/api/house/hbNhPrincipal/listByNh'),

  // Comments, replies and praise.
  commentList: post<CommentQuery, PageOf<CommentRecord>>('/api/comment/cmt/pageComments'),
  replyList: post<{ parentId: string }, CommentRecord[]>('/api/comment/cmt/pageCommentChild'),
  addComment: post<CommentChange, unknown>('/api/comment/cmt/addComment'),
  addReply: post<CommentChange, unknown>('/api/comment/cmt/addReply'),
  shieldComment: post<CommentNo, unknown>('/api/comment/cmt/updateComment'),
  deleteComment: post<CommentNo, unknown>('/api/comment/cmt/deleteCommentOrReply'),
  editComment: post<CommentChange, unknown>('/api/comment/cmt/updateCommentOrReply'),
  commentDetail: post<CommentNo, CommentRecord>('/api/comment/cmt/findCommentOrReply'),
  togglePraise: post<CommentNo, unknown>('/api/comment/praise/praiseOrCancel'),
  toggleCommentTop: post<CommentNo, unknown>('/api/comment/cmt/updateIsTop'),
};
