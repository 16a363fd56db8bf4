import type { ContactEdit } from '@/api/record/customer/customerEdit';
import { contentKinds } from '@/api/record/house/contentKinds';
import { pageFields } from '@/api/record/organization/companyDetail';
import type { FetchName, ParamsOf } from '@/api/table/operations';
import { emitRefresh } from './emitRefresh';

const customer = ({ myCustomerNo }: { myCustomerNo: string }) => emitRefresh('customer', { myCustomerNo });
const newFollow = () => emitRefresh('follow');
const follow = ({ followUpNo }: { followUpNo: string }) => emitRefresh('follow', { followUpNo });
const followReply = ({ subNo }: { subNo: string }) => follow({ followUpNo: subNo });
const remind = () => emitRefresh('remind');

const building = () => emitRefresh('building');
const roomLayout = () => emitRefresh('roomlayout');

/** Lists of communities show what was changed. */
const community = ({ residentialQuarterNo }: { residentialQuarterNo: string }) =>
  emitRefresh('community', { residentialQuarterNo });
/** For what no list shows. */
const communityDetail = () => emitRefresh('community', { detailOnly: true });

/** A whole layout also changes what its community tells of its homes; a switch of it doesn't. */
function savedLayout(params: ParamsOf<'addRoomLayout' | 'editRoomLayout'>) {
  roomLayout();
  if ('residentialQuarterNo' in params && params.residentialQuarterNo)
    community({ residentialQuarterNo: params.residentialQuarterNo });
}

/** The main contact gives a customer the name. */
function contact({ number }: ContactEdit) {
  emitRefresh('contact');
  if (number?.startsWith('KY')) customer({ myCustomerNo: number });
}

function intentions(params: { myCustomerNo: string }) {
  emitRefresh('intendAddress');
  customer(params);
}

/** Lists of projects show what was changed. */
const newHouse = (newHouseNo: string) => emitRefresh('newHouse', { newHouseNo });
/** For what no list shows. */
const newHouseDetail = () => emitRefresh('newHouse', { detailOnly: true });
const ecompany = () => emitRefresh('ecompany');
const activity = () => emitRefresh('activity');

/** Writing about a home may have given it its layout. */
const aboutHome =
  (signal: 'special' | 'deal') =>
  ({ roomLayoutNo }: { roomLayoutNo?: string }) => {
    emitRefresh(signal);
    if (roomLayoutNo) emitRefresh('build');
  };

/** What people write about houses: the same operations change items and the replies to them. */
const aboutContent = Object.fromEntries(
  Object.values(contentKinds).flatMap(({ signal, add, reply, edit, remove, top, shield }) => {
    const written = () => {
      emitRefresh(signal);
      emitRefresh('reply');
    };
    return [add, reply, edit, remove, top, shield].map((operation) => [operation, written]);
  }),
);

/** Only the page of the listing shows it. */
const listingDetail = () => emitRefresh('secondHouse', { detailOnly: true });

const seat = () => emitRefresh('seat');
const phone = () => emitRefresh('phone');
const aiTasks = () => emitRefresh('tasks');
const wisdom = () => emitRefresh('wisdom');

/** A seat shows how many projects it has; the projects themselves list their seats. */
function extension() {
  newHouseDetail();
  seat();
}

/** A moment later: the search index of projects still shows what the seat has just lost. */
const wholeSeat = () => void setTimeout(extension, 1000);

function seatLine() {
  seat();
  wisdom();
}

const unit = () => emitRefresh('unit');
/** Lists of keywords listen to it too. */
const idea = () => emitRefresh('idea');

function wholePlan() {
  emitRefresh('plan');
  unit();
  idea();
}

/** Lists of viewings show nothing of it. */
const viewingDetail = () => emitRefresh('takelook', { detailOnly: true });

const website = () => emitRefresh('website');
const seo = () => emitRefresh('seo');
const question = () => emitRefresh('question');

const employee = () => emitRefresh('employee');
const role = () => emitRefresh('role');
const courses = () => emitRefresh('courseDetail');

/**
 * What each write makes stale, by the signals that screens listen to; sent before the caller's `success`. A caller
 * sends a signal of its own only where the parameters don't tell what has changed.
 */
export const staleAfter: { [Name in FetchName]?: (params: ParamsOf<Name>) => void } = {
  readOrDelete: () => emitRefresh('unReadCount'),
  batchReadOrDelete: () => emitRefresh('unReadCount'),
  addCustomer: () => emitRefresh('customer'),
  /** The call may have created a customer. */
  dialingCall: () => emitRefresh('customer'),
  customerEdit: customer,
  customerHeadEdit: customer,
  lockCustomer: customer,
  editCustomerBelonger: customer,
  addIntentions: intentions,
  deleteIntentions: intentions,
  getFullPhone: () => emitRefresh('fullphone'),
  getSHFullPhone: () => emitRefresh('shfullphone'),
  addCustomerContact: contact,
  editCustomerContact: contact,
  addSHContact(params) {
    contact(params);
    listingDetail();
  },
  updateSHContactInfo: contact,

  addCustomerFollow: newFollow,
  editCustomerFollow: follow,
  customerFollowReply: followReply,
  customerFollowTop: follow,
  withDrawFollow(params) {
    follow(params);
    // What comes back may be a house that the customer wants.
    emitRefresh('intendAddress');
  },
  addSHFollow: newFollow,
  editSHFollow: follow,
  SHFollowReply: followReply,
  SHFollowTop: follow,
  withDrawSHFollow: follow,

  /** The customer or the listing may be a new one, and the conversion may have cost coins. */
  transferCustomer() {
    emitRefresh('customer');
    emitRefresh('mine');
  },
  transferHouse() {
    emitRefresh('secondHouse');
    emitRefresh('mine');
  },
  unlockResource: () => emitRefresh('mine'),

  setCallPhone: () => emitRefresh('mine'),
  generateRecommendCode: () => emitRefresh('mine'),
  addQuickFollow: () => emitRefresh('quickFollow'),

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
  /** All that is sold there goes with it. */
  deleteCommunity() {
    emitRefresh('community');
    emitRefresh('newHouse');
    emitRefresh('secondHouse');
  },

  addSecondHouse: () => emitRefresh('secondHouse'),
  updateSecondHouse: ({ secondHouseNo }) => emitRefresh('secondHouse', { secondHouseNo }),
  uploadSecondHousePhoto: listingDetail,
  uploadSecondHouseVideo: listingDetail,

  addBuild: building,
  addBuildBatch: building,
  editBuildInfo: building,

  addRoomLayout: savedLayout,
  editRoomLayout: savedLayout,
  deleteRoomLayout: roomLayout,
  sortRoomLayout: roomLayout,
  restoreRoomLayout: roomLayout,

  addNewHouse: () => emitRefresh('newHouse'),
  deleteNewHouse: () => emitRefresh('newHouse'),
  editNewHouseHeader: ({ newHouseNo }) => newHouse(newHouseNo),
  updateSuperiority: newHouseDetail,
  editCommissionInfo: newHouseDetail,
  addNewHouseTimeLine: newHouseDetail,
  editNewHouseTimeLine: newHouseDetail,
  deleteNewHouseTimeLine: newHouseDetail,

  addECompany: ecompany,
  editECompany: ecompany,
  deleteECompany: ecompany,
  sortECompany: ecompany,

  addSpecial: aboutHome('special'),
  editSpecial: aboutHome('special'),
  deleteSpecial: () => emitRefresh('special'),
  addDeal: aboutHome('deal'),
  editDeal: aboutHome('deal'),
  deleteDeal: () => emitRefresh('deal'),

  editActivity: activity,
  toggleActivityStatus: activity,
  editBrokerCommunication: () => emitRefresh('brokerCommunication'),

  distributeSeat: seat,
  sendBackSeat: seat,
  toggleBindSeat: seat,
  editAICount: seat,
  clearSeat: wholeSeat,
  conversionSeat: wholeSeat,
  bindExt: extension,
  unBindExt: extension,
  toggleExt: extension,

  addPhones: phone,
  updatePhones: phone,
  deletePhones: phone,
  distributePhone: phone,
  sendBackPhone: phone,
  sendBackPhoneCompany: phone,
  phoneRelatedPerson() {
    seat();
    phone();
  },

  addLine: wisdom,
  AssignLine: wisdom,
  BindLine: seatLine,
  UnBindLine: seatLine,

  createDIDTask: () => emitRefresh('task'),
  operateDIDTask: () => emitRefresh('task'),
  createAITask: aiTasks,
  OperateAITask: aiTasks,
  AITaskReCall: aiTasks,
  addProcedure: () => emitRefresh('procedure'),
  editProcedure: () => emitRefresh('procedure'),

  createTakeLook: () => emitRefresh('takelook'),
  takeLookEdit: () => emitRefresh('takelook'),
  takeLookSign: viewingDetail,
  takeLookAttachemnt: viewingDetail,
  takeLookVideo: viewingDetail,
  takeLookUploadRecord: viewingDetail,
  /** The page of the viewing itself closes and needn't reload. */
  deleteTakeLook: () => emitRefresh('takelook', { skipDetail: true }),

  /** Units and keywords tell the name, the regions and the time of their plan. */
  editPlan: ({ campaignName, regionTarget, schedule }) =>
    campaignName || regionTarget || schedule ? wholePlan() : emitRefresh('plan'),
  deletePlan: wholePlan,
  syncHouseByPlan: wholePlan,
  addMarketing: wholePlan,
  editUnit: unit,
  deleteUnit() {
    unit();
    idea();
  },
  syncHouseByUnit: unit,
  editKeyword: idea,
  deleteKeyword: idea,
  editIdea: idea,
  deleteIdea: idea,
  setMarketingBudget: () => emitRefresh('balance'),

  kqAdd: () => emitRefresh('kqlist'),
  kqUpdate: () => emitRefresh('kqlist'),
  kqDelete: () => emitRefresh('kqlist'),
  /** Coins have become leads. */
  resourcePackageBuy: () => emitRefresh('mine'),
  manualChangeBalance: () => emitRefresh('balance'),
  resourceConfigSet: () => emitRefresh('resourceConfig'),
  setResourceConfig: () => emitRefresh('resourcePriceConfig'),

  applicationInsert: website,
  applicationUpdate: (params) => (pageFields.some((field) => field in params) ? emitRefresh('about') : website()),
  toggleApplicationStatus: website,
  distributeDomain: website,
  syncCompanyFooterInfo: () => emitRefresh('about'),
  addSeo: seo,
  editSeo: seo,
  addQuickQuestion: question,
  deleteQuickQuestion: question,
  sortQuickQuestion: question,
  addPhoneTruth: () => emitRefresh('phoneTruth'),
  addKv: () => emitRefresh('kv'),
  updateKv: () => emitRefresh('kv'),

  /** WeChat stands on the user's own page. */
  thirdBind: employee,
  addEmployee: employee,
  editEmployee: employee,
  editSelf: employee,
  setDeptManager: employee,
  addRole: role,
  copyRole: role,
  editRole: role,
  deleteRole: role,
  bindRoles: role,
  unbindRoles: role,
  toggleRoleMenus: role,
  saveRoleAuth: role,
  toggleLoginAuth: () => emitRefresh('loginAuth'),

  updateCompany: () => emitRefresh('about'),
  companySettled: () => emitRefresh('company'),
  companyUpdate() {
    emitRefresh('company');
    emitRefresh('mine');
  },
  addCompanyConfig: () => emitRefresh('companyConfig'),
  editCompanyConfig: () => emitRefresh('companyConfig'),

  courseAdd: courses,
  courseEdit: courses,
  addTrainVideo: courses,
  editTrainVideo: courses,
  editTrainVideoBatch: courses,
  /** Where somebody is in a video shows without being asked for. */
  watchProgress: (params) => 'type' in params && courses(),

  ...aboutContent,
  /** Only comments and the replies to them are praised. */
  togglePraise: aboutContent.addReply,
};
