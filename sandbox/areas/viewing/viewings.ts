import type { TakeLookRecord } from '@/api/record/viewing/takeLook';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import type { Customer } from '../customer/customers';
import { communities, estates, exampleFlat, exampleSite } from '../house/estates';
import { entryOf } from '../setting/dictionary';

const viewings = records(() => new Map<string, TakeLookRecord[]>());
const exampleHome = { houseNo: exampleFlat, name: communities.find(({ houseNo }) => houseNo === exampleSite)?.name };

/** The viewings of a customer, the latest first. */
export function viewingsOf(customer: Customer, firm: Firm): TakeLookRecord[] {
  const known = viewings(firm).get(customer.myCustomerNo);
  if (known) return known;
  const random = randomBy(`viewings ${customer.myCustomerNo}`);
  const staff = firm.employees.filter((one) => one.companyId === customer.companyId);
  const near = estates.filter((one) => one.cityCode === customer.cityCode);
  const someone = () => pick(staff, random)?.employeeId ?? '';
  const count = near.length ? Math.floor(random() ** 1.5 * 8) : 0;
  let at = firm.openedAt - random() * 5 * day;
  const made = Array.from({ length: count }, (_, n): TakeLookRecord => {
    const seen = pick(near, random);
    // Some have last been shown the example.
    const house = n || Number(customer.id) % 97 ? seen : exampleHome;
    const lookDate = timeText(at);
    // Some houses are seen on the same way.
    if (random() < 0.7) at -= (1 + random() * 10) * day;
    const lookId = firm.newId('TL');
    return {
      id: lookId.slice(2),
      lookId,
      lookDate,
      employeeId: customer.topEmployeeId ?? someone(),
      tradeType: 1 + Math.floor(random() * 3),
      lookStatus: entryOf(firm, 'KV636873388538724352908', random),
      approvalStatus: entryOf(firm, 'KV63687375904256819249', random),
      keepEmployeeId: [...new Set(Array.from({ length: Math.floor(random() * 5) }, someone))].join('|') || undefined,
      approvalInfo: random() < 0.6 ? JSON.stringify({ approver: someone() }) : undefined,
      houseNo: house?.houseNo,
      residentialQuartersName: house?.name,
    };
  });
  const since = made.filter(({ lookDate = '' }) => lookDate >= (customer.createTime ?? ''));
  viewings(firm).set(customer.myCustomerNo, since);
  return since;
}
