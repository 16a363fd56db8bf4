import type { FetchName, ParamsOf } from '@/api/table/operations';
import { emitRefresh } from './emitRefresh';

const customer = ({ myCustomerNo }: { myCustomerNo: string }) => emitRefresh('customer', { myCustomerNo });
const follow = () => emitRefresh('follow');
const remind = () => emitRefresh('remind');
const comment = () => emitRefresh('comment');

function intentions(params: { myCustomerNo: string }) {
  emitRefresh('intendAddress');
  customer(params);
}

function reply() {
  comment();
  emitRefresh('reply');
}

/**
 * What each write makes stale, by the signals that screens listen to; sent before the caller's `success`. A caller
 * sends a signal of its own only where the parameters don't tell what has changed.
 */
export const staleAfter: { [Name in FetchName]?: (params: ParamsOf<Name>) => void } = {
  addCustomer: () => emitRefresh('customer'),
  customerHeadEdit: customer,
  editCustomerBelonger: customer,
  addIntentions: intentions,
  deleteIntentions: intentions,

  addCustomerFollow: follow,
  editCustomerFollow: follow,
  customerFollowReply: follow,
  customerFollowTop: follow,
  deleteCustomerFollow: follow,
  withDrawFollow: follow,
  addSHFollow: follow,
  editSHFollow: follow,
  SHFollowReply: follow,
  SHFollowTop: follow,
  deleteSHFollow: follow,
  withDrawSHFollow: follow,

  addRemind: remind,
  editRemind: remind,
  deleteRemind: remind,

  togglePraise: comment,
  toggleCommentTop: comment,
  shieldComment: comment,
  deleteComment: comment,
  addReply: reply,
  editComment: reply,
};
