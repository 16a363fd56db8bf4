/** Opens a route from outside the screens; `screen` names an inner tab of it. */
export interface NavigationSignal {
  path?: string;
  params?: object;
  screen?: string;
}

type DetailOnly = { detailOnly: true };

/** What each signal may carry beside a plain true, which means: reload. */
interface SignalValues {
  about: string;
  activity: never;
  addIdea: never;
  addKeywords: never;
  balance: never;
  brokerCommunication: never;
  build: never;
  building: never;
  buyshow: never;
  comment: never;
  community: { residentialQuarterNo: string } | DetailOnly;
  company: never;
  contact: never;
  /** `id` is the lead's detail id, "|" and its kind. */
  cornucopia: { id: string; [changed: string]: unknown };
  courseDetail: never;
  customer: { myCustomerNo: string };
  deal: never;
  dynamic: never;
  ecompany: never;
  editIdea: never;
  /** One that was there before; a new one isn't named. */
  follow: { followUpNo: string };
  fullphone: never;
  idea: never;
  intendAddress: never;
  kqlist: never;
  kv: never;
  mine: never;
  navigation: NavigationSignal;
  newHouse: { newHouseNo: string } | DetailOnly;
  phone: never;
  phoneTruth: never;
  pickMedia: { selected: unknown[] };
  plan: never;
  procedure: never;
  question: never;
  quickFollow: never;
  remind: never;
  reply: never;
  resourceConfig: never;
  resourcePriceConfig: never;
  roomlayout: never;
  schedule: never;
  scheduleByPlanList: never;
  seat: never;
  secondHouse: { secondHouseNo: string } | DetailOnly;
  seo: never;
  shfullphone: never;
  special: never;
  takelook: DetailOnly | { skipDetail: true };
  task: never;
  tasks: never;
  unit: never;
  unReadCount: never;
  updateEnd: never;
  watchexp: never;
  website: never;
  wisdom: never;
}

export type SignalKey = keyof SignalValues;
export type SignalValue<Key extends SignalKey> = SignalValues[Key] | true;

/** A signal's field holds its value while it waits to be heard, and false afterwards. */
export type Signals = { [Key in SignalKey]?: SignalValue<Key> | false };
