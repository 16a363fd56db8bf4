import type { Amount } from '../amount';
import type { EmployeeRecord } from '../organization/employee';

/** What a robot says, in the order in which it says it; each has a recording beside its text. */
export const scriptSections = [
  { key: 'intro', record: 'introRecord', title: '开头语' },
  { key: 'deep', record: 'deepRecord', title: '加深介绍' },
  { key: 'hangUp', record: 'hangUpRecord', title: '结束语' },
] as const;
export type ScriptSectionKey = (typeof scriptSections)[number]['key'];

export interface NewCallScript {
  /** 1 for every script that is made here. */
  scriptType?: Amount;
  scriptName?: string;
  /** JSON text of a `ScriptHouse`. */
  houseJson?: string;
  intro?: string;
  deep?: string;
  hangUp?: string;
  /** Addresses in the object storage; empty where nothing is recorded. */
  introRecord?: string;
  deepRecord?: string;
  hangUpRecord?: string;
}

export interface CallScript extends NewCallScript {
  /** Missing until the script is stored. */
  id: string;
  /** The id by which screens and tasks name the script. */
  scriptId: string;
  scriptSn?: string;
  createId?: string;
  createIdInfo?: Partial<EmployeeRecord>;
  createTime?: string;
  updateTime?: string;
}

/** The community that a script is about. */
export interface ScriptHouse {
  houseId: string;
  name?: string;
  image?: string;
  /** Facts joined by "|". */
  tips: string;
  /** Yuan for a square metre. */
  price: Amount;
}
