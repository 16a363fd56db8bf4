/*
 * Checks how chosen accounts are grouped for sending, which limits can be typed, and how stored
 * accounts are read.
 */
import type { ApplicationRecord } from '@/api/record/setting/application';
import { type AccountCandidate, candidatesIn, isLimit, lentDomains } from './accountCandidates';

test('chosen accounts go to the company by domain and engine', () => {
  const of = (domain: string, type: AccountCandidate['type'], account: string) => ({ domain, type, account });
  const chosen = [of('a.example', 'baiduAccount', '一'), of('b.example', 'shenmaAccount', '一')];
  const lent = { application: 'pc', companyId: 'AC1', shareDomain: 1 };
  // The second account of a.example comes last in the choice, yet joins the first one's entry.
  expect(lentDomains([...chosen, of('a.example', 'baiduAccount', '二')], 3, 'AC1')).toEqual([
    { ...lent, domain: 'a.example', baiduAccount: '[{"account":"一","limit":3},{"account":"二","limit":3}]' },
    { ...lent, domain: 'b.example', shenmaAccount: '[{"account":"一","limit":3}]' },
  ]);
});

test('limits are whole numbers from 1 on', () => {
  // The empty text passes so that the field can be cleared while typing.
  expect(['', '12', '+3', '0', '012', '1.5', '-2', '+'].filter(isLimit)).toEqual(['', '12', '+3']);
});

test('what is kept incompletely is still told apart', () => {
  // The nameless entry and the unreadable list are skipped, and the missing domain becomes an
  // empty text.
  const site = { id: '1', baiduAccount: '[{"isMainAccount":true},{"account":"一"}]', sougouAccount: 'broken' };
  expect(candidatesIn([site as ApplicationRecord])).toEqual([{ account: '一', domain: '', type: 'baiduAccount' }]);
});
