/*
 * Loads one site's record and hands it to one of two views, for a shared site or for one of the
 * company's own. The route's params decide which, so the choice doesn't wait for the record.
 */
import { isShared } from '@/api/record/setting/application';
import { useRecord } from '@/components/record/useRecord';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { LentSite } from './LentSite';
import { OwnSite } from './OwnSite';

/** One website or mini program of a company, with all that can be set on it. */
export function WebsiteDetail({ route: { params }, navigation }: ScreenProps<'WebsiteDetail'>) {
  const { id, miniType } = params;
  const record = useRecord({ fetchName: 'applicationDetail', params: { id, mobileFlag: true } });
  // `siteChange` emits 'website' when what it was to change is gone.
  useRefreshListener('website', record.refresh);
  return (
    <Page backgroundColor={colors.bg}>
      {isShared(params) ? (
        <LentSite record={record} goBack={navigation.goBack} />
      ) : (
        <OwnSite record={record} miniType={miniType} goBack={navigation.goBack} />
      )}
    </Page>
  );
}
