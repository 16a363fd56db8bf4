import { changedTerms, commissionTexts, rangeOfRate, termsOf } from './commissionTerms';

test('fields of their own hold over the text, and unknown terms stay', () => {
  const terms = termsOf({ ecCompanyInfo: '{"commission":1,"isReception":1,"other":"x"}', commission: 200 });
  expect(terms).toMatchObject({ commission: 200, isReception: 1, other: 'x' });
  expect(termsOf({ ecCompanyInfo: '{"' }).commission).toBeUndefined();
});

test.each([
  [{ commission: 300, commissionMin: 1, commissionMax: '2', commissionRateMin: 0 }, '300元', '1万—2万', ''],
  [{ commission: 0, commissionMin: 1, commissionRateMin: '1.5' }, '', '1万', '1.5%'],
  [{}, '', '', ''],
])('%j', (terms, forwarding, range, rate) => expect(commissionTexts(terms)).toEqual({ forwarding, range, rate }));

test.each([
  ['1.5', { houseAreaMin: 89, houseAreaMax: 120, averagePrice: 20_000 }, '2.67', '3.6'],
  ['1.5', { houseAreaMax: 120, averagePrice: '20000' }, '', '3.6'],
  ['1.555', { houseAreaMin: 89, averagePrice: 20_000 }, '', ''],
  ['1.5', { houseAreaMin: 89 }, '', ''],
])('a share of %s per cent of %j', (rate, house, commissionMin, commissionMax) =>
  expect(rangeOfRate(rate, house)).toEqual({ commissionMin, commissionMax }),
);

test('a save changes only what was edited', () => {
  const stored = { commission: 500, commissionRateMin: 2, isReception: 1, takeNotice: '新', isHelpPay: 0 };
  const opened = { commission: '', commissionRateMin: '2', isHelpPay: false, calcType: '0' } as const;
  expect(changedTerms(stored, opened, { ...opened, isHelpPay: true })).toEqual({ ...stored, isHelpPay: 1 });
  const asAmount = { ...opened, calcType: '1', commissionMin: '3' } as const;
  expect(changedTerms(stored, opened, asAmount)).toEqual({ ...stored, commissionMin: '3', commissionRateMin: 0 });
});
