import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { TabFrame } from '@/components/list/TabFrame';
import { BottomTabBar } from '@/components/ui/tab/BottomTabBar';
import { tabOptions } from '@/components/ui/tab/tabOptions';
import { marketingTabs } from './marketingTabs';

const Tab = createBottomTabNavigator();

/** The firm's search advertising; each tab is made when first shown, and kept. */
export const Marketing = () => (
  <Tab.Navigator
    backBehavior="none"
    tabBar={(props) => <BottomTabBar {...props} tabs={marketingTabs} />}
    screenOptions={tabOptions}
    screenLayout={TabFrame}
  >
    {marketingTabs.map(({ key, label, screen }) => (
      <Tab.Screen key={key} name={key} options={{ title: label }} component={screen} />
    ))}
  </Tab.Navigator>
);
