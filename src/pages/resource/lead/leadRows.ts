import type { Names } from '@/api/record/names';
import { type CornucopiaItem, type LeadDetail, takenByOthers } from '@/api/record/resource/lead';
import { transferMarks } from '@/api/record/resource/transfer';

interface Viewer {
  isSolo?: boolean;
  eId?: string;
}

const places = ['cityCode', 'areaCode', 'businessCode'] as const;

/** Completes a lead for lists: some fields stand only in the pool's entry, others only in its `detail`. */
export function addToLead(item: CornucopiaItem, names: Names, viewer: Viewer) {
  item.detail ??= {};
  const { detail } = item;
  item.keyType = `${item.type || 0}-${item.subType || 0}`;
  item.id = leadId(item, item.keyType);
  relate(item, detail, viewer);

  item.markLevel = detail.markLevel || item.markLevel;
  item.suspectTime = detail.suspectTime || item.suspectTime;
  item.suspectEmployeeIdInfo = detail.suspectEmployeeIdInfo || item.suspectEmployeeIdInfo;
  if (isUnlocked(item) || isUnlocked(detail)) item.payFlag = 1;

  detail.phone ||= item.phone;
  detail.phoneLocation ||= item.phoneLocation;
  detail.houseName ||= item.houseName;
  if (item.keyType === '2-0' && item.companyId && item.companyIdName) {
    detail.companyId = item.companyId;
    detail.companyIdName = item.companyIdName;
  }
  if (!detail.houseNo && detail.residentialQuarterNo) {
    detail.houseNo = detail.residentialQuarterNo;
    detail.houseNoInfo = detail.residentialQuarterNoInfo;
  }
  for (const place of places) {
    const code = item[place];
    if (!code || detail[place]) continue;
    detail[place] = code;
    detail[`${place}Name`] = names[code]?.name ?? '';
  }
}

/** The id of a lead in lists and in the signal `cornucopia`. */
export const leadId = ({ detail, poolNo }: Pick<CornucopiaItem, 'detail' | 'poolNo'>, keyType: string) =>
  `${detail?.id ?? poolNo}|${keyType}`;

/** For a single agent a shared lead is open until it was taken often enough, or by this agent. */
function relate(item: CornucopiaItem, detail: LeadDetail, { isSolo, eId = '' }: Viewer) {
  if (!isSolo || !Number(item.shareFlag)) {
    item.relevanceId = hasRelation(item.relevanceId) ? item.relevanceId : detail.relevanceId;
    return;
  }
  item.transferCount = usedConversions(item);
  const isTaken = !Number(item.changeRemainingNum) || Boolean(eId && item.personalEmployeeId?.includes(eId));
  item.relevanceId = isTaken ? takenByOthers : undefined;
  if (!isTaken) detail.relevanceId = undefined;
}

type Unlocking = Pick<LeadDetail, 'payFlag' | 'suspectFlag'>;

/** Either flag tells that somebody has paid for the visitor's number. */
export const isUnlocked = ({ payFlag, suspectFlag }: Unlocking) => Boolean(Number(payFlag) || Number(suspectFlag));

type Shared = Pick<CornucopiaItem, 'changeTotalNum' | 'changeRemainingNum'>;

/** How many times a shared lead was taken. */
export const usedConversions = ({ changeTotalNum, changeRemainingNum }: Shared) =>
  Number(changeTotalNum) - Number(changeRemainingNum || 0) || 0;

/** What lists learn of a lead that was made into `result`, which may be one of `transferMarks`. */
export function madeInto(
  result: string,
  { transferCount, ...lead }: Shared & Pick<CornucopiaItem, 'transferCount'>,
): Partial<CornucopiaItem> {
  const relevanceId = [result];
  if (transferCount === undefined || result === transferMarks.test) return { relevanceId };
  const changeRemainingNum = result === transferMarks.gone ? 0 : Math.max(0, Number(lead.changeRemainingNum || 0) - 1);
  return { relevanceId, changeRemainingNum, transferCount: usedConversions({ ...lead, changeRemainingNum }) };
}

/** The lead has become a customer or a listing, or there is nothing left of it. */
export const hasRelation = (relevanceId: CornucopiaItem['relevanceId']) => Boolean(relevanceId?.length);
