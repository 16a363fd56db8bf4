/*
 * Offers the main action of a page, edit or add, and on a site's page also a button that copies
 * the company's text over the site's. The main action is left to the caller, while the copying is
 * written from here and names the single field to replace.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import Plus from 'lucide-react-native/icons/plus';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import type { pageFields } from '@/api/record/organization/companyDetail';
import { Toast } from '@/api/toast';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { colors } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import type { OwnedPage } from './pageChange';

interface SitePageActionBarProps {
  page: OwnedPage;
  field: (typeof pageFields)[number];
  /** The page is a list to which something can be added. */
  add?: boolean;
  disabled?: boolean;
  edit(): void;
}

/** The buttons below a page: edit it or, on a site's page, take over the text of its company. */
export function SitePageActionBar({ page, field, add, disabled, edit }: SitePageActionBarProps) {
  const { write, writing } = useWrite();
  // Company params carry companyId and no id, so the `in` check tells both owners apart. Without a
  // siteId the left button is hidden and sync does nothing.
  const siteId = !page.hiddenSync && 'id' in page.params ? page.params.id : undefined;

  const sync = () =>
    siteId &&
    write({
      ask: { title: '信息同步', message: '确认把公司中的信息同步至此？', okText: '确认同步' },
      fetchName: 'syncCompanyFooterInfo',
      params: { id: siteId, syncType: field },
      success: () => Toast.show('同步成功'),
    });

  const Icon = add ? Plus : Pencil;
  return (
    <BottomActions
      leftText="信息同步"
      hiddenLeftText={!siteId}
      leftIcon={siteId && <RefreshCw size={16} color={colors.c6} />}
      rightText={add ? '新增' : '编辑'}
      rightIcon={<Icon size={16} color={colors.cf} />}
      disabled={disabled}
      busy={writing}
      onLeft={sync}
      onRight={edit}
    />
  );
}
