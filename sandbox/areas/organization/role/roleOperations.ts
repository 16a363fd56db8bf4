/*
 * Answers the role screens: it lists and changes roles, binds employees to them, and sets their
 * open menus and path rules. Lookups by id go through `known`, which also finds templates, and
 * changes to a role itself through the stricter `changeable`. Both return the stored role, which
 * is changed in place, so the next `dataScopeOf` already sees the new rights.
 */
import { menuConfig } from '@/api/appConfig';
import { noRule } from '@/api/record/organization/dataScope';
import { type BoundEmployee, type RoleAuthConfig, type RoleRecord, roleTypes } from '@/api/record/organization/role';
import { readJson } from '@/api/value/readJson';
import { type Operations, Refusal } from '../../../backend/operation';
import { page } from '../../../backend/paging';
import type { Employee, Firm } from '../../../firm';
import { timeText } from '../../../timeText';
import { cardOf } from '../employeeOperations';
import { type Menu, menuPaths } from './menus';
import { addRole, type Role, roleOf, roles } from './roles';

/** Firms see their own roles and the platform's templates. */
const isSeenBy = ({ companyId }: Employee, role: Role) =>
  role.companyId === companyId || role.roleType === roleTypes.template;

/**
 * A role of another company is refused just like one that doesn't exist.
 */
function known(roleId: string, user: Employee, firm: Firm): Role {
  const found = roles(firm).find((one) => one.roleId === roleId && isSeenBy(user, one));
  if (!found) throw new Refusal(40040, '角色不存在');
  return found;
}

function changeable(roleId: string, user: Employee, firm: Firm): Role {
  const role = known(roleId, user, firm);
  if (role.roleType === roleTypes.administrator) throw new Refusal(40041, '管理员角色不可修改');
  // `known` lets a foreign role through only if it is a template, hence the wording. Users of the
  // template's own company get past this check.
  if (role.companyId !== user.companyId) throw new Refusal(40041, '模板角色不可修改');
  return role;
}

/**
 * Employees of several companies can be bound to the same template, so only those of the user's
 * company are counted.
 */
function boundTo({ roleId }: Role, { companyId }: Employee, firm: Firm): BoundEmployee[] {
  const bound = firm.employees.filter((one) => one.roleId === roleId && one.companyId === companyId);
  return bound.map((one) => {
    const { employeeId, name, photo, gender, departmentName, userStatusName, jobName } = cardOf(one, firm);
    return { employeeId, name, photo, gender, departmentName, userStatusName, jobName };
  });
}

/**
 * Leaves out `entries` and `rules`, which are Maps for use in here; `getRoleMenus` and
 * `getRoleAuth` give them out as lists.
 */
function told(role: Role, withUsers: true | undefined, user: Employee, firm: Firm): RoleRecord {
  const { entries, rules, ...record } = role;
  return { ...record, ...(withUsers && { userBeanList: boundTo(role, user, firm) }) };
}

/** Employees who are bound to a role leave the one before. */
const bind = (empIds: string[], roleId: string | undefined, { companyId }: Employee, firm: Firm) => {
  for (const one of firm.employees)
    if (one.companyId === companyId && empIds.includes(one.employeeId)) one.roleId = roleId;
};

const touch = (role: Role) => Object.assign(role, { updateTime: timeText() });

export const roleOperations: Operations = {
  roleList: ({ params, user, firm }) => {
    const found = page(
      roles(firm).filter((one) => isSeenBy(user, one)),
      params,
    );
    // Employees are gathered after paging, so only for the roles on this page.
    return { ...found, records: found.records.map((one) => told(one, params.roleUserFlag, user, firm)) };
  },
  roleDetail: ({ params, user, firm }) => told(known(params.roleId, user, firm), params.roleUserFlag, user, firm),
  addRole({ params: { roleName }, user, firm }) {
    addRole(user.companyId, { roleName }, firm);
  },
  copyRole({ params: { roleId, roleName }, user, firm }) {
    const copied = known(roleId, user, firm);
    // The copy needs a Map of its own, or saving its rules would change the source too. `addRole`
    // makes a new Map of `entries` itself.
    const rules = new Map(copied.rules);
    addRole(user.companyId, { ...copied, roleName, roleType: roleTypes.normal, rules }, firm);
  },
  editRole({ params, user, firm }) {
    touch(Object.assign(changeable(params.roleId, user, firm), params));
  },
  deleteRole({ params, user, firm }) {
    const role = changeable(params.roleId, user, firm);
    // An employee left with the id of a deleted role would have no rights at all, as `roleOf`
    // would find nothing.
    if (boundTo(role, user, firm).length) throw new Refusal(40042, '该角色已绑定人员，无法删除');
    roles(firm).splice(roles(firm).indexOf(role), 1);
  },
  // Uses `known`, so employees can be bound to administrator and template roles that they can't
  // change.
  bindRoles: ({ params, user, firm }) => bind(params.empIds, known(params.roleId, user, firm).roleId, user, firm),
  unbindRoles: ({ params, user, firm }) => bind(params.empIds, undefined, user, firm),

  getRoleMenus({ params, user, firm }) {
    const { entries } = known(params.roleId, user, firm);
    return page(
      [...entries].map(([menuId, validStatus]) => ({ menuId, validStatus })),
      params,
    );
  },
  toggleRoleMenus({ params, user, firm }) {
    const role = changeable(params.roleId, user, firm);
    // Menus that the role isn't offered are skipped, so this can't open `settleCompany` for an
    // ordinary company.
    for (const menuId of params.menuIdList) if (role.entries.has(menuId)) role.entries.set(menuId, params.validStatus);
    touch(role);
  },
  getRoleAuth({ params, user, firm }) {
    const { roleId, rules } = known(params.roleId, user, firm);
    // Finds the menu's key by its id; an unknown id ends in an empty list.
    const menu = Object.entries(menuConfig).find(([, id]) => id === params.menuId)?.[0] as Menu;
    return (menuPaths[menu] ?? []).map(({ pathId, actions }) => ({
      pathId,
      status: 0,
      roleMenuPathId: `${roleId}${pathId.slice(-6)}`,
      pathConfig: actions.length ? JSON.stringify(actions) : '',
      pathRule: rules.get(pathId) ?? '',
    }));
  },
  saveRoleAuth({ params, user, firm }) {
    const role = changeable(params.roleId, user, firm);
    for (const { pathId, pathRule } of params.list) {
      // Without an entry, `dataScopeOf` leaves the path out, as if it never had a rule.
      if (pathRule === noRule) role.rules.delete(pathId);
      else role.rules.set(pathId, pathRule);
    }
    touch(role);
  },

  getImposeAuthItems({ user, firm }) {
    const role = roleOf(user, firm);
    // Only an explicit `false` lifts a demand. The start roles store `false` for both; somebody
    // without a role gets `false` for both as well.
    const { cameraLimit, contactsLimit } = readJson<RoleAuthConfig>(role?.roleAuthConfig);
    return {
      cameraLimit: Boolean(role) && cameraLimit !== false,
      contactsLimit: Boolean(role) && contactsLimit !== false,
    };
  },
};
