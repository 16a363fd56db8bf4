import { menuConfig, platformCompanyId, soloCompanyId } from '@/api/appConfig';
import type { ActionRule, DataScope } from '@/api/record/organization/dataScope';
import { type RoleRecord, type RoleType, roleTypes } from '@/api/record/organization/role';
import { readPathRule } from '@/api/value/readPathRule';
import { Refusal } from '../../../backend/operation';
import { records } from '../../../backend/records';
import { day } from '../../../durations';
import type { Employee, Firm } from '../../../firm';
import { timeText } from '../../../timeText';
import { suzhou, wuxi } from '../companies';
import { type Menu, menuPaths } from './menus';
import { type Rights, rights } from './rights';

export interface Role extends RoleRecord {
  id: string;
  companyId: string;
  roleType: RoleType;
  updateTime: string;
  /** The menu entries that it is offered, by menu id: 0 is open, 1 closed. */
  entries: Map<string, 0 | 1>;
  /** JSON texts by path id. */
  rules: Map<string, string>;
}

const { normal, administrator, template } = roleTypes;

type Row = [companyId: string, name: string, rights: Rights | undefined, type: RoleType, remark?: string];

/** The roles of each company; the spare one has no entries. `roleId` tells their ids. */
const start = {
  admin: [suzhou, '管理员', rights.everything, administrator, '拥有全部权限'],
  manager: [suzhou, '门店管理', rights.manager, normal, '店长、区域经理'],
  agent: [suzhou, '业务员', rights.agent, normal],
  accountant: [suzhou, '财务', rights.accountant, normal],
  trainee: [suzhou, '见习经纪人', rights.trainee, normal, '转正后改为业务员'],
  observer: [suzhou, '人事', rights.observer, normal, '可查看组织架构和角色，不可修改'],
  spare: [suzhou, '外勤兼职', undefined, normal],
  wuxiManager: [wuxi, '门店管理', rights.manager, normal],
  wuxiAgent: [wuxi, '业务员', rights.agent, normal],
  platformAdmin: [platformCompanyId, '管理员', rights.everything, administrator],
  reviewer: [platformCompanyId, '审核演示', rights.agent, normal],
  template: [platformCompanyId, '门店标准模板', rights.manager, template, '新公司开通后可复制使用'],
  solo: [soloCompanyId, '个人经纪人', rights.solo, normal],
} satisfies Record<string, Row>;

type StartRole = keyof typeof start;

export const roleId = (role: StartRole) =>
  `JS17000000000000000${String(Object.keys(start).indexOf(role) + 1).padStart(2, '0')}`;

/** The roles of the start data don't demand the camera and contacts permissions; new ones do. */
const roleAuthConfig = JSON.stringify({ cameraLimit: false, contactsLimit: false });

export const roles = records((firm): Role[] =>
  (Object.entries(start) as [StartRole, Row][]).map(
    ([key, [companyId, roleName, given, roleType, roleExplain = '']], i) => ({
      id: roleId(key),
      roleId: roleId(key),
      companyId,
      roleName,
      roleType,
      roleExplain,
      roleAuthConfig,
      updateTime: timeText(firm.openedAt - (i + 30) * day),
      entries: given ? entriesOf(given, companyId) : new Map(),
      rules: rulesOf(given),
    }),
  ),
);

const paths = new Set(Object.values(menuPaths).flatMap((one) => one.map(({ pathId }) => pathId)));

function rulesOf({ rules = {} }: Partial<Rights> = {}): Role['rules'] {
  const unknown = Object.keys(rules).find((pathId) => !paths.has(pathId));
  if (unknown) throw new Error(`No menu has the path ${unknown}`);
  return new Map(Object.entries(rules).map(([pathId, rule]) => [pathId, JSON.stringify(rule)]));
}

/** Companies are settled by the platform alone; every other menu is offered to all. */
const isOffered = (menuId: string, companyId: string) =>
  menuId !== menuConfig.settleCompany || companyId === platformCompanyId;

/** Every menu that the company may offer, those in `open` opened. */
export const entriesOf = ({ open }: Rights, companyId: string): Role['entries'] =>
  new Map(
    Object.entries(menuConfig)
      .filter(([, id]) => isOffered(id, companyId))
      .map(([menu, id]) => [id, (open as string[]).includes(menu) ? 0 : 1]),
  );

/** Adds a role to a company. Its menus are closed unless `entries` says otherwise. */
export function addRole(companyId: string, { entries, ...given }: Partial<Role>, firm: Firm): Role {
  const id = firm.newId('JS');
  const role = {
    roleType: normal,
    rules: new Map(),
    ...given,
    entries: new Map(
      [...(entries ?? entriesOf({ open: [] }, companyId))].filter(([menu]) => isOffered(menu, companyId)),
    ),
    id,
    roleId: id,
    companyId,
    updateTime: timeText(),
  };
  roles(firm).unshift(role);
  return role;
}

export const roleOf = ({ roleId }: Employee, firm: Firm) => roles(firm).find((one) => one.roleId === roleId);

/** What an employee's role allows; somebody without one may do nothing. */
export function dataScopeOf(user: Employee, firm: Firm): DataScope {
  const role = roleOf(user, firm);
  const scope: DataScope = {};
  for (const [menu, menuId] of Object.entries(menuConfig)) {
    if (role?.entries.get(menuId) !== 0) continue;
    const paths = menuPaths[menu as keyof typeof menuConfig] ?? [];
    scope[menuId] = Object.fromEntries(
      paths.flatMap(({ pathId }) => {
        const rule = role.rules.get(pathId);
        return rule ? [[pathId, rule]] : [];
      }),
    );
  }
  return scope;
}

/** What the role of an employee says of an action; whoever may not open its menu is refused. */
export function ruleFor(menu: Menu, key: string, user: Employee, firm: Firm): ActionRule {
  refuseWithoutMenu(menuConfig[menu], user, firm);
  const path = menuPaths[menu]?.find(({ actions }) => actions.some((one) => one.key === key));
  const rule = path && dataScopeOf(user, firm)[menuConfig[menu]]?.[path.pathId];
  return readPathRule(rule, [key])[key] ?? {};
}

export const hasMenu = (menuId: string, user: Employee, firm: Firm) => menuId in dataScopeOf(user, firm);

export function refuseWithoutMenu(menuId: string, user: Employee, firm: Firm) {
  if (!hasMenu(menuId, user, firm)) throw new Refusal(40300, '您没有此功能的权限');
}
