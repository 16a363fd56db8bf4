import { companies } from './areas/organization/companies';
import { employees } from './areas/organization/employees';

const roles: [company: string, loginName: string, role: string][] = [
  ['SZ_100', 'admin', 'the firm’s administrator, every right that a firm has'],
  ['SZ_100', '100201', 'store manager'],
  ['SZ_100', '100202', 'agent; of all employees changes only the own record'],
  [
    'SZ_100',
    '100203',
    'trainee: no marketing, no reports, no room numbers, not bound to WeChat; owes follow-ups and may not call, nor unlock leads',
  ],
  ['SZ_100', '100204', 'works for two companies and chooses one; that in Wuxi is short of coins'],
  ['SZ_100', '100209', 'agent who neglects customers and may not take over leads'],
  ['SZ_100', '100210', 'locked out'],
  ['SZ_100', '100212', 'accountant: the reports, but not the leads behind them'],
  ['SZ_100', '100213', 'sees roles, departments and employees, and changes none of them'],
  ['SZ_000', 'admin', 'administrator of the platform'],
];

const staff = employees();
const row = (cells: string[]) => cells.map((cell, i) => cell.padEnd([9, 10, 10, 13][i] ?? 0)).join('');

const rows = roles.flatMap(([account, loginName, role]) => {
  const ids = companies().flatMap((one) => (one.account === account ? [one.companyId] : []));
  const found = staff.find((one) => one.loginName === loginName && ids.includes(one.companyId));
  return found ? [row([account, loginName, found.password, found.phone, `${role} (${found.name})`])] : [];
});

/** What a newcomer needs to sign in, for the console. */
export const accounts = [
  row(['Company', 'Employee', 'Password', 'Phone', '']),
  ...rows,
  `Single agent: phone ${staff.find(({ identityCard }) => identityCard)?.phone}; any new number can register.`,
  'SMS codes appear here when the app asks for one.',
].join('\n');
