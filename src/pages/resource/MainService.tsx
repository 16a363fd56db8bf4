import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { menuConfig } from '@/api/appConfig';
import { ListSkeleton } from '@/components/list/skeleton/ListSkeleton';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { tabOptions } from '@/components/ui/tab/tabOptions';
import { colors } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { MainServiceHeader } from './MainServiceHeader';
import { mainServiceTabs } from './mainServiceTabs';

const Tab = createBottomTabNavigator();

/** The lists that an agent works with all day; each is made when first shown, and kept. */
export function MainService({ route }: ScreenProps<'MainService'>) {
  const seesLeads = usePermission(menuConfig.cornucopia);
  const tabs = mainServiceTabs.filter(({ key }) => key !== 'Cornucopia' || seesLeads);
  const active = tabs.find(({ key }) => key === route.params?.screen) ?? tabs[0];
  return (
    <Page immersion backgroundColor={colors.bg}>
      <MainServiceHeader tabs={tabs} active={active?.key} />
      <Tab.Navigator
        backBehavior="none"
        tabBar={() => null}
        screenOptions={tabOptions}
        screenLayout={({ route, children }) => (
          <LoadBoundary name={route.name} loading={<ListSkeleton />}>
            {children}
          </LoadBoundary>
        )}
      >
        {tabs.map(({ key, screen }) => (
          <Tab.Screen key={key} name={key} component={screen} />
        ))}
      </Tab.Navigator>
    </Page>
  );
}
