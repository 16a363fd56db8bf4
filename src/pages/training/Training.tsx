import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { ListSkeleton } from '@/components/list/skeleton/ListSkeleton';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { Page } from '@/components/ui/screen/Page';
import { lazyScreen } from '@/components/ui/screen/route';
import { tabOptions } from '@/components/ui/screen/tabOptions';
import { colors } from '@/components/ui/theme';
import { TrainingTabBar } from './TrainingTabBar';

const Tab = createBottomTabNavigator();

const screens = {
  Home: lazyScreen<object>(() => import('./home/TrainingHomeTab').then((m) => m.TrainingHomeTab)),
  Course: lazyScreen<object>(() => import('./catalogue/CourseCatalogueTab').then((m) => m.CourseCatalogueTab)),
  Statistics: lazyScreen<object>(() => import('./LearningStatisticsTab').then((m) => m.LearningStatisticsTab)),
};

/** Where courses are found; its tabs are made when first shown, and kept. */
export const Training = () => (
  <Page immersion backgroundColor={colors.bg}>
    <Tab.Navigator
      backBehavior="none"
      tabBar={({ state, navigation }) => (
        <TrainingTabBar active={state.routes[state.index]?.name} show={(tab) => navigation.navigate(tab)} />
      )}
      screenOptions={tabOptions}
      screenLayout={({ route, children }) => (
        <LoadBoundary name={route.name} loading={<ListSkeleton />}>
          {children}
        </LoadBoundary>
      )}
    >
      {Object.entries(screens).map(([name, screen]) => (
        <Tab.Screen key={name} name={name} component={screen} />
      ))}
    </Tab.Navigator>
  </Page>
);
