import { menuConfig } from '@/api/appConfig';
import type { DataScope, PathRule } from '@/api/record/organization/dataScope';

/** Menus that screens name without an entry in the client's configuration. */
const furtherMenus = {
  customerList: 'MU1597093358621167618',
  customerDetail: 'MU1615603268635856897',
  secondHouseDetail: 'MU1648612531203133441',
  attendanceMembers: 'MU1678634996077211649',
  douyin: 'MU1712771150263992320',
};

const menus = { ...menuConfig, ...furtherMenus };
type Menu = keyof typeof menus;

const everyday: Menu[] = [
  'employee',
  'companyDetail',
  'newHouse',
  'takeLook',
  'cornucopia',
  'customerList',
  'customerDetail',
  'secondHouseDetail',
  'attendanceMembers',
];

/** Rights to whole menus; `rules` narrows single actions, by menu and path id. */
function scope(allowed: Menu[], rules: Partial<Record<Menu, Record<string, PathRule>>> = {}): DataScope {
  return Object.fromEntries(
    allowed.map((menu) => [
      menus[menu],
      Object.fromEntries(Object.entries(rules[menu] ?? {}).map(([path, rule]) => [path, JSON.stringify(rule)])),
    ]),
  );
}

const addEmployee = 'PA1547813455419498497';
const changeListing = 'PA1650366313782181890';
const revealRoom = 'PA1664521707173093378';
const unlockLead = 'PA1651112260739854337';

/** What each kind of employee may do. */
export const rights = {
  everything: scope(Object.keys(menus) as Menu[]),
  manager: scope([...everyday, 'department', 'bill', 'marketing', 'report', 'teamAttendance', 'douyin'], {
    employee: { [addEmployee]: { insert: { limits: { 1: { limit: true, value: 2 } } } } },
  }),
  agent: scope([...everyday, 'marketing', 'report', 'douyin'], {
    employee: { [addEmployee]: { insert: { close: true } } },
  }),
  /** Sees what leads cost, but not the leads. */
  accountant: scope([...everyday.filter((menu) => menu !== 'cornucopia'), 'bill', 'report']),
  /** An agent who sees neither marketing nor the company report, and no room numbers, and unlocks no leads. */
  trainee: scope(everyday, {
    employee: { [addEmployee]: { insert: { close: true } } },
    cornucopia: { [unlockLead]: { unlock: { close: true } } },
    secondHouseDetail: {
      [changeListing]: { roomKey: { close: true }, entrustDate: { close: true } },
      [revealRoom]: { fullRoom: { close: true } },
    },
  }),
};
