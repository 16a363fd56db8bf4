/*
 * Defines the entries of the workstation's menu in two rows and decides which of them a user gets.
 * An entry carries its own conditions as data, and `entriesFor` checks them against a `Viewer`,
 * which the caller builds from the user and the app's settings. Two rules hang on the key of an
 * entry instead, so renaming `zxpx` or `track` would switch them off without an error.
 */
import type { LucideIcon } from 'lucide-react-native';
import Bot from 'lucide-react-native/icons/bot';
import Footprints from 'lucide-react-native/icons/footprints';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import MessageSquareWarning from 'lucide-react-native/icons/message-square-warning';
import SquarePlay from 'lucide-react-native/icons/square-play';
import { menuConfig, platformCompanyId } from '@/api/appConfig';
import type { Navigation } from '@/components/ui/screen/route';

/** An entry of the workstation's menu. */
export interface QuickEntry {
  /**
   * Identifies the entry in the drawn list too, where pictures and icons are siblings, so it must
   * be unique across both rows.
   */
  key: string;
  label: string;
  /** Missing where the area isn't built yet. */
  open?(navigation: Navigation): void;
  /** Only for holders of this menu right. */
  menuId?: string;
  /** Not for single agents. */
  companyOnly?: true;
  /**
   * Only for employees of the platform's own company.
   */
  platformOnly?: true;
}

/**
 * The order here is the order on screen, as filtering keeps it. The number of visible pictures
 * also sets the width of the menu's columns: five give 20% each, four 25%.
 */
export const pictureEntries: (QuickEntry & { picture: number })[] = [
  {
    key: 'house',
    label: '房源',
    picture: require('@/asset/img/home/house.svg'),
    open: ({ push }) => push('MainService', { screen: 'NewHouse' }),
  },
  {
    key: 'customer',
    label: '客户',
    picture: require('@/asset/img/home/customer.svg'),
    open: ({ push }) => push('MainService', { screen: 'Customer' }),
  },
  {
    key: 'cornucopia',
    label: '聚宝盆',
    picture: require('@/asset/img/home/cornucopia.svg'),
    menuId: menuConfig.cornucopia,
    open: ({ push }) => push('MainService', { screen: 'Cornucopia' }),
  },
  {
    key: 'take',
    label: '带看单',
    picture: require('@/asset/img/home/take.svg'),
    menuId: menuConfig.takeLook,
    companyOnly: true,
    open: ({ push }) => push('TakeInfo'),
  },
  {
    key: 'report',
    label: '报表',
    picture: require('@/asset/img/home/report.svg'),
    menuId: menuConfig.report,
    open: ({ push }) => push('Report'),
  },
];

export const iconEntries: (QuickEntry & { icon: LucideIcon })[] = [
  { key: 'zxpx', label: 'Tesmora学堂', icon: GraduationCap, open: ({ push }) => push('Training') },
  { key: 'wisdom', label: '智慧AI', icon: Bot, open: ({ push }) => push('AICall') },
  {
    key: 'track',
    label: '足迹',
    icon: Footprints,
    companyOnly: true,
    // `companyOnly` isn't the whole condition: `entriesFor` also limits this key to the platform
    // and its partner.
    open: ({ push }) => push('CustomerTrack', { isAll: true }),
  },
  {
    key: 'check',
    label: '话术检查',
    icon: MessageSquareWarning,
    companyOnly: true,
    platformOnly: true,
    open: ({ push }) => push('SpeakCheck'),
  },
  {
    key: 'douyin',
    label: '抖音推广',
    icon: SquarePlay,
    menuId: menuConfig.douyin,
    companyOnly: true,
    open: ({ push }) => push('TikTokPromotion'),
  },
];

/**
 * What the decision depends on, passed in so that it can be made without the store.
 */
interface Viewer {
  cId?: string;
  isSolo?: boolean;
  /** Another company whose employees see footprints, as the platform's own do. */
  partnerCompanyId: string;
  /** The build for the stores' review. */
  isApproval: boolean;
  isAllowed(menuId: string): boolean;
}

/** The entries of a row that this user may see. */
export function entriesFor<Entry extends QuickEntry>(row: readonly Entry[], viewer: Viewer): Entry[] {
  // `isAllowed` is called apart from its object, so an implementation must not use `this`.
  const { cId, isSolo, partnerCompanyId, isApproval, isAllowed } = viewer;
  const isPlatform = cId === platformCompanyId;
  return row.filter(({ key, open, menuId, companyOnly, platformOnly }) => {
    // In this build an entry without `open` would lead nowhere, so it is left out, and the
    // training entry is too.
    if (isApproval && (!open || key === 'zxpx')) return false;
    // An unset `isSolo` counts as working for a company.
    if (companyOnly && isSolo) return false;
    if (platformOnly && !isPlatform) return false;
    // With `AC2` as the partner, its staff pass here and see footprints, while staff of `AC1`
    // don't. The partner still lacks the speech check, which the line above keeps to the platform.
    if (key === 'track' && !isPlatform && cId !== partnerCompanyId) return false;
    // An entry without a menu right is open to whoever passed the checks above; this is why a user
    // without any right still has houses and customers.
    return !menuId || isAllowed(menuId);
  });
}
