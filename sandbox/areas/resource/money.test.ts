/*
 * Follows coins through recharges, purchases, charges and manual changes, and checks that balances
 * and bills agree. Each test makes a firm of its own, so the balances start afresh and no test
 * depends on another. Some steps go through the operations as a user would, others call the
 * functions behind them directly.
 */
import { testFirm } from '../../testFirm';
import { suzhou } from '../organization/companies';
import { bills, charge, chargeWork } from './coins';
import { payOrder } from './recharges';

const account = { accountType: 1, accountRelatedId: suzhou } as const;

test('whatever moves coins moves them once and leaves its bill', async () => {
  const { firm, own, platform } = testFirm();
  const user = firm.employees.find(({ companyId }) => companyId === suzhou);
  if (!user) throw new Error('nobody works there');
  const { companyBalance: start = 0 } = await own('companyBalance', { companyId: suzhou });
  const order = { tradeType: 2, accountType: 1, totalFee: 1000.5, transactionType: 1 } as const;
  const { prepayId } = await own('wechatRecharge', order);
  // The first call takes the order out of those waiting, so the second finds nothing and adds no
  // coins.
  expect([payOrder(prepayId, firm), payOrder(prepayId, firm)]).toEqual([true, false]);
  const { resourcePackageConfigBeanList: [offer] = [] } = await own('resourcePackageInfo', undefined);
  await own('resourcePackageBuy', { resourcePackageConfigId: offer?.id ?? '' });
  chargeWork(3.3, { prefix: 'PORP', remark: '' }, user, firm);
  await platform('manualChangeBalance', {
    ...account,
    transactionType: 2,
    changeFee: '0.2',
    remark: '',
    idPrefix: 'MUBF',
  });

  const { records: newest } = await own('billList', account);
  // Bills come newest first, so the amounts stand in the reverse order of the steps above, with
  // the recharge of 1000.5 last.
  expect(newest.slice(0, 4).map(({ changeFee }) => changeFee)).toEqual([0.2, 3.3, Number(offer?.price), 1000.5]);
  // Each bill has to start from the balance at which the next older one ended. The last bill of
  // the page has no older one to compare with.
  for (const [i, bill] of newest.entries())
    if (newest[i + 1]) expect(bill.beforeBalance).toBe(newest[i + 1]?.afterBalance);
  expect(newest[3]?.beforeBalance).toBe(start);
  expect((await own('companyBalance', { companyId: suzhou })).companyBalance).toBe(newest[0]?.afterBalance);

  const { records: leads } = await own('resourcePackageLog', account);
  expect(leads[0]).toMatchObject({ type: 1, before: 320, after: 320 + Number(offer?.resourceNum) });
});

test('what was given is spent first, and nobody spends more than there is', async () => {
  const { firm, own } = testFirm();
  const user = firm.employees.find(({ companyId }) => companyId === suzhou);
  if (!user) throw new Error('nobody works there');
  const { userBalance = 0, userGiftAmount = 0 } = await own('userBalance', undefined);
  const all = userBalance + userGiftAmount;
  // One hundredth more than balance and gift together is refused, and exactly the sum goes through
  // in the next step, leaving both at 0.
  expect(() => charge(all + 0.01, true, user, firm)).toThrow('个人余额不足');
  charge(all, true, user, firm);
  expect(await own('userBalance', undefined)).toEqual({ userBalance: 0, userGiftAmount: 0 });
  const { records: bills } = await own('billList', { accountType: 2, accountRelatedId: user.employeeId });
  // The bill keeps the two parts apart: changeFee is what came from the user's own balance,
  // giftAmount what came from the gift.
  expect(bills[0]).toMatchObject({ changeFee: userBalance, giftAmount: userGiftAmount, afterBalance: 0 });
  expect(() => chargeWork(1e6, { prefix: 'PORP', remark: '' }, user, firm)).toThrow('不足');
});

test('accounts of others are closed to all but the platform', async () => {
  const { neighbour, platform } = testFirm();
  await expect(neighbour('companyBalance', { companyId: suzhou })).rejects.toThrow('权限');
  await expect(neighbour('billList', account)).rejects.toThrow('权限');
  expect((await platform('billList', account)).total).toBe(21);
});

test('no account was ever overdrawn', () => {
  const { firm } = testFirm();
  // No operation has run on this firm, so these are the bills it starts with. The smaller of the
  // two balances covers both ends of a bill.
  for (const { beforeBalance = 0, afterBalance = 0 } of bills(firm))
    expect(Math.min(beforeBalance, afterBalance)).toBeGreaterThanOrEqual(0);
});
