/*
 * Checks which calls `workKey` takes for the same work, the basis for holding back a write that is
 * running or in doubt. Each row changes some parameters of one call and says whether the key
 * should stay equal. A key that is too fine would let the same work through twice, one that is too
 * coarse would block unrelated work. The last test looks at what a key may contain.
 */
import type { ParamsOf } from '@/api/table/operations';
import type { WriteName } from './staleAfter';
import { workKey } from './writes';

/** Two calls, and whether they concern the same people, account or records. */
const calls = <Name extends WriteName>(
  name: Name,
  one: ParamsOf<Name>,
  other: Partial<ParamsOf<Name>>,
  isSame: boolean,
) => [name, one, Object.assign({}, one, other), isSame] as const;

/**
 * The base of the task rows: a new `taskName` leaves the key as it is, other customers change it.
 */
const task = { taskType: 1 as const, taskName: '20260729林晓雯', myCustomerNoList: ['KY1', 'KY2'] };
const robot = { ...task, autoFlag: false as const, scriptId: '1' };
const change = { accountRelatedId: 'AC1', changeFee: '80', accountType: 2, transactionType: 1, remark: '' } as const;
const insertion = { companyId: 'AC1', houseNo: 'XF1', accessTime: '2026-07-29 00:00:00', phoneNoList: ['138****1'] };
/**
 * Both arguments end up in the same list entry, yet `typeId` tells two offers apart and `price`
 * doesn't.
 */
const offers = (typeId: string, price: string) => ({
  resourcePackageConfigBeanList: [{ resourceNum: '10', price, originPrice: '100', type: 2 as const, typeId }],
});

// Amounts are compared by value, so `80` and `80.0` give one key, and a changed `remark` makes no
// difference either.
test.each([
  calls('createDIDTask', task, { taskName: '20260730林晓雯' }, true),
  calls('createDIDTask', task, { myCustomerNoList: ['KY1'] }, false),
  calls('createAITask', robot, { taskName: '20260730林晓雯' }, true),
  calls('createAITask', robot, { myCustomerNoList: ['KY3'] }, false),
  calls('AITaskReCall', { taskId: 'T1', type: 1 }, { type: 2 }, true),
  calls('manualChangeBalance', change, { changeFee: '80.0', remark: '补' }, true),
  calls('manualChangeBalance', change, { accountRelatedId: 'AC2' }, false),
  calls('manualInsertResource', insertion, { phoneNoList: ['139****1'] }, false),
  calls('resourceConfigSet', offers('320500', '80'), offers('320500', '90'), true),
  calls('resourceConfigSet', offers('320500', '80'), offers('320200', '80'), false),
  calls('addOrSubResourceNum', { companyId: 'AC1', type: 3, resourceNum: 5, remark: '' }, { companyId: 'AC2' }, false),
  calls('resourcePackageBuy', { resourcePackageConfigId: '1' }, { resourcePackageConfigId: '2' }, false),
  calls('addKv', { name: '来源', kvType: 0, pid: '1' }, { pid: '2' }, false),
])('%s of %j and of %j: the same is %s', (name, one, other, isSame) =>
  expect(workKey(name, [one]) === workKey(name, [other])).toBe(isSame),
);

test('what lies on the phone names nobody’s identity number', () => {
  const call = workKey('companySettled', [{ legalPersonId: '320501198001010011', companyId: 'AC1' }]);
  expect(call).toContain('AC1');
  // Looks for the first four digits, so a shortened number would fail here as well as a whole one.
  expect(call).not.toContain('3205');
});
