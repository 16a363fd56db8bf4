/*
 * Shows an agent's lists one at a time under a shared header. The route's screen parameter decides
 * which tab the header marks, and a press there navigates back to this route with another key.
 */
import { menuConfig } from '@/api/appConfig';
import { ListTabs } from '@/components/list/ListTabs';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { MainServiceHeader } from './MainServiceHeader';
import { mainServiceTabs } from './mainServiceTabs';

/** The tabs with an agent's main lists. Each list is made when first shown, and kept. */
export function MainService({ route }: ScreenProps<'MainService'>) {
  const seesLeads = usePermission(menuConfig.cornucopia);
  const tabs = mainServiceTabs.filter(({ key }) => key !== 'Cornucopia' || seesLeads);
  // A missing key, or Cornucopia without its permission, falls back to the first tab left. With no
  // tabs left this is undefined.
  const active = tabs.find(({ key }) => key === route.params?.screen) ?? tabs[0];
  return (
    <Page immersion backgroundColor={colors.bg}>
      <MainServiceHeader tabs={tabs} active={active?.key} />
      <ListTabs tabs={tabs} tabBar={() => null} />
    </Page>
  );
}
