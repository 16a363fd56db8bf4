/*
 * Holds a fixed two-level table of menu entries: sections with a heading, an icon and a pair of
 * colours, and the entries under each. Every menu id is taken from menuConfig, so a change there
 * reaches this table without an edit here. The array is built once when the module loads and
 * depends on neither the user nor the role.
 */
import type { LucideIcon } from 'lucide-react-native';
import Building2 from 'lucide-react-native/icons/building-2';
import House from 'lucide-react-native/icons/house';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Network from 'lucide-react-native/icons/network';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Users from 'lucide-react-native/icons/users';
import { menuConfig } from '@/api/appConfig';
import { colors } from '@/components/ui/theme';

export interface RoleEntry {
  name: string;
  menuId: string;
}

/**
 * Not exported, so other modules meet this shape through the type of roleEntryTree. The readonly
 * arrays stop callers from changing the shared table, though at compile time only.
 */
interface EntrySection {
  name: string;
  icon: LucideIcon;
  color: string;
  bgColor: string;
  entries: readonly RoleEntry[];
}

/**
 * Spreading one of these fills both color and bgColor, which EntrySection requires together. The
 * sections take blue, orange and green in turn, so neighbours differ.
 */
const blue = { color: colors.primary, bgColor: colors.bg3 };
const orange = { color: colors.warning, bgColor: colors.warningBg };
const green = { color: colors.success, bgColor: colors.successBg };

/** The menu entries that a role can be given. */
export const roleEntryTree: readonly EntrySection[] = [
  {
    name: '组织架构',
    icon: Network,
    ...blue,
    entries: [
      { name: '部门', menuId: menuConfig.department },
      { name: '人员', menuId: menuConfig.employee },
    ],
  },
  {
    name: '权限角色',
    icon: ShieldCheck,
    ...orange,
    entries: [
      { name: '角色配置', menuId: menuConfig.role },
      { name: '登录授权', menuId: menuConfig.login },
    ],
  },
  {
    name: '客户',
    icon: Users,
    ...green,
    entries: [
      { name: '客户列表', menuId: menuConfig.customerList },
      { name: '客户详情', menuId: menuConfig.customerDetail },
    ],
  },
  {
    name: '二手房',
    icon: House,
    ...blue,
    entries: [{ name: '二手房详情', menuId: menuConfig.secondHouseDetail }],
  },
  {
    name: '公司',
    icon: Building2,
    ...orange,
    entries: [
      { name: '公司详情', menuId: menuConfig.companyDetail },
      { name: '公司入驻', menuId: menuConfig.settleCompany },
    ],
  },
  {
    name: '其他',
    icon: LayoutGrid,
    ...green,
    entries: [
      { name: '聚宝盆', menuId: menuConfig.cornucopia },
      { name: '带看单', menuId: menuConfig.takeLook },
      { name: '消费记录', menuId: menuConfig.bill },
      { name: '推广', menuId: menuConfig.marketing },
      { name: '报表', menuId: menuConfig.report },
      { name: '团队考勤', menuId: menuConfig.teamAttendance },
    ],
  },
];
