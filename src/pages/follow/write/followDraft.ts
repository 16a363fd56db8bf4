import { type FollowUpContent, type FollowUpRecord, followModes } from '@/api/record/follow/followUp';
import type { Names } from '@/api/record/names';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { oneLine } from '@/api/value/format';
import type { ImageSource } from '@/api/value/toUri';
import { housesOf, houseTextOf } from './chosenHouses';
import { type FollowUpVisitForm, visitFormOf, visitReportOf } from './visitForm';

export interface Writer {
  employeeId?: string;
  name?: string;
  photo?: string | ImageSource;
}

/** A follow-up or a reply as the form holds it. Tagged as a viewing, it has the report in place of `text`. */
export interface FollowDraft extends FollowUpVisitForm {
  /** An id of `followTags`. */
  tag: string;
  writer: Writer;
  text: string;
  houses: readonly NewHouseRecord[];
}

/** Fields that are lists, with what identifies an entry: a save keeps entries that colleagues have added. */
export const draftLists = { houses: 'newHouseNo', satisfiedHouse: 'newHouseNo', pricingInfo: 'key' } as const;

/** Options have texts as ids, so tags are texts here too. */
const application = String(followModes.application);
const viewing = String(followModes.viewing);
const shortest = 10;

export const isViewing = ({ tag }: Partial<FollowDraft>) => tag === viewing;

export const newDraft = (writer: Writer): FollowDraft => ({
  tag: application,
  writer,
  text: '',
  houses: [],
  isPaid: false,
});

/** A stored follow-up as the form holds it; saving it unchanged changes nothing. */
export function draftOf(record: FollowUpRecord, names: Names): FollowDraft {
  const { followUpMode, followUpEmployee, followUpEmployeeInfo, followUpInfo, houseJson } = record;
  const tag = String(followUpMode || application);
  return {
    ...newDraft({ ...followUpEmployeeInfo, employeeId: followUpEmployee }),
    tag,
    text: followUpInfo ?? '',
    houses: housesOf(houseJson, names),
    ...(isViewing({ tag }) && visitFormOf(record, names)),
  };
}

/** The messages for what is missing; `word` is "跟进", or "回访" for a reply. */
export function faultsOf(draft: FollowDraft, word: string): string[] {
  const { houses, tag } = draft;
  const text = oneLine(draft.text);
  const faults: string[] = [];
  if (isViewing(draft)) {
    if (!houses.length) faults.push('请选择带看楼盘');
    if (!draft.purchaseReason) faults.push('请输入购房原因');
    if (!draft.traffic) faults.push('请输入交通工具/车牌');
    return faults;
  }
  if (!tag) faults.push('跟进标签不得为空');
  if (!text) faults.push(`请输入${word}内容`);
  else if (text.length < shortest) faults.push(`${word}内容不得少于10个字`);
  return faults;
}

export const contentOf = ({ tag, writer, houses, text, ...visit }: FollowDraft): FollowUpContent => ({
  followUpMode: tag,
  followUpEmployee: writer.employeeId,
  houseJson: houses.length ? houseTextOf(houses) : null,
  followUpInfo: oneLine(text),
  ...(isViewing({ tag }) && visitReportOf(visit)),
});
