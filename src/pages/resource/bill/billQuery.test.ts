/*
 * Checks how a bill query is first made from the route and the viewer, and how a company or a time
 * changes it later.
 */
import { firstQuery, inTime, ofCompany, timeOf } from './billQuery';

/**
 * The viewer: eId becomes the account of a single agent, cId that of a company.
 */
const agent = { eId: 'EP1', cId: 'AC1' };

// Account type 1 goes with a company's id, type 2 with an employee's. An empty employee name must
// turn into a dash, since the filter bar tells an employee's account by a name that isn't empty.
test.each([
  ['the own company’s', undefined, agent, { accountType: 1, accountRelatedId: 'AC1', companyId: 'AC1' }],
  [
    'a single agent’s',
    undefined,
    { ...agent, isSolo: true },
    { accountType: 2, accountRelatedId: 'EP1', companyId: 'AC1' },
  ],
  [
    'another company’s',
    { companyId: 'AC2', name: '栖岸' },
    agent,
    { accountType: 1, accountRelatedId: 'AC2', companyId: 'AC2', companyName: '栖岸' },
  ],
  [
    'an employee’s',
    { employeeId: 'EP2', name: '顾安然' },
    agent,
    { accountType: 2, accountRelatedId: 'EP2', employeeName: '顾安然' },
  ],
  [
    'an unnamed employee’s',
    { employeeId: 'EP2', name: '' },
    agent,
    { accountType: 2, accountRelatedId: 'EP2', employeeName: '—' },
  ],
])('%s account', (_case, asked, viewer, query) => expect(firstQuery(asked, viewer)).toEqual(query));

test('another company has other people', () => {
  const before = { ...firstQuery(undefined, agent), createId: 'EP1', departmentIdList: ['DP1'] };
  // toEqual ignores keys that are undefined, so the creator and the department count as gone once
  // ofCompany sets them so.
  expect({ ...before, ...ofCompany('AC2', '栖岸') }).toEqual({
    accountType: 1,
    accountRelatedId: 'AC2',
    companyId: 'AC2',
    companyName: '栖岸',
  });
});

test('a time is found again in the query that it became', () => {
  // The filter calls a free range "custome" while the query says "custom", so timeOf has to
  // translate back.
  const days = { id: 'custome', days: ['2026-05-01', '2026-05-31'] as [string, string] };
  const query = inTime(days);
  expect(query).toEqual({
    timeKey: 'custom',
    startDatetime: '2026-05-01 00:00:00',
    endDatetime: '2026-05-31 23:59:59',
  });
  // Adds the account type that a whole query needs, then reads the time back.
  const about = (changed: typeof query) => timeOf({ accountType: 1, ...changed });
  // A range, a preset and no time at all must each come back unchanged; the new-day update in Bill
  // relies on this round trip.
  expect([days, { id: '1|1' }, undefined].map((time) => about(inTime(time)))).toEqual([days, { id: '1|1' }, undefined]);
});
