/*
 * Builds the contents of follow-ups for a customer or an owner. Each `Kind` is a function from a
 * `Subject` to the fields that one sort of follow-up sets; whoever calls it has to supply the rest
 * of the record. The helpers `note`, `log`, `call`, `file` and `removal` fix codes and texts when
 * the lists are built, but draw phone numbers, wording and houses only when the kind is called
 * with a subject. `usualKinds` and `rareKinds` hold the finished functions and draw nothing
 * themselves.
 */
import {
  type FollowUpContent,
  type FollowUpRecord,
  followKinds,
  followModes,
  type RelatedHouseEntry,
  type VisitReport,
  withdrawStates,
} from '@/api/record/follow/followUp';
import { pick } from '../../pictures/randomBy';
import { masked, phoneNumber } from '../customer/people';

/** Whom a follow-up is about. */
export interface Subject {
  /** How agents speak of the customer or the owner. */
  name: string;
  /**
   * The order counts, because the kinds take from the front: a note up to two, a viewing up to
   * three, a removal just one. The list may be empty.
   */
  houses: RelatedHouseEntry[];
  /**
   * Shared by all draws of a kind, so the order of the draws inside it affects the result.
   */
  random: () => number;
}

type Kind = (subject: Subject) => Partial<FollowUpRecord>;

/** Values of `followUpType`; `followTypes` tells how the client calls them. */
export const followTypeCodes = {
  ...followKinds,
  edited: 2,
  numberSeen: 3,
  collected: 6,
  viewed: 7,
  identitySeen: 9,
  contactSeen: 10,
  customerSeen: 11,
  boundToA: 12,
  boundToC: 13,
};

/** Values of `followUpMode`; `followTags` tells how the client calls them. */
export const followModeCodes = {
  ...followModes,
  outgoingCall: 1,
  incomingCall: 2,
  missedCall: 3,
  sms: 4,
  visit: 5,
  wechat: 6,
  email: 7,
  edited: 10,
  bound: 11,
  viewed: 12,
  seen: 16,
  ownNumberCall: 21,
  /** Of another system: the client has no tag for it. */
  foreign: 99,
};

/**
 * Has a line break inside and no `{name}`, so `note` passes it on unchanged.
 */
const longText =
  '客户夫妻两人一起来店里，预算比上次提高了三十万，主要想解决孩子明年上学的问题，对学区、通勤和楼层都有要求：不要一楼和顶楼，最好离地铁站步行十分钟以内；\n先生在园区上班，太太在姑苏区，约好周日上午十点在南门集合，一次看三套，看完直接去银行咨询贷款额度。';

/**
 * An empty list becomes null and not the text `[]`, so readers can test the field itself before
 * parsing.
 */
const houseText = (houses: RelatedHouseEntry[]) => (houses.length ? JSON.stringify(houses) : null);

/**
 * The tuple type demands at least one text, so there is something to pick. `replace` with a plain
 * string fills only the first `{name}`, which means a text can use it once. About four notes in
 * ten may carry houses, and even those get null when the subject has none.
 */
const note =
  (followUpMode: number, ...texts: [string, ...string[]]): Kind =>
  ({ name, houses, random }) => ({
    followUpType: followTypeCodes.plain,
    followUpMode,
    followUpInfo: pick(texts, random).replace('{name}', name),
    houseJson: houseText(random() < 0.4 ? houses.slice(0, 2) : []),
  });

/**
 * Ignores the subject and draws nothing, so each call gives the same fields.
 */
const log = (followUpType: number, followUpMode: number, followUpInfo: string): Kind => {
  return () => ({ followUpType, followUpMode, followUpInfo });
};

/** A call that was put through, with its recording. */
const call =
  (followUpMode: number, more: Partial<FollowUpRecord> = {}): Kind =>
  ({ random }) => {
    // One draw decides several fields together, which keeps text, recording and length in step: a
    // long call has a summary, `call-1.mp3`, 23 and `radioJson`, a short one has `call-2.mp3` and
    // 11. `more` is spread last and wins, even with undefined; the own-number call uses this to
    // take `radioJson` away again.
    const isLong = random() < 0.6;
    return {
      followUpType: followTypeCodes.plain,
      followUpMode,
      followUpInfo: isLong ? '电话沟通了最新的房源情况，客户愿意周末来看房，已记录看房时间。' : '',
      phoneA: masked(phoneNumber(random)),
      phoneB: masked(phoneNumber(random)),
      phoneX: '051266180937',
      ossSoundRecordingUrl: `oss://media/call-${isLong ? 1 : 2}.mp3`,
      recordingTime: isLong ? 23 : 11,
      ...(isLong && { radioJson: '1' }),
      ...more,
    };
  };

/**
 * Pictures, videos and documents all get the same type and mode, so only the ending of the address
 * tells them apart.
 */
const file = (address: string, followUpInfo = ''): Kind => {
  return () => ({
    followUpType: followTypeCodes.file,
    followUpMode: followModeCodes.other,
    followUpInfo,
    imgUrl: address && `oss://media/${address}`,
  });
};

/** What was deleted is named by `title`; a deletion of houses can be withdrawn. */
const removal =
  (followUpMode: number, withdrawFlag?: number): Kind =>
  ({ houses }) => {
    // Without houses the text falls back to a fixed name and `houseJson` becomes null, while the
    // title in `commonJson` stays the same.
    const removed = houses.slice(0, 1);
    return {
      followUpType: followTypeCodes.plain,
      followUpMode,
      withdrawFlag,
      followUpInfo: `意向地址：${removed[0]?.name ?? '已下架的楼盘'}`,
      houseJson: houseText(removed),
      commonJson: JSON.stringify({ title: '意向地址' }),
    };
  };

/**
 * Shared by all viewings. `visitorInfo` and `pricingInfo` are JSON texts inside the record and
 * need parsing of their own; one visitor in them has no name and one price has no discount.
 */
const report: VisitReport = {
  downPaymentsState: 0,
  payment: '120',
  totalBudget: '380.5',
  purchasePeriod: '三个月以内',
  purchaseReason: '孩子明年上小学，需要换到学区内的三房',
  visitorInfo: JSON.stringify({
    count: '3',
    infos: [{ name: '客户本人', related: '本人' }, { name: '周女士', related: '妻子' }, { related: '岳父' }],
  }),
  workplace: '苏州湖东精密机械科技有限公司',
  companyAddress: '苏州工业园区星湖街218号生物纳米园A4楼东区',
  traffic: '自驾 苏E·A1688',
  notPurchaseReason: '想再比较一下隔壁楼盘的得房率',
  pricingInfo: JSON.stringify([
    { key: 0.31, room: '3幢1802', price: '32500', discount: '8' },
    { key: 0.72, room: '5幢601', price: '29800' },
  ]),
  opinion: '客户对小区环境和户型都满意，价格期望再低五万左右；下周带家人复看，重点看采光和车位。',
};

/**
 * `satisfiedHouse` is the first of the houses viewed, so it also appears in `houseJson`. With no
 * houses it is undefined, whereas `houseJson` is null.
 */
const viewing: Kind = ({ houses }) => {
  const content: FollowUpContent = {
    followUpType: followTypeCodes.plain,
    followUpMode: followModeCodes.viewing,
    followUpInfo: '',
    houseJson: houseText(houses.slice(0, 3)),
    ...report,
    satisfiedHouse: houseText(houses.slice(0, 1)) ?? undefined,
  };
  return content;
};

/**
 * Given straight to the email kind below, which therefore shows this entry whatever houses the
 * subject has.
 */
const lost: RelatedHouseEntry = { houseId: 'BNH19990000000000000', name: '早年已下架的楼盘', type: 'loupan' };

/** What agents write most. */
export const usualKinds = [
  note(
    followModeCodes.application,
    '已加{name}微信，发送了三套匹配的房源资料，等待客户反馈。',
    '{name}目前还在观望，计划下个月再集中看房，届时提前两天联系确认时间。',
    longText,
  ),
  note(
    followModeCodes.wechat,
    '微信上和{name}确认了周六下午两点看房，地点在小区东门。',
    '{name}在微信里问了契税和维修基金，已回复明细。',
  ),
  note(followModeCodes.other, '同事反馈{name}也在看隔壁门店的房源，需要尽快安排带看。'),
  call(followModeCodes.outgoingCall),
  call(followModeCodes.incomingCall),
  log(followTypeCodes.plain, followModeCodes.missedCall, '拨打后无人接听，晚些时候再联系一次。'),
] as const;

/** The kinds that agents write less often. */
export const rareKinds: Kind[] = [
  viewing,
  removal(followModeCodes.deletion, withdrawStates.possible),
  note(followModeCodes.visit, '{name}到店面谈，对附近两个小区的价格做了比较。'),
  file('room.jpg'),
  file('tour.mp4', '客厅和主卧的实拍视频'),
  file('rules.pdf'),
  removal(followModeCodes.withdrawal),
  removal(followModeCodes.deletion, withdrawStates.done),
  call(followModeCodes.ownNumberCall, { phoneX: '051266182016', phoneType: 1, radioJson: undefined }),
  () => ({
    followUpType: followTypeCodes.plain,
    followUpMode: followModeCodes.email,
    followUpInfo: '邮件发送了楼盘资料和付款计划。',
    houseJson: houseText([lost]),
  }),
  note(followModeCodes.sms, '短信提醒{name}带好身份证和收入证明。'),
  log(followTypeCodes.edited, followModeCodes.edited, '修改客户等级：B级 → A级'),
  log(followTypeCodes.numberSeen, followModeCodes.seen, '查看了联系人的完整号码'),
  log(followTypeCodes.collected, followModeCodes.other, '收藏了该客户'),
  log(followTypeCodes.viewed, followModeCodes.viewed, '完成带看并上传带看照片'),
  log(followTypeCodes.identitySeen, followModeCodes.seen, '查看了联系人的身份证号'),
  log(followTypeCodes.contactSeen, followModeCodes.seen, '查看了联系人信息'),
  log(followTypeCodes.customerSeen, followModeCodes.seen, '查看了客户'),
  log(followTypeCodes.boundToA, followModeCodes.bound, '绑定了A类号码'),
  log(followTypeCodes.boundToC, followModeCodes.bound, '绑定了C类号码'),
  log(followTypeCodes.plain, followModeCodes.foreign, '由其他系统同步的跟进记录'),
];
