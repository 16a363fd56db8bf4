/*
 * Builds the menu of the user's page from a viewer's flags and rights. Sections that are the same
 * for everyone are constants; those that need the viewer or a callback are functions returning a
 * section. menuSections first chooses whole sections by the flags, then filters the entries of
 * each, and last drops a section that has none left. An entry carries its own open, which gets the
 * navigation when the entry is pressed.
 */
import Activity from 'lucide-react-native/icons/activity';
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Bug from 'lucide-react-native/icons/bug';
import Building2 from 'lucide-react-native/icons/building-2';
import ChartNoAxesColumn from 'lucide-react-native/icons/chart-no-axes-column';
import FileUp from 'lucide-react-native/icons/file-up';
import Headset from 'lucide-react-native/icons/headset';
import House from 'lucide-react-native/icons/house';
import IdCard from 'lucide-react-native/icons/id-card';
import Info from 'lucide-react-native/icons/info';
import KeyRound from 'lucide-react-native/icons/key-round';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import MessageCircleQuestion from 'lucide-react-native/icons/message-circle-question-mark';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import MessageSquareWarning from 'lucide-react-native/icons/message-square-warning';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Network from 'lucide-react-native/icons/network';
import Phone from 'lucide-react-native/icons/phone';
import PhoneCall from 'lucide-react-native/icons/phone-call';
import Radar from 'lucide-react-native/icons/radar';
import Settings from 'lucide-react-native/icons/settings';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import SquarePlus from 'lucide-react-native/icons/square-plus';
import UserCog from 'lucide-react-native/icons/user-cog';
import UsersRound from 'lucide-react-native/icons/users-round';
import { menuConfig } from '@/api/appConfig';
import type { MineEntry } from './entry';

/**
 * A missing optional flag counts as false: a viewer without isSolo still gets 通讯管理.
 */
interface Viewer {
  isSolo?: boolean;
  isAdmin?: boolean;
  isPlatform?: boolean;
  companyId?: string;
  /** The build for the stores' review. */
  isApproval: boolean;
  /** The build for the Android stores. */
  pushToAndroid: boolean;
  /**
   * Taken off the viewer and called on its own, here and in team, so an implementation must not
   * rely on this.
   */
  isAllowed(menuId: string): boolean;
}

/**
 * An entry with neither of these two conditions is shown to whoever gets its section, except that
 * the approval build also wants an open.
 */
interface MenuEntry extends MineEntry {
  /** Only for holders of this menu right. */
  menuId?: string;
  /**
   * Adds to a menuId rather than replacing it: an entry with both needs the right and the
   * platform.
   */
  platformOnly?: true;
}

interface MenuSection {
  title: string;
  entries: MenuEntry[];
}

const calls: MenuSection = {
  title: '通讯管理',
  entries: [
    { label: '坐席管理', icon: Headset, open: ({ push }) => push('SeatManagers') },
    { label: '短信模板', icon: MessageSquareText },
    { label: '短信记录', icon: MessagesSquare },
  ],
};

/**
 * A function because 公司 needs the viewer's company and rights when it is pressed. It lists the
 * entries unfiltered; menuSections thins them out by right and platform.
 */
const team = ({ companyId = '', isAllowed }: Viewer): MenuSection => ({
  title: '团队管理',
  entries: [
    {
      label: '公司',
      icon: Building2,
      menuId: menuConfig.companyDetail,
      // The right companyDetail makes the entry visible, while settleCompany decides where it
      // leads. That second right is asked at the press, not when the menu is built.
      open: ({ push }) =>
        isAllowed(menuConfig.settleCompany) ? push('CompanyList') : push('CompanyDetail', { id: companyId }),
    },
    { label: '部门', icon: Network, menuId: menuConfig.department, open: ({ push }) => push('Organization') },
    { label: '人员', icon: UsersRound, menuId: menuConfig.employee, open: ({ push }) => push('Employee') },
    { label: '角色权限', icon: UserCog, menuId: menuConfig.role, open: ({ push }) => push('Role') },
    { label: '登录授权', icon: ShieldCheck, menuId: menuConfig.login, open: ({ push }) => push('LoginAuth') },
    { label: '操作分析', icon: Activity },
    { label: '报错日志', icon: Bug, platformOnly: true },
  ],
});

const system: MenuSection = {
  title: '系统管理',
  entries: [
    { label: '房源管理', icon: House, open: ({ push }) => push('HouseConfig') },
    { label: '客源管理', icon: IdCard, open: ({ push }) => push('CustomerConfig') },
    { label: '系统配置', icon: Settings, open: ({ push }) => push('SystemConfig') },
    { label: '房客源转换', icon: ArrowLeftRight, open: ({ push }) => push('DataTransfer') },
    { label: '房源排行榜', icon: ChartNoAxesColumn },
  ],
};

const contact: MenuSection = {
  title: '联系我们',
  entries: [
    { label: '关于Tesmora', icon: Info },
    { label: '客服电话', icon: Phone },
    { label: '投诉/建议', icon: MessageSquareWarning },
    { label: '联系客服', icon: MessageCircleQuestion },
    { label: '城市入驻', icon: MapPinned, open: ({ push }) => push('UrbanSettled') },
  ],
};

/**
 * uploadResources serves as an open directly: it is handed the navigation too, but takes no
 * parameter for it.
 */
const platform = (uploadResources: () => void): MenuSection => ({
  title: '平台专属',
  entries: [
    // Does nothing: calls are set up on the call centre's website.
    { label: '通话配置', icon: PhoneCall, open: () => {} },
    { label: '号码验真', icon: BadgeCheck, open: ({ push }) => push('PhoneTruth') },
    { label: '上传资源', icon: FileUp, open: uploadResources },
    { label: '新增资源', icon: SquarePlus, open: ({ push }) => push('AddResource') },
    { label: '话术检查', icon: MessageSquareText, open: ({ push }) => push('SpeakCheck') },
    { label: '房源爬取', icon: Radar, open: ({ push }) => push('CityCrawler') },
    { label: '个人版设置', icon: KeyRound, open: ({ push }) => push('SoloConfig') },
  ],
});

/** The menu of the user's page, without what this user may not manage. */
export function menuSections(viewer: Viewer, uploadResources: () => void): MenuSection[] {
  const { isSolo, isAdmin, isPlatform, isApproval, pushToAndroid, isAllowed } = viewer;
  // The order here is the order of the result. A section that isn't due leaves false, or undefined
  // where isPlatform is missing. For a solo administrator outside the approval build, calls and
  // system fail on isSolo, so team and contact remain.
  const sections = [
    !isSolo && calls,
    (!isSolo || isAdmin) && team(viewer),
    !isSolo && !pushToAndroid && system,
    !isApproval && contact,
    isPlatform && !pushToAndroid && platform(uploadResources),
  ];
  // The gaps must go before the map, which reads title and entries of each section. Filtering
  // makes new arrays, so the shared constants stay whole for the next call. In the approval build
  // 通讯管理 shrinks from three entries to one, since 短信模板 and 短信记录 have no open. Empty sections can
  // be told only after this, so that filter comes last.
  return sections
    .filter((section) => section !== false && section !== undefined)
    .map(({ title, entries }) => ({
      title,
      entries: entries.filter(
        ({ open, menuId, platformOnly }) =>
          (!menuId || isAllowed(menuId)) && (!platformOnly || isPlatform) && (!isApproval || open),
      ),
    }))
    .filter(({ entries }) => entries.length > 0);
}
