import type { PromoIdea, PromoKeyword } from '@/api/record/marketing/campaign';
import type { PickedMedia } from '@/api/record/marketing/pickedMedia';
import type { PauseHourMap } from '@/api/record/marketing/schedule';

/** Opens a route from outside the screens; `screen` names an inner tab of it. */
export interface NavigationSignal {
  path?: string;
  params?: object;
  screen?: string;
}

/**
 * What a screen hands back to the one that opened it, see `useAnswer`. `opener` is the route key of that one, since
 * several screens of its kind may be open.
 */
export interface Answer<Value> {
  opener: string;
  value: Value;
}

/** Only detail pages reload, and no lists. */
type DetailOnly = { detailOnly: true };

/** What each signal may carry instead of a plain true, which means: reload. */
interface SignalValues {
  about: Answer<string>;
  activity: never;
  addIdea: Answer<PromoIdea>;
  addKeywords: Answer<PromoKeyword[]>;
  balance: never;
  brokerCommunication: never;
  /** A special offer or a deal has given a home its layout, which its building's record holds. */
  build: never;
  /** A building of a community was added or changed. */
  building: never;
  buyshow: never;
  comment: never;
  community: { residentialQuarterNo: string } | DetailOnly;
  communityTop: never;
  company: never;
  companyConfig: never;
  contact: never;
  /** `id` is the lead's detail id, "|" and its kind; a sender that doesn't know it sends the visitor's `resourceNo`. */
  cornucopia: { id?: string; resourceNo?: string; [changed: string]: unknown };
  courseDetail: never;
  customer: { myCustomerNo: string };
  deal: never;
  department: never;
  douyin: never;
  dynamic: never;
  ecompany: never;
  employee: DetailOnly;
  exam: never;
  /** The follow-up that has changed; a new one isn't named. */
  follow: { followUpNo: string };
  fullphone: never;
  idea: never;
  intendAddress: never;
  kqlist: never;
  kv: never;
  lead: never;
  loginAuth: never;
  mine: never;
  navigation: NavigationSignal;
  newHouse: { newHouseNo: string } | DetailOnly;
  newHouseTop: never;
  notice: never;
  phone: never;
  phoneTruth: never;
  pickMedia: Answer<PickedMedia[]>;
  plan: never;
  procedure: never;
  punch: never;
  question: never;
  quickFollow: never;
  remind: never;
  reply: never;
  resourceConfig: never;
  resourcePriceConfig: never;
  role: never;
  roomlayout: never;
  schedule: Answer<PauseHourMap>;
  seat: never;
  secondHouse: { secondHouseNo: string } | DetailOnly;
  seo: never;
  shfullphone: never;
  special: never;
  takelook: DetailOnly;
  task: never;
  tasks: never;
  unit: never;
  unReadCount: never;
  watchexp: never;
  website: never;
  wisdom: never;
}

export type SignalKey = keyof SignalValues;
export type SignalValue<Key extends SignalKey> = SignalValues[Key] | true;

/** A signal's field holds its value while it waits to be heard, and false afterwards. */
export type Signals = { [Key in SignalKey]?: SignalValue<Key> | false };
