import type { LucideIcon } from 'lucide-react-native';
import Bell from 'lucide-react-native/icons/bell';
import Notice from 'lucide-react-native/icons/bell-ring';
import Building from 'lucide-react-native/icons/building-2';
import Contact from 'lucide-react-native/icons/contact-round';
import Course from 'lucide-react-native/icons/graduation-cap';
import Handshake from 'lucide-react-native/icons/handshake';
import House from 'lucide-react-native/icons/house';
import AllNotices from 'lucide-react-native/icons/inbox';
import Consult from 'lucide-react-native/icons/message-circle-question-mark';
import AllChats from 'lucide-react-native/icons/messages-square';
import Douyin from 'lucide-react-native/icons/music-2';
import Call from 'lucide-react-native/icons/phone-incoming';
import Change from 'lucide-react-native/icons/refresh-cw';
import Store from 'lucide-react-native/icons/store';
import Broker from 'lucide-react-native/icons/user-round-search';
import Users from 'lucide-react-native/icons/users-round';

interface Group<Key> {
  label: string;
  key: Key;
  icon: LucideIcon;
}

/** The filters of the message tab's chats, by the kind of partner. */
export const msg: Group<number | 'all'>[] = [
  { label: '全部', key: 'all', icon: AllChats },
  { label: '抖音私信', key: 2, icon: Douyin },
  { label: '内部', key: 3, icon: Users },
  { label: '入驻商', key: 4, icon: Store },
  { label: '咨询', key: 5, icon: Consult },
  { label: '其他经纪人', key: 6, icon: Broker },
];

/** The filters of the message tab's notices: a key joins the types in the group by "|", as the backend takes them. */
export const notis: Group<string>[] = [
  { label: '全部', key: 'all', icon: AllNotices },
  { label: '协同信息', key: '1', icon: Handshake },
  { label: '来电通知', key: '2|3', icon: Call },
  { label: '公司信息', key: '4|5|6|7|8|9', icon: Building },
  { label: '房源信息', key: '111', icon: House },
  { label: '客源信息', key: '10|11', icon: Contact },
  { label: '信息变动', key: '222', icon: Change },
  { label: '课程信息', key: '333', icon: Course },
  { label: '系统通知', key: '12', icon: Bell },
];

/** The icon of the first group that the type is in. */
export const noticeIcon = (type: number) =>
  notis.find(({ key }) => key.split('|').includes(String(type)))?.icon ?? Notice;
