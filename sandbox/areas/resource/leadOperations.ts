/*
 * Serves the pool of leads: searching, viewing, unlocking, marking and counting them. Handlers for
 * a single lead fetch it with leadOf for the user and change the stored item in place. Unlocking
 * only marks a search as running; it is viewing the details that later turns it to done.
 */
import { menuConfig } from '@/api/appConfig';
import type { CustomerRecord } from '@/api/record/customer/customer';
import { suspectSearch } from '@/api/record/resource/lead';
import type { OriginCounts } from '@/api/record/resource/leadQuery';
import type { Operations } from '../../backend/operation';
import { timeText } from '../../timeText';
import { customers } from '../customer/customers';
import { refuseWithoutMenu } from '../organization/role/roles';
import { chargeWork } from './coins';
import { findLeads } from './leadSearch';
import { type Lead, leadOf, leadsFor } from './leads';

/** An account that has less can't unlock anything. */
const least = 3000;
/**
 * Far below what the account must hold: one with 3000 pays and keeps 2995, which is then too
 * little for the next unlock.
 */
const unlockFee = 5;

const origins = ['pc', 'mobile', 'douyin', 'baidu', 'wechat', 'kuaishou', 'alipay'] as const;
/**
 * Swan counts as baidu; a missing or unlisted application counts as other.
 */
const originOf = (application = '') =>
  application === 'swan' ? 'baidu' : (origins.find((one) => one === application) ?? 'other');

export const leadOperations: Operations = {
  getCornucopiaList: ({ params, user, firm }) => findLeads(params, user, firm),

  getCornucopiaDetail2({ params, user, firm, origin }) {
    refuseWithoutMenu(menuConfig.cornucopia, user, firm);
    const lead = leadOf(params, user, firm);
    const own = lead.taken.get(user.employeeId);
    // The copy keeps the stored url without its host, which would otherwise be put in front again
    // at each view. It is also taken before endSearches, so the first view still shows a search as
    // running.
    const answer = structuredClone({ ...lead.item, personalRelevanceId: own ? [own] : [] });
    // Pages of the firm's own sites are kept without their host.
    if (answer.detail.url) answer.detail.url = origin + answer.detail.url;
    endSearches(lead);
    return answer;
  },

  unlockResource({ params, user, firm }) {
    const { item } = leadOf({ relatedNo: params.resourceNo }, user, firm);
    // Nobody pays twice.
    if (Number(item.detail.payFlag)) return;
    // Throws when the account is short, so it has to come before the lead is marked as paid.
    chargeWork(unlockFee, { prefix: 'PORP', remark: '获取疑似号码' }, user, firm, least);
    Object.assign(item.detail, {
      payFlag: 1,
      suspectFlag: suspectSearch.running,
      suspectTime: timeText(),
      suspectEmployeeId: user.employeeId,
    });
    item.updateTime = timeText();
  },

  unlockResourceByIp({ params, user, firm }) {
    const { detail } = leadOf({ relatedNo: params.resourceNo }, user, firm).item;
    // A state that is already set stays, so asking again doesn't restart the search.
    detail.suspectFlag2 ||= suspectSearch.running;
  },

  updateResource({ params, user, firm }) {
    const { item } = leadOf({ relatedNo: params.resourceNo }, user, firm);
    item.detail.markLevel = params.markLevel;
    item.updateTime = timeText();
  },

  searchResembleCustomer({ params, user, firm }) {
    const { suspects } = leadOf({ relatedNo: params.resourceNo }, user, firm);
    const wanted = suspects[params.suspectType ?? 1];
    // Despite the name of the answer's field, it gets whole customer records, not just numbers.
    const found: CustomerRecord[] = customers(firm).filter(({ myCustomerNo }) => wanted.includes(myCustomerNo));
    return { myCustomerNoList: found };
  },

  resourceOriginStatistics({ params: { startTime, endTime }, user, firm }) {
    const counts: OriginCounts = {};
    for (const { item } of leadsFor(user, firm)) {
      const { createTime = '', application } = item.detail;
      // Compares texts, both bounds included. A lead without createTime counts as '' and falls
      // before any start that isn't empty.
      if (createTime < startTime || createTime > endTime) continue;
      const origin = originOf(application);
      counts[origin] = (counts[origin] ?? 0) + 1;
    }
    return counts;
  },
};

/** A search that was still running when somebody looked is done when they look again. */
function endSearches({ item: { detail }, suspects }: Lead) {
  if (detail.suspectFlag === suspectSearch.running) detail.suspectFlag = suspectSearch.done;
  if (detail.suspectFlag2 !== suspectSearch.running) return;
  detail.suspectFlag2 = suspectSearch.done;
  // Written only at the moment when the second search ends; later views leave the count as it is.
  detail.suspectNum2 = suspects[2].length;
}
