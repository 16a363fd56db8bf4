/*
 * Lists configuration tiles as data, in labelled groups, with the icon and colours of each.
 * Nothing is filtered or opened here: `platformOnly` and a missing `open` are for the code that
 * draws the tiles to heed.
 */
import type { LucideIcon } from 'lucide-react-native';
import Bot from 'lucide-react-native/icons/bot';
import Clock from 'lucide-react-native/icons/clock';
import Coins from 'lucide-react-native/icons/coins';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Medal from 'lucide-react-native/icons/medal';
import Package from 'lucide-react-native/icons/package';
import PhoneCall from 'lucide-react-native/icons/phone-call';
import Send from 'lucide-react-native/icons/send';
import Share2 from 'lucide-react-native/icons/share-2';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import UsersRound from 'lucide-react-native/icons/users-round';
import type { Navigation } from '@/components/ui/screen/route';

/**
 * Each of these pairs is spread into tiles and fills their two required colour fields, so that
 * tint and colour change together.
 */
const blue = { tint: '#EAF4FF', color: '#0090FF' };
const orange = { tint: '#FFF3E8', color: '#FF8A1F' };
const green = { tint: '#EAF9F0', color: '#2FB56B' };
const violet = { tint: '#F3EFFE', color: '#7A5AF0' };

export interface ConfigTile {
  title: string;
  /** Shown to the platform's staff. */
  subTitle?: string;
  icon: LucideIcon;
  tint: string;
  color: string;
  /**
   * Either true or absent; a tile without it isn't limited to the platform's staff.
   */
  platformOnly?: true;
  /** Missing as long as nothing is built behind the tile. */
  open?(navigation: Pick<Navigation, 'push'>): void;
}

/**
 * Without the `platformOnly` tiles each group still has at least one: 资源共享, 客户共享, and in the last
 * group 积分配置 and 课程学习配置. A group made of such tiles alone could end up as a label with nothing
 * below it.
 */
export const systemConfigTiles: readonly { label: string; tiles: readonly ConfigTile[] }[] = [
  {
    label: '资源',
    tiles: [
      { title: '资源共享', subTitle: '配置', icon: Share2, ...blue },
      {
        title: '资源包价格',
        subTitle: '配置',
        icon: Package,
        ...orange,
        platformOnly: true,
        // `push` is taken off the navigation object and called without it, so it must not depend
        // on `this`.
        open: ({ push }) => push('SetResourcePrice'),
      },
      { title: '溢价线索收费', icon: TrendingUp, ...violet, platformOnly: true },
      { title: '共享资源价格', subTitle: '配置', icon: Coins, ...orange, platformOnly: true },
      { title: '资源下发规则', icon: Send, ...green, platformOnly: true },
      { title: '资源延迟下发', subTitle: '时间配置', icon: Clock, ...blue, platformOnly: true },
    ],
  },
  { label: '客户', tiles: [{ title: '客户共享', subTitle: '配置', icon: UsersRound, ...green }] },
  {
    label: '其他',
    tiles: [
      { title: '话费包价格', subTitle: '配置', icon: PhoneCall, ...green, platformOnly: true },
      { title: '智慧AI价格', subTitle: '配置', icon: Bot, ...violet, platformOnly: true },
      { title: '积分配置', icon: Medal, ...orange },
      { title: '课程学习配置', icon: GraduationCap, ...blue },
    ],
  },
];
