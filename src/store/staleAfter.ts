import type { ContactEdit } from '@/api/record/customer/customerEdit';
import { type ContentKind, contentKinds } from '@/api/record/house/contentKinds';
import { houseKindOf } from '@/api/record/house/houseKind';
import { pageFields } from '@/api/record/organization/companyDetail';
import type { FetchName, ParamsOf } from '@/api/table/operations';
import { emitRefresh } from './emitRefresh';

const unReadCount = () => emitRefresh('unReadCount');
function notices() {
  unReadCount();
  emitRefresh('notice');
}

const customer = ({ myCustomerNo }: { myCustomerNo: string }) => emitRefresh('customer', { myCustomerNo });
const newFollow = () => emitRefresh('follow');
/** A customer's card shows when they were last spoken to. */
function newCustomerFollow({ myCustomerNo }: { myCustomerNo?: string }) {
  newFollow();
  if (myCustomerNo) customer({ myCustomerNo });
}
const follow = ({ followUpNo }: { followUpNo: string }) => emitRefresh('follow', { followUpNo });
const followReply = ({ subNo }: { subNo: string }) => follow({ followUpNo: subNo });
const remind = () => emitRefresh('remind');

const lead = () => emitRefresh('lead');

const roomLayout = () => emitRefresh('roomlayout');

/** For changes after which lists of communities reload this one's card too. */
const community = ({ residentialQuarterNo }: { residentialQuarterNo: string }) =>
  emitRefresh('community', { residentialQuarterNo });
/** For changes after which only a community's own pages reload; open lists stay as they are. */
const communityDetail = () => emitRefresh('community', { detailOnly: true });

const building = () => emitRefresh('building');

/** Saving a whole layout also changes what its community says about its homes; a single switch doesn't. */
function savedLayout(params: ParamsOf<'addRoomLayout' | 'editRoomLayout'>) {
  roomLayout();
  if ('residentialQuarterNo' in params && params.residentialQuarterNo)
    community({ residentialQuarterNo: params.residentialQuarterNo });
}

/** A customer is called by the name of the main contact. */
function contact({ number }: ContactEdit) {
  emitRefresh('contact');
  if (number?.startsWith('KY')) customer({ myCustomerNo: number });
}

function intentions(params: { myCustomerNo: string }) {
  emitRefresh('intendAddress');
  customer(params);
}

/** For changes after which lists of projects reload this one's card too. */
const newHouse = (newHouseNo: string) => emitRefresh('newHouse', { newHouseNo });
/** For changes after which only a project's own pages reload. */
const newHouseDetail = () => emitRefresh('newHouse', { detailOnly: true });
const ecompany = () => emitRefresh('ecompany');
function newECompany({ newHouseNo }: { newHouseNo: string }) {
  ecompany();
  newHouse(newHouseNo);
}
const activity = () => emitRefresh('activity');

/** A special offer or a deal can also give its home a layout, which changes the building. */
const aboutHome =
  (signal: 'special' | 'deal') =>
  ({ houseNo, roomLayoutNo }: { houseNo: string; roomLayoutNo?: string }) => {
    emitRefresh(signal);
    newHouse(houseNo);
    if (roomLayoutNo) emitRefresh('build');
  };

type ContentOperation = (typeof contentKinds)[ContentKind]['add' | 'reply' | 'edit' | 'remove' | 'top' | 'shield'];

/** What people write about houses: the same operations change items and the replies to them. */
const aboutContent = Object.fromEntries(
  Object.values(contentKinds).flatMap(({ signal, add, reply, edit, remove, top, shield }) => {
    const written = (params: object) => {
      emitRefresh(signal);
      emitRefresh('reply');
      const { houseNo, houseId = houseNo } = params as ParamsOf<'addComment'>;
      if (houseId && houseKindOf(houseId) === 'newHouse') newHouse(houseId);
    };
    return [add, reply, edit, remove, top, shield].map((operation) => [operation, written]);
  }),
) as Record<ContentOperation, (params: object) => void>;

/** Also for changes of photos and contacts: lists count the photos, and tell whether the owner can be called. */
const listing = (secondHouseNo: string) => emitRefresh('secondHouse', { secondHouseNo });

const seat = () => emitRefresh('seat');
const phone = () => emitRefresh('phone');
const aiTasks = () => emitRefresh('tasks');
const wisdom = () => emitRefresh('wisdom');

/** A seat shows how many projects it has; the projects themselves list their seats. */
function extension() {
  newHouseDetail();
  seat();
}

/** Sent a moment later, since the search index still lists the projects that the seat has just lost. */
const wholeSeat = () => void setTimeout(extension, 1000);

function seatLine() {
  seat();
  wisdom();
}

const unit = () => emitRefresh('unit');
/** Lists of keywords listen to this signal too. */
const idea = () => emitRefresh('idea');

function wholePlan() {
  emitRefresh('plan');
  unit();
  idea();
}

/** For changes that lists of viewings don't show. */
const viewingDetail = () => emitRefresh('takelook', { detailOnly: true });

const douyin = () => emitRefresh('douyin');
const website = () => emitRefresh('website');
const seo = () => emitRefresh('seo');
const question = () => emitRefresh('question');

const punch = () => emitRefresh('punch');
const department = () => emitRefresh('department');
const employee = () => emitRefresh('employee');
const role = () => emitRefresh('role');
const exam = () => emitRefresh('exam');
const courses = () => emitRefresh('courseDetail');

/**
 * For writes whose result no open screen shows, or only the row that was tapped, which its list changes itself. Unlike
 * with `nothing`, the user is told when one without a response may have been carried out.
 */
const onlyTell = () => {};
/** For calls that change nothing, or can simply be repeated. */
const nothing = null;

/**
 * What each write makes stale, by the signals that screens listen to; sent before the caller's `success`. A caller
 * sends a signal of its own only where the parameters don't tell what has changed.
 */
export const staleAfter = {
  readOrDelete: unReadCount,
  batchReadOrDelete: notices,
  addCustomer: () => emitRefresh('customer'),
  copyCustomer: () => emitRefresh('customer'),
  uploadData: onlyTell,
  /** The call may have created a customer. */
  dialingCall: () => emitRefresh('customer'),
  customerEdit: customer,
  customerHeadEdit: customer,
  lockCustomer: customer,
  editCustomerBelonger: customer,
  addIntentions: intentions,
  deleteIntentions: intentions,
  /** Looking up a number can cost coins, so the balance reloads too. */
  getFullPhone() {
    emitRefresh('fullphone');
    emitRefresh('mine');
  },
  getSHFullPhone() {
    emitRefresh('shfullphone');
    emitRefresh('mine');
  },
  addCustomerContact: contact,
  editCustomerContact: contact,
  addSHContact(params) {
    contact(params);
    if (params.number) listing(params.number);
  },
  updateSHContactInfo: contact,

  addCustomerFollow: newCustomerFollow,
  editCustomerFollow: follow,
  customerFollowReply: followReply,
  customerFollowTop: follow,
  withDrawFollow(params) {
    follow(params);
    // If the removal of a wanted house was withdrawn, the customer wants it again.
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
    lead();
  },
  transferHouse() {
    emitRefresh('secondHouse');
    lead();
    emitRefresh('mine');
  },
  unlockResource: () => emitRefresh('mine'),
  updateResource: lead,
  unlockResourceByIp: lead,
  importResources: onlyTell,
  manualInsertResource: onlyTell,

  setCallPhone: () => emitRefresh('mine'),
  generateRecommendCode: () => emitRefresh('mine'),
  addQuickFollow: () => emitRefresh('quickFollow'),

  addRemind: remind,
  editRemind: remind,
  deleteRemind: remind,

  addCommunity: () => emitRefresh('community'),
  toggleCommunityTop: () => emitRefresh('communityTop'),
  toggleCommunityCollection: nothing,
  editCommunityHeader: community,
  editCommunityAddress: community,
  editCommunityHouse: community,
  editCommunityBuild: community,
  editCommunityParking: community,
  editCommunityFee: community,
  communityHomePage: community,
  editCommunityFacilities: communityDetail,
  uploadCommunityPhoto: community,
  uploadCommunityVideo: communityDetail,
  communityExpalinInfo: communityDetail,
  communityPersale: communityDetail,
  addSchoolInfo: communityDetail,
  setBuildInfo: communityDetail,
  /** The community's projects and listings are deleted with it. */
  deleteCommunity() {
    emitRefresh('community');
    emitRefresh('newHouse');
    emitRefresh('secondHouse');
  },

  addSecondHouse: () => emitRefresh('secondHouse'),
  updateSecondHouse: ({ secondHouseNo }) => listing(secondHouseNo),
  uploadSecondHousePhoto: ({ shNo }) => listing(shNo),
  /** Only the listing's own page shows its videos. */
  uploadSecondHouseVideo: () => emitRefresh('secondHouse', { detailOnly: true }),

  addBuild: building,
  addBuildBatch: building,
  editBuildInfo: building,

  addRoomLayout: savedLayout,
  editRoomLayout: savedLayout,
  deleteRoomLayout: roomLayout,
  sortRoomLayout: roomLayout,
  restoreRoomLayout: roomLayout,

  addNewHouse: () => emitRefresh('newHouse'),
  toggleNewHouseTop: () => emitRefresh('newHouseTop'),
  toggleNewHouseCollection: nothing,
  deleteNewHouse: () => emitRefresh('newHouse'),
  editNewHouseHeader: ({ newHouseNo }) => newHouse(newHouseNo),
  updateSuperiority: newHouseDetail,
  editCommissionInfo: newHouseDetail,
  addNewHouseTimeLine: newHouseDetail,
  editNewHouseTimeLine: newHouseDetail,
  deleteNewHouseTimeLine: newHouseDetail,

  addECompany: newECompany,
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
  deleteTakeLook: () => emitRefresh('takelook'),

  /** Units and keywords show the name, the regions and the hours of their plan. */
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
  addDyRelation: douyin,
  delDyRelation: douyin,

  kqAdd: () => emitRefresh('kqlist'),
  kqUpdate: () => emitRefresh('kqlist'),
  kqDelete: () => emitRefresh('kqlist'),
  kqPunch: punch,
  kqPunchUpdate: punch,
  /** The user's own page shows how many coins and leads are left. */
  resourcePackageBuy: () => emitRefresh('mine'),
  manualChangeBalance: () => emitRefresh('balance'),
  addOrSubResourceNum: () => emitRefresh('balance'),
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
  startPhoneTruth: onlyTell,
  unlockRecord: onlyTell,
  addKv: () => emitRefresh('kv'),
  updateKv: () => emitRefresh('kv'),

  /** The user's own page shows the linked WeChat account. */
  thirdBind: employee,
  addEmployee: employee,
  editEmployee: employee,
  editSelf: employee,
  /** The list of employees changes the tapped row itself. */
  setDeptManager: () => emitRefresh('employee', { detailOnly: true }),
  editPassword: onlyTell,
  addDepartment: department,
  editDepartment: department,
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
  saveCustomerConfig: onlyTell,

  courseAdd: courses,
  courseEdit: courses,
  addTrainVideo: courses,
  editTrainVideo: courses,
  editTrainVideoBatch: courses,
  addExam: exam,
  editExam: exam,
  deleteExam: exam,
  addGuide: onlyTell,
  editGuide: onlyTell,
  /**
   * Only the result of an exam, which has a `type`, needs a reload: the app itself knows how far a video was watched.
   */
  watchProgress: (params) => 'type' in params && courses(),

  ...aboutContent,
  /** Only comments and the replies to them can be praised. */
  togglePraise: aboutContent.addReply,

  /** The backend rings the user's phone, which no screen shows. */
  didBind: onlyTell,
  callBind: nothing,
  wechatRecharge: nothing,

  login: nothing,
  loginCode: nothing,
  registerAccount: nothing,
  updateSoloInfo: nothing,

  copyPhoneTruth: nothing,
  customerContactList: nothing,
  downloadUploadFile: nothing,
  getAISeatInfo: nothing,
  getPassword: nothing,
  getSHRoom: nothing,
  onlyOneExtCount: nothing,
  remindList: nothing,
  verifyPhone: nothing,
} satisfies { [Name in FetchName]?: null | ((params: ParamsOf<Name>) => void) };

/** The operations that a screen can write with. */
export type WriteName = keyof typeof staleAfter;
