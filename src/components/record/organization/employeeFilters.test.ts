/*
 * Checks which query parameters `formatFilter` makes of several sets of filter values.
 */
import { employeeFilters } from './employeeFilters';

/**
 * Taken from the function itself, so the cases follow its parameter type.
 */
type Values = Parameters<typeof employeeFilters.formatFilter>[0];

test.each<[string, Values, object]>([
  ['everybody still employed', { userStatus: ['notDimission'] }, { dimissionFlag: true }],
  ['one status', { userStatus: ['KV60179062373692211238'] }, { userStatus: 'KV60179062373692211238' }],
  ['any status', { jobLevel: ['KV1', 'KV2'] }, { jobLevel: 'KV1,KV2' }],
  ['a department', { departmentId: 'DP1' }, { deptId: 'DP1' }],
  [
    'employees, not their department',
    { departmentId: 'DP1', employees: [{ employeeId: 'EP1' }] },
    { employeeId: 'EP1' },
  ],
  [
    'whole days',
    { date: ['2026-03-01', '2026-03-02'] },
    { startTime: '2026-03-01 00:00:00', endTime: '2026-03-02 23:59:59' },
  ],
])('asks for %s', (_, values, params) => {
  // `formatFilter` returns keys with undefined for filters that aren't set. The round trip through
  // JSON drops them, so each case lists just the parameters that remain.
  expect(JSON.parse(JSON.stringify(employeeFilters.formatFilter(values, 'me')))).toEqual(params);
});
