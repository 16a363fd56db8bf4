/*
 * Keeps the share targets in one list, joining a fixed key with the Chinese label, icon and colour
 * that stand for it. The keys form a closed union, so a misspelt key in the list doesn't compile.
 * The list is plain data with no behaviour: what a key sets off is decided by the code that reads
 * it.
 */
import type { LucideIcon } from 'lucide-react-native';
import Aperture from 'lucide-react-native/icons/aperture';
import AtSign from 'lucide-react-native/icons/at-sign';
import Blocks from 'lucide-react-native/icons/blocks';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import Film from 'lucide-react-native/icons/film';
import Image from 'lucide-react-native/icons/image';
import Link from 'lucide-react-native/icons/link';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Music from 'lucide-react-native/icons/music-2';
import Smile from 'lucide-react-native/icons/smile';
import Star from 'lucide-react-native/icons/star';
import Video from 'lucide-react-native/icons/video';
import { colors } from '@/components/ui/theme';

/**
 * Two of these, 'wechat' and 'friends', are also the channels that shareToWechat accepts, so
 * renaming them here means renaming them there.
 */
export type ShareChannelKey =
  | 'wechat'
  | 'friends'
  | 'video'
  | 'publishDouyin'
  | 'recordDouyin'
  | 'poster'
  | 'kuaishou'
  | 'qq'
  | 'qqzoom'
  | 'weibo'
  | 'mini'
  | 'link';

interface ShareChannel {
  label: string;
  key: ShareChannelKey;
  /**
   * A component, not an element: the reader draws it and chooses its size.
   */
  Icon: LucideIcon;
  color: string;
  /**
   * Left out means enabled; the entries below set it only to true.
   */
  disabled?: boolean;
}

/**
 * The annotation checks the entries but not their completeness: a key added to the union without
 * an entry here still compiles.
 */
export const shareChannels: ShareChannel[] = [
  { label: '微信', key: 'wechat', Icon: MessageCircle, color: '#2BC85A' },
  { label: '朋友圈', key: 'friends', Icon: Aperture, color: '#37B6F4' },
  { label: '视频号', key: 'video', Icon: Clapperboard, color: '#FA9D3B', disabled: true },
  { label: '发抖音', key: 'publishDouyin', Icon: Music, color: '#1C1F2E' },
  { label: '拍抖音', key: 'recordDouyin', Icon: Video, color: '#EE3B5B' },
  { label: '微信图文', key: 'poster', Icon: Image, color: '#7C6BF2' },
  { label: '快手', key: 'kuaishou', Icon: Film, color: '#FF6A1A', disabled: true },
  { label: 'QQ', key: 'qq', Icon: Smile, color: '#2E9BF5', disabled: true },
  { label: 'QQ空间', key: 'qqzoom', Icon: Star, color: '#F7B52C', disabled: true },
  { label: '新浪微博', key: 'weibo', Icon: AtSign, color: '#E6454A', disabled: true },
  { label: '小程序', key: 'mini', Icon: Blocks, color: '#5E7CF0', disabled: true },
  { label: '复制链接', key: 'link', Icon: Link, color: colors.primary },
];
