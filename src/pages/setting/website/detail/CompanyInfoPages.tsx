/*
 * Draws a tile for each company page, which opens that page with the site's id, and offers to copy
 * the company's own information to the site. The copying is a single request that names the site
 * and the fields, put together here from the shared field list.
 */
import { useNavigation } from '@react-navigation/native';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { pageFields } from '@/api/record/organization/companyDetail';
import { Toast } from '@/api/toast';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { companyPages } from '@/components/record/organization/companyPages';
import type { Navigation } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';
import { IconTiles } from './IconTiles';

/** The pages on which a site tells of its company. */
export function CompanyInfoPages({ id }: { id: string }) {
  const navigation = useNavigation<Navigation>();
  const { write } = useWrite();
  const copy = () => {
    const message = '确认把公司的公司信息同步至该域名下？';
    // The field names travel as one text joined by `|`. They are copied before sorting because
    // `sort` works in place and would reorder the shared list for its other users.
    write({
      ask: { title: '信息同步', message, okText: '同步' },
      fetchName: 'syncCompanyFooterInfo',
      params: { id, syncType: [...pageFields].sort().join('|') },
      success: () => Toast.show('同步成功'),
    });
  };
  return (
    <FieldFrame label="公司信息" right={<FieldAction icon={RefreshCw} label="与公司信息同步" onPress={copy} />}>
      <IconTiles
        tiles={companyPages}
        onPress={({ label, open }) => open(navigation, { title: label, params: { id } })}
      />
    </FieldFrame>
  );
}
