import { useNavigation } from '@react-navigation/native';
import Building2 from 'lucide-react-native/icons/building-2';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import Contact from 'lucide-react-native/icons/contact';
import FileLock from 'lucide-react-native/icons/file-lock';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Sparkles from 'lucide-react-native/icons/sparkles';
import { pageFields } from '@/api/record/organization/companyDetail';
import { Toast } from '@/api/toast';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { useConfirm } from '@/components/ui/dialog/useConfirm';
import type { Navigation } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';
import { type IconTile, IconTiles } from './IconTiles';

type PageTile = IconTile &
  ({ field: 'aboutContext' | 'ourdreamContext' | 'privacyContext' } | { path: 'Events' | 'ContactUs' });

const pages: PageTile[] = [
  { label: '关于我们', icon: Building2, field: 'aboutContext' },
  { label: '我们的梦想', icon: Sparkles, field: 'ourdreamContext' },
  { label: '大事记', icon: CalendarClock, path: 'Events' },
  { label: '联系我们', icon: Contact, path: 'ContactUs' },
  { label: '隐私声明', icon: FileLock, field: 'privacyContext' },
];

/** The pages on which a site tells of its company. */
export function CompanyInfoPages({ id }: { id: string }) {
  const navigation = useNavigation<Navigation>();
  const confirm = useConfirm();
  const { write } = useWrite();
  const open = (page: PageTile) => {
    const about = { title: page.label, params: { id } };
    if ('field' in page) navigation.push('About', { ...about, field: page.field });
    else navigation.push(page.path, about);
  };
  const copy = async () => {
    const message = '确认把公司的公司信息同步至该域名下？';
    if (!(await confirm({ title: '信息同步', message, okText: '同步' }))) return;
    write({
      fetchName: 'syncCompanyFooterInfo',
      params: { id, syncType: [...pageFields].sort().join('|') },
      success: () => Toast.show('同步成功'),
    });
  };
  return (
    <FieldFrame label="公司信息" right={<FieldAction icon={RefreshCw} label="与公司信息同步" onPress={copy} />}>
      <IconTiles tiles={pages} onPress={open} />
    </FieldFrame>
  );
}
