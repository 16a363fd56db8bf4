/*
 * Checks how commission terms are read, shown, worked out from a share and merged on saving. The
 * merge cases use the form's real helpers for laying edits over a record, so they cover both
 * together.
 */
import { changesOf, laidOver } from '@/components/form/editor/laidOver';
import type { Onto } from '@/components/form/editor/useSave';
import { commissionTexts, type EditedTerms, editedTermsOf, rangeOfRate, sentTerms, termsOf } from './commissionTerms';

test('fields of their own hold over the text, and unknown terms stay', () => {
  // Both places hold a commission, 1 in the text and 200 in the field, and 200 wins. Below, a text
  // that is cut off gives no terms instead of an error.
  const terms = termsOf({ ecCompanyInfo: '{"commission":1,"isReception":1,"other":"x"}', commission: 200 });
  expect(terms).toMatchObject({ commission: 200, isReception: 1, other: 'x' });
  expect(termsOf({ ecCompanyInfo: '{"' }).commission).toBeUndefined();
});

// A range with one known end shows that end without a dash, and a rate of 0 shows nothing.
test.each([
  [{ commission: 300, commissionMin: 1, commissionMax: '2', commissionRateMin: 0 }, '300元', '1万—2万', ''],
  [{ commission: 0, commissionMin: 1, commissionRateMin: '1.5' }, '', '1万', '1.5%'],
  [{}, '', '', ''],
])('%j', (terms, forwarding, range, rate) => expect(commissionTexts(terms)).toEqual({ forwarding, range, rate }));

// 89 × 20,000 × 1.5% is 26,700 yuan, so 2.67 in units of ten thousand. A share with three decimals
// is not accepted, and a missing area or price leaves its amount empty.
test.each([
  ['1.5', { houseAreaMin: 89, houseAreaMax: 120, averagePrice: 20_000 }, '2.67', '3.6'],
  ['1.5', { houseAreaMax: 120, averagePrice: '20000' }, '', '3.6'],
  ['1.555', { houseAreaMin: 89, averagePrice: 20_000 }, '', ''],
  ['1.5', { houseAreaMin: 89 }, '', ''],
])('a share of %s per cent of %j', (rate, house, commissionMin, commissionMax) =>
  expect(rangeOfRate(rate, house)).toEqual({ commissionMin, commissionMax }),
);

test('a save changes only what was edited, and what brokers earn as a whole', () => {
  // Stands for the terms as stored by the time of saving; they differ from the opened ones below,
  // as if somebody had saved in between.
  const stored = {
    commission: 500,
    commissionRateMin: 2,
    commissionMax: 4,
    isReception: 1,
    takeNotice: '新',
    isFullPayment: 1,
    isHelpPay: 0,
    isSignContract: 0,
  };
  const before = editedTermsOf({ commission: 300, commissionRateMin: 0, commissionMax: 3 });
  // `onto` works in two ways, as in the editor: with a record it lays the edits over it, without
  // one it gives only the changes.
  const saved = (changes: EditedTerms, house = {}, opened = before) => {
    const edit = { opened, edited: { ...opened, ...changes } };
    const onto = (now?: object) => (now ? laidOver(now, edit) : changesOf(edit));
    // Terms with a field of their own go into the record and the others into the JSON text.
    // `isSignContract` is left out of both, and must still be sent as 0.
    const { commission, commissionRateMin, commissionMax, isSignContract, ...others } = stored;
    const ecCompanyInfo = JSON.stringify({ ...others, isFullPayment: '1' });
    const record = { commission, commissionRateMin, commissionMax, ecCompanyInfo, ...house };
    return sentTerms(record, edit.edited, onto as Onto<EditedTerms>);
  };
  expect(saved({ isHelpPay: true })).toEqual({ ...stored, isHelpPay: 1 });
  // The editor was opened without a share, so changing the amount sends 0 for the stored share of
  // 2.
  expect(saved({ commissionMax: '5' })).toEqual({
    ...stored,
    commissionMin: undefined,
    commissionMax: '5',
    commissionRateMin: 0,
  });
  // Editing only the notes adds no share.
  const notes = { takeNotice: '旧' };
  expect(saved({ takeNotice: '' }, { commissionRateMin: undefined }, notes)).toEqual({
    ...stored,
    commissionRateMin: undefined,
    takeNotice: '',
  });
  // The share gives 120 × 20,000 × 1.5% = 36,000 yuan, so 3.6 has to replace the typed 9.
  const share = { calcType: '0', commissionRateMin: '1.5', commissionMax: '9' } as const;
  const house = { houseAreaMax: 120, averagePrice: 20_000 };
  const worked = { commissionRateMin: '1.5', commissionMax: '3.6' };
  expect(saved(share, house)).toMatchObject(worked);
  // The amount 9 was typed first, and then the stored share was chosen again.
  expect(saved(share, house, { ...share, commissionMax: '3.6' })).toMatchObject(worked);
});
