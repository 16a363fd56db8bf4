import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType, ReactNode } from 'react';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { tabOptions } from '@/components/ui/tab/tabOptions';
import { ListSkeleton } from './skeleton/ListSkeleton';

interface ListTabsProps {
  tabs: readonly { key: string; label: string; screen: ComponentType<object> }[];
  tabBar(props: BottomTabBarProps): ReactNode;
}

const Tab = createBottomTabNavigator();

/** Lists side by side, of which one shows; each is made when first shown, and kept. */
export const ListTabs = ({ tabs, tabBar }: ListTabsProps) => (
  <Tab.Navigator
    backBehavior="none"
    tabBar={tabBar}
    screenOptions={tabOptions}
    screenLayout={({ route, children }) => (
      <LoadBoundary name={route.name} loading={<ListSkeleton />}>
        {children}
      </LoadBoundary>
    )}
  >
    {tabs.map(({ key, label, screen }) => (
      <Tab.Screen key={key} name={key} options={{ title: label }} component={screen} />
    ))}
  </Tab.Navigator>
);
