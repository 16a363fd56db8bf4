/*
 * Tells which paths a menu has and which actions on them a role's rule can limit. `getRoleAuth`
 * sends the actions to the role screen as JSON, `ruleFor` searches them by action key, and the
 * start roles are checked against the path ids. A menu without an entry here simply has no paths
 * to limit.
 */
import type { menuConfig } from '@/api/appConfig';
import { limitTypes, type PathConfigItem } from '@/api/record/organization/dataScope';

/**
 * Only keys of the client's configuration count, so `menuPaths` can't name a menu that
 * `menuConfig` lacks.
 */
export type Menu = keyof typeof menuConfig;

/**
 * The order of a menu's paths matters where they share an action key, since `ruleFor` takes the
 * first path that has the key. For `view` in `customerList` that is the path ending in 001, not
 * the one ending in 002.
 */
interface Path {
  /**
   * Roles store their rules under this id, and the start rules repeat it: change it here alone and
   * building the start roles throws. `getRoleAuth` also builds `roleMenuPathId` from its last six
   * characters, so two paths of one menu must not end alike.
   */
  pathId: string;
  /** Which actions a role can be limited in; none for a path that is open to whoever sees the menu. */
  actions: PathConfigItem[];
}

/**
 * One object shared by the ranged actions and `seeCustomers`; changing it in place would change
 * them all.
 */
const range = { type: limitTypes.range, isFilter: true };
/**
 * An action that can be closed altogether or narrowed to a range. The agent's `edit` on employees
 * is narrowed to `ranges.own`, while the observer's is closed.
 */
const ranged = (key: string, label: string): PathConfigItem => ({ key, label, limits: [range] });
/**
 * Without limits, a rule has nothing to narrow and can only close the action, as the trainee's
 * does with `unlock`.
 */
const plain = (key: string, label: string): PathConfigItem => ({ key, label });

/** Two paths lead to the same customers: a role's rule for the one holds for the other. */
const seeCustomers: PathConfigItem = {
  key: 'view',
  label: '查看客户',
  tips: '在列表和搜索结果中可以看到哪些客户',
  limits: [range, { type: limitTypes.region, isFilter: true }],
};

/** The paths of a menu. */
export const menuPaths: Partial<Record<Menu, Path[]>> = {
  department: [
    { pathId: 'PA1547042490137772033', actions: [plain('insert', '新增部门')] },
    { pathId: 'PA1547042940039790594', actions: [ranged('edit', '编辑部门')] },
  ],
  employee: [
    { pathId: 'PA1547813455419498001', actions: [] },
    { pathId: 'PA1547813455419498497', actions: [ranged('insert', '新增人员')] },
    { pathId: 'PA1552576917597761537', actions: [ranged('edit', '编辑人员')] },
  ],
  role: [
    { pathId: 'PA1550025121527570433', actions: [plain('add', '新增角色')] },
    { pathId: 'PA1550025194198081538', actions: [plain('detail', '查看角色详情')] },
    { pathId: 'PA1550025043647733762', actions: [plain('edit', '编辑角色')] },
    { pathId: 'PA1557564919016591362', actions: [plain('bind', '绑定人员')] },
    { pathId: 'PA1557565014961295362', actions: [plain('unbind', '解绑人员')] },
  ],
  login: [
    { pathId: 'PA1550023905603035137', actions: [plain('confirm', '同意登录授权'), plain('cancel', '取消登录授权')] },
  ],
  secondHouseDetail: [
    { pathId: 'PA1650366313782181890', actions: [plain('roomKey', '更换房号'), plain('entrustDate', '更新委托日期')] },
    { pathId: 'PA1664521707173093378', actions: [plain('fullRoom', '查看完整房号')] },
  ],
  cornucopia: [{ pathId: 'PA1651112260739854337', actions: [plain('unlock', '解锁资源')] }],
  takeLook: [
    {
      pathId: 'PA1668898119599505410',
      actions: [
        {
          key: 'attachment',
          label: '带看附件',
          limits: [range, { type: limitTypes.status, options: [{ key: 'originImg', label: '查看原图' }] }],
        },
      ],
    },
  ],
  customerList: [
    { pathId: 'PA1597093358621167001', actions: [seeCustomers, plain('export', '导出客户')] },
    {
      pathId: 'PA1597093358621167002',
      actions: [
        seeCustomers,
        {
          key: 'newHouse',
          label: '推荐新房',
          limits: [{ type: limitTypes.house }, { type: limitTypes.excludedHouse }],
        },
        { key: 'recommend', label: '推荐其他房源', limits: [{ type: limitTypes.house }] },
      ],
    },
    { pathId: 'PA1597093358621167003', actions: [] },
    {
      pathId: 'PA1597093358621167004',
      actions: [
        {
          key: 'phone',
          label: '查看号码',
          tips: '超过次数后当天无法再查看',
          limits: [
            { type: limitTypes.count, required: true, desc: '每天最多查看次数', time: 'day' },
            { type: limitTypes.status, options: [{ key: 'invalid', label: '查看无效客户号码' }] },
          ],
        },
        {
          key: 'import',
          label: '导入客户',
          limits: [
            { type: limitTypes.count, name: '限制导入次数', tips: '每次最多导入1000条', desc: '每天最多导入次数' },
            { type: limitTypes.company },
          ],
        },
        {
          key: 'fields',
          label: '可见信息',
          limits: [
            {
              type: limitTypes.options,
              options: [
                { key: 'budget', label: '预算' },
                { key: 'family', label: '家庭情况', tips: '包含婚姻、子女' },
                { key: 'job', label: '职业' },
              ],
            },
            {
              type: limitTypes.groups,
              options: [
                {
                  key: 'follow',
                  label: '跟进',
                  tips: '关闭后其下全部关闭',
                  children: [
                    { key: 'text', label: '文字' },
                    { key: 'record', label: '录音' },
                    { key: 'visit', label: '上门' },
                  ],
                },
                {
                  key: 'track',
                  label: '足迹',
                  children: [
                    { key: 'web', label: '网站' },
                    { key: 'wechat', label: '小程序' },
                  ],
                },
              ],
            },
          ],
        },
      ],
    },
  ],
};
