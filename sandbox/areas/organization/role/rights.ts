import { menuConfig } from '@/api/appConfig';
import { limitTypes, type PathRule, ranges } from '@/api/record/organization/dataScope';
import type { Menu } from './menus';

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

const within = (value: number): PathRule[string] => ({
  limits: { [limitTypes.range]: { limit: true, value, depts: [], isFilter: true } },
});
const closed = { close: true };

const addEmployee = 'PA1547813455419498497';
const editEmployee = 'PA1552576917597761537';
const changeListing = 'PA1650366313782181890';
const revealRoom = 'PA1664521707173093378';
const unlockLead = 'PA1651112260739854337';

/** The open menus, and rules by path id. */
export interface Rights {
  open: Menu[];
  rules?: Record<string, PathRule>;
}

const agentRules = { [addEmployee]: { insert: closed }, [editEmployee]: { edit: within(ranges.own) } };

/** What each kind of employee may do. */
export const rights = {
  everything: { open: Object.keys(menuConfig) as Menu[] },
  manager: {
    open: [...everyday, 'department', 'bill', 'marketing', 'report', 'teamAttendance', 'douyin'],
    rules: {
      [addEmployee]: { insert: within(ranges.department) },
      [editEmployee]: { edit: within(ranges.department) },
    },
  },
  agent: { open: [...everyday, 'marketing', 'report', 'douyin'], rules: agentRules },
  /** Works alone, with coins of their own. */
  solo: { open: [...everyday, 'bill', 'marketing', 'report', 'douyin'], rules: agentRules },
  /** Sees what leads cost, but not the leads. */
  accountant: { open: [...everyday.filter((menu) => menu !== 'cornucopia'), 'bill', 'report'] },
  /** An agent who sees neither marketing nor the company report, and no room numbers, and unlocks no leads. */
  trainee: {
    open: everyday,
    rules: {
      ...agentRules,
      [changeListing]: { roomKey: closed, entrustDate: closed },
      [revealRoom]: { fullRoom: closed },
      [unlockLead]: { unlock: closed },
    },
  },
  /** Sees how the firm is organised, and changes nothing of it. */
  observer: {
    open: [...everyday, 'department', 'role', 'login', 'marketing', 'report', 'douyin'],
    rules: {
      [addEmployee]: { insert: closed },
      [editEmployee]: { edit: closed },
      PA1547042490137772033: { insert: closed },
      PA1547042940039790594: { edit: closed },
      PA1550025121527570433: { add: closed },
      PA1550025043647733762: { edit: closed },
      PA1557564919016591362: { bind: closed },
      PA1557565014961295362: { unbind: closed },
      PA1550023905603035137: { confirm: closed, cancel: closed },
    },
  },
} satisfies Record<string, Rights>;
