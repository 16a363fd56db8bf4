import dayjs from 'dayjs';
import { type FollowTag, followTags } from '@/api/followConfig';
import type { EmployeeInfo, HouseInfo } from '@/api/record/customer/customer';
import type { FollowUpRecord, PricingEntry, RelatedHouseEntry, VisitorInfo } from '@/api/record/follow/followUp';
import type { Names } from '@/api/record/names';
import { readJson, readList } from '@/api/value/readJson';

export interface RelatedHouse extends HouseInfo {
  houseId: string;
  houseName: string;
}

export interface FollowReply extends FollowUpRecord {
  empInfo?: EmployeeInfo;
  time?: string;
  houseInfo: RelatedHouse[];
}

/** A follow-up with the values that its row shows, which are worked out once, when it is loaded. */
export interface FollowRow extends FollowUpRecord {
  day?: string;
  time?: string;
  /** Hides the day, which the row above shows already. */
  hiddenDay: boolean;
  tagInfo?: FollowTag;
  houseInfo: RelatedHouse[];
  likedHouses: RelatedHouse[];
  visitors: VisitorInfo;
  pricing: PricingEntry[];
  /** The title of what was deleted, if the follow-up tells of a deletion. */
  removed?: string;
  replies: FollowReply[];
}

const format = (time: string | undefined, pattern: string) => (time ? dayjs(time).format(pattern) : undefined);

/** Turns the rows of a list into `FollowRow`s; to be given as its `formatRes`. */
export function toFollowRow(row: FollowUpRecord, names: Names, before?: FollowUpRecord) {
  const housesOf = (text: unknown): RelatedHouse[] =>
    readList<RelatedHouseEntry>(text).map((entry) => {
      const known = names[entry.houseId] as HouseInfo | undefined;
      return { ...entry, ...known, houseName: known?.name || '未知' };
    });
  const day = format(row.createTime, 'YYYY-MM-DD');
  const added: Omit<FollowRow, keyof FollowUpRecord> = {
    day,
    time: format(row.createTime, 'HH:mm:ss'),
    hiddenDay: Boolean(before) && day === (before as FollowRow).day,
    tagInfo: followTags.find(({ id }) => id === String(row.followUpMode)),
    houseInfo: housesOf(row.houseJson),
    likedHouses: housesOf(row.satisfiedHouse),
    visitors: readJson<VisitorInfo>(row.visitorInfo),
    pricing: readList<PricingEntry>(row.pricingInfo),
    removed: readJson<{ title: string }>(row.commonJson).title,
    replies: (row.subList ?? []).map((reply) => ({
      ...reply,
      empInfo: names[reply.followUpEmployee ?? ''] as EmployeeInfo | undefined,
      time: format(reply.createTime, 'YYYY-MM-DD HH:mm:ss'),
      houseInfo: housesOf(reply.houseJson),
    })),
  };
  Object.assign(row, added);
}
