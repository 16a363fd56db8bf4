/*
 * Lists calls that got their caller's account locked, and lifts such locks. The records are built
 * from follow-ups that have both a call record and a customer, at most 34 of them, with the first
 * six still banned. Unlocking changes a kept record in place, so that later lists show it.
 */
import { platformCompanyId } from '@/api/appConfig';
import type { LockRecord } from '@/api/record/call/lockRecord';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { hour } from '../../durations';
import { timeText } from '../../timeText';
import { followUps } from '../follow/followUps';

/** Recorded calls in which forbidden words were said; the newest ones still lock the account of the caller. */
const lockRecords = records((firm): LockRecord[] =>
  followUps(firm)
    .filter(({ relatedRecordId, myCustomerNo }) => relatedRecordId && myCustomerNo)
    .slice(0, 34)
    .map((call, i) => {
      // A record is dated one hour after the call it is about.
      const found = timeText(new Date(call.createTime).getTime() + hour);
      return {
        callRecordNo: `CR${call.relatedRecordId}`,
        id: String(600_001 + i),
        isBanned: i < 6,
        logBeanId: String(610_001 + i),
        // For one call it isn't known any more who made it.
        employeeId: i === 3 ? undefined : call.followUpEmployee,
        relevanceId: call.myCustomerNo,
        callActionId: call.relatedRecordId,
        callRecorder: i % 9 === 4 ? undefined : `oss://media/call-${1 + (i % 2)}.mp3`,
        callTime: 20 + i * 7,
        startTime: call.createTime,
        createTime: found,
        updateTime: found,
      };
    }),
);

export const lockOperations: Operations = {
  lockRecordList({ params: { startTime = '', endTime = '9', isBanned, ...paging }, user, firm }) {
    if (user.companyId !== platformCompanyId) throw new Refusal(40300, '仅平台人员可以查看');
    // Times are compared as text, with both ends included. The default end '9' sorts after a year
    // such as 2024, so it shuts out no such call. An isBanned of false is a real filter; only
    // undefined asks for both kinds.
    const found = lockRecords(firm).filter(
      (one) =>
        (isBanned === undefined || one.isBanned === isBanned) &&
        (one.startTime ?? '') >= startTime &&
        (one.startTime ?? '') <= endTime,
    );
    return page(found, paging);
  },
  unlockRecord({ params, firm }) {
    // Looked up by logBeanId, which differs from the record's own id: the first record has 600001
    // as id and 610001 as logBeanId.
    const found = lockRecords(firm).find(({ logBeanId }) => logBeanId === params.logBeanId);
    if (!found) throw new Refusal(40040, '封禁记录不存在');
    Object.assign(found, { isBanned: false, updateTime: timeText() });
  },
};
