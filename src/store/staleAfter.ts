import type { FetchName, ParamsOf } from '@/api/table/operations';
import { emitRefresh } from './emitRefresh';

const customer = ({ myCustomerNo }: { myCustomerNo: string }) => emitRefresh('customer', { myCustomerNo });
const follow = () => emitRefresh('follow');
const remind = () => emitRefresh('remind');
const comment = () => emitRefresh('comment');

const building = () => emitRefresh('building');
const roomLayout = () => emitRefresh('roomlayout');

/** Lists of communities show what was changed. */
const community = ({ residentialQuarterNo }: { residentialQuarterNo: string }) =>
  emitRefresh('community', { residentialQuarterNo });
/** They show nothing of it. */
const communityDetail = () => emitRefresh('community', { detailOnly: true });

/** A whole layout also changes what its community tells of its homes; a switch of it doesn't. */
function savedLayout(params: ParamsOf<'addRoomLayout' | 'editRoomLayout'>) {
  roomLayout();
  if ('residentialQuarterNo' in params && params.residentialQuarterNo)
    community({ residentialQuarterNo: params.residentialQuarterNo });
}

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
  getFullPhone: () => emitRefresh('fullphone'),
  getSHFullPhone: () => emitRefresh('shfullphone'),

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

  addCommunity: () => emitRefresh('community'),
  editCommunityHeader: community,
  editCommunityAddress: community,
  editCommunityHouse: community,
  editCommunityBuild: community,
  editCommunityParking: community,
  editCommunityFee: community,
  communityHomePage: community,
  editCommunityFacilities: communityDetail,
  uploadCommunityPhoto: communityDetail,
  uploadCommunityVideo: communityDetail,
  communityExpalinInfo: communityDetail,
  communityPersale: communityDetail,
  addSchoolInfo: communityDetail,
  setBuildInfo: communityDetail,
  deleteCommunity: () => emitRefresh('community'),

  addBuild: building,
  addBuildBatch: building,
  editBuildInfo: building,

  addRoomLayout: savedLayout,
  editRoomLayout: savedLayout,
  deleteRoomLayout: roomLayout,
  sortRoomLayout: roomLayout,
  restoreRoomLayout: roomLayout,

  togglePraise: comment,
  toggleCommentTop: comment,
  shieldComment: comment,
  deleteComment: comment,
  addReply: reply,
  editComment: reply,
};
