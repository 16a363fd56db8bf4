import type { LucideIcon } from 'lucide-react-native';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Megaphone from 'lucide-react-native/icons/megaphone';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import UserRound from 'lucide-react-native/icons/user-round';
import { createElement } from 'react';
import { isApproval, menuConfig } from '@/api/appConfig';
import { type RouteEntry, screen } from '@/components/ui/screen/route';
import { WorkStation } from '@/pages/home/WorkStation';
import { MarketingTabScreen } from './MarketingTabScreen';

export type HomeTab = RouteEntry & {
  defaultIcon: LucideIcon;
  /** An animation, shown in place of the icon while the tab is selected. */
  activeImg?: number;
};

const workStation: HomeTab = {
  path: 'WorkStation',
  title: '工作台',
  // In the start bundle, but its module runs only when it is first rendered.
  component: () => createElement(WorkStation),
  defaultIcon: LayoutGrid,
  activeImg: require('@/asset/img/tab/workstation.webp'),
};

const marketing: HomeTab = {
  path: 'Marketing',
  title: '推广',
  component: MarketingTabScreen,
  menuId: menuConfig.marketing,
  defaultIcon: Megaphone,
};

const dialing: HomeTab = {
  ...screen('Dialing', '拨号', () => import('@/pages/home/dialing/Dialing')),
  defaultIcon: Phone,
};

const information: HomeTab = {
  ...screen('Information', '消息', () => import('@/pages/home/message/Information')),
  defaultIcon: MessageCircle,
  activeImg: require('@/asset/img/tab/information.webp'),
};

const mine: HomeTab = {
  ...screen('Mine', '我的', () => import('@/pages/home/mine/Mine')),
  defaultIcon: UserRound,
  activeImg: require('@/asset/img/tab/mine.webp'),
};

/** The first one is selected when the home screen opens. */
export const homeTabs = isApproval
  ? [workStation, marketing, mine]
  : [workStation, marketing, dialing, information, mine];
