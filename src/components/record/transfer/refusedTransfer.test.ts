/*
 * Checks what each refusal code and its JSON text turn into: a payment, a notice, or a failure
 * with or without a mark. `toMatchObject` compares only the fields named in a row, so others, such
 * as the notice's title, go unchecked.
 */
import { refusedTransfer } from './refusedTransfer';

/**
 * Both amounts count together: 4.1 + 0.9 = 5, so a fee of 5 can be paid and 5.01 can't.
 */
const balance = { userBalance: 4.1, userGiftAmount: 0.9 };
const paid = (chargeFee?: number) => JSON.stringify({ chargeFee, payAccountBalanceDTO: balance });
const customers = { KY1: { entrustDate: '2026-01-01 10:00:00' }, KY2: {} };

// The codes for too few coins decide by themselves: a fee of 1 is within the balance of 5, yet the
// outcome is `short`.
test.each([
  ['a fee just within the balance', 143000, paid(5), { kind: 'pay', payment: { chargeFee: 5 } }],
  ['a fee a hundredth above it', 143000, paid(5.01), { kind: 'short', payment: { chargeFee: 5.01 } }],
  ['no fee told', 143000, undefined, { kind: 'failed', reason: 'no' }],
  ['an unreadable fee', 143000, '{"chargeFee":', { kind: 'failed', reason: 'no' }],
  ['too few coins', 142000, paid(1), { kind: 'short', payment: { chargeFee: 1 } }],
  ['too few coins of the company', 142001, undefined, { kind: 'short', payment: {} }],
  [
    'private customers to look after',
    81021,
    JSON.stringify({ rule: { entryTime: 48, contactNum: 2, recording: 1 }, myCustomerNoList: customers }),
    {
      kind: 'blocked',
      notice: {
        desc: '您名下有不符合私客跟踪要求的客户（48h内2次以上的通话/录音）',
        customers: [{ myCustomerNo: 'KY1', entrustDate: '2026-01-01 10:00:00' }, { myCustomerNo: 'KY2' }],
      },
    },
  ],
  [
    'public customers, nothing told',
    81022,
    undefined,
    { kind: 'blocked', notice: { desc: '您名下有不符合公客跟踪要求的客户（0h内0次以上的通话）', customers: [] } },
  ],
  ['a test lead', 101000, undefined, { kind: 'failed', reason: 'no', mark: 'KYTEST' }],
  ['a lead that is used up', 102003, undefined, { kind: 'failed', reason: 'no', mark: 'KYNONE' }],
])('%s', (_case, code, data, outcome) => {
  expect(refusedTransfer({ code, data, message: 'no' })).toMatchObject(outcome);
});
