/*
 * Checks how the filter bar's values become query parameters. A row holds its title, the chosen
 * values and the parameters expected from `formatFilter`.
 */
import { type TakeLookValues, takeLookFilters } from './takeLookFilters';

const people = [{ employeeId: 'EP1' }, { employeeId: 'EP2' }];

// `toEqual` ignores keys whose value is undefined, so a row lists just the parameters that are
// really set. The two rows with `keep` show that companions and the viewing's own colleagues are
// resolved separately: DP1 gives way to EP1,EP2 while DP2 stays.
test.each<[string, TakeLookValues, object]>([
  ['nothing chosen', {}, {}],
  ['colleagues win over their department', { employees: people, departmentId: 'DP1' }, { employeeId: 'EP1,EP2' }],
  ['a department', { departmentId: 'DP1' }, { departmentId: 'DP1' }],
  [
    'who came along',
    { keep: { employees: people, departmentId: 'DP1' }, departmentId: 'DP2' },
    { keepEmployeeId: 'EP1,EP2', departmentId: 'DP2' },
  ],
  ['the department of who came along', { keep: { employees: null, departmentId: 'DP1' } }, { keepDepartmentId: 'DP1' }],
  [
    'one day',
    { date: ['2024-05-01', '2024-05-01'] },
    { startTime: '2024-05-01 00:00:00', endTime: '2024-05-01 23:59:59' },
  ],
  [
    'texts and several states',
    { fuzzy: '湖滨', tradeType: ['1', '3'], lookStatus: ['KV1'], approvalStatus: ['KV2', 'KV3'] },
    { fuzzy: '湖滨', tradeType: '1,3', lookStatus: 'KV1', approvalStatus: 'KV2,KV3' },
  ],
])('%s', (_, values, params) => expect(takeLookFilters.formatFilter(values, 'me')).toEqual(params));
