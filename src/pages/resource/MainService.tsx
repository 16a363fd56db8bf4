import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { ListSkeleton } from '@/components/list/skeleton/ListSkeleton';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { tabOptions } from '@/components/ui/screen/tabOptions';
import { colors } from '@/components/ui/theme';
import { MainServiceHeader } from './MainServiceHeader';
import { mainServiceTabs } from './mainServiceTabs';

const Tab = createBottomTabNavigator();

/** The lists that an agent works with all day; each is made when first shown, and kept. */
export function MainService({ route }: ScreenProps<'MainService'>) {
  return (
    <Page immersion backgroundColor={colors.bg}>
      <MainServiceHeader active={route.params?.screen} />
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
        {mainServiceTabs.map(({ key, screen }) => screen && <Tab.Screen key={key} name={key} component={screen} />)}
      </Tab.Navigator>
    </Page>
  );
}
