import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContext } from '@react-navigation/native';
import type { ComponentType, ContextType, ReactElement, ReactNode } from 'react';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { onlyInFront } from '@/components/ui/screen/onlyInFront';
import { tabOptions } from '@/components/ui/tab/tabOptions';
import { ListSkeleton } from './skeleton/ListSkeleton';
import type { TabFrameProps } from './TabFrame';

interface ListTabsProps {
  tabs: readonly { key: string; label: string; screen: ComponentType<object> }[];
  tabBar(props: BottomTabBarProps): ReactNode;
  /** Around each tab; `TabFrame` where they have headers of their own. */
  frame?(props: TabFrameProps): ReactElement;
}

const Tab = createBottomTabNavigator();
type Tab = ContextType<typeof NavigationContext> & object;

/** Lists side by side, of which one shows; each is made when first shown, and kept. */
export const ListTabs = ({ tabs, tabBar, frame = PlainFrame }: ListTabsProps) => (
  <Tab.Navigator
    backBehavior="none"
    tabBar={tabBar}
    screenOptions={tabOptions}
    screenLayout={(tab) => <TabNavigation navigation={tab.navigation}>{frame(tab)}</TabNavigation>}
  >
    {tabs.map(({ key, label, screen }) => (
      <Tab.Screen key={key} name={key} options={{ title: label }} component={screen} />
    ))}
  </Tab.Navigator>
);

/** A component, so that it is worked out once for each tab. */
const TabNavigation = ({ navigation, children }: { navigation: Tab; children: ReactNode }) => (
  <NavigationContext value={onlyInFront(navigation)}>{children}</NavigationContext>
);

const PlainFrame = ({ route, children }: TabFrameProps) => (
  <LoadBoundary name={route.name} loading={<ListSkeleton />}>
    {children}
  </LoadBoundary>
);
