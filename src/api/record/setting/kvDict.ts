import type { OptionItem } from '../option';
import type { EmployeeRecord } from '../organization/employee';

/** What a dictionary is for: the options of fields and filters, or the categories of articles and of vacancies. */
export const kvTypes = { field: 0, article: 1, recruitment: 2 } as const;
export type KvType = (typeof kvTypes)[keyof typeof kvTypes];

/** What is sent of an entry: an interval's two ends are joined by "|". */
export interface KvEntryText {
  name: string;
  intervalValue?: string;
}

/** A dictionary or one of its entries: both are the same record. */
export interface KvDict extends OptionItem, KvEntryText {
  /** The dictionary that an entry belongs to; "0" for a dictionary itself. */
  pid: string;
  kvType: KvType;
  /** 1 is disabled. */
  validStatus: 0 | 1;
  /** Its entries are intervals. */
  isInterval?: boolean;
  /** Its place among its siblings, from 0. */
  sort?: number;
  /** Categories: whether there are others below it. */
  isChildren?: boolean;
  /** Its entries, in lists and details. */
  children?: KvDict[] | null;
  createTime?: string;
  updateTime?: string;
  updateId?: string;
  updateIdInfo?: Partial<EmployeeRecord>;
}

/** A whole dictionary, an entry for the one that `pid` names, or a category, which may stand below another. */
export type NewKv = KvEntryText & { kvType: KvType } & (
    | { pid?: string; sort?: number; children?: undefined }
    | { pid?: undefined; validStatus: 0 | 1; isInterval: boolean; children: (KvEntryText & { sort: number })[] }
  );

export type KvChange = { id: string } & (KvEntryText | { validStatus: 0 | 1 });
