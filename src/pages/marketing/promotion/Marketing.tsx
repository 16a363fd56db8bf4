import { ListTabs } from '@/components/list/ListTabs';
import { TabFrame } from '@/components/list/TabFrame';
import { BottomTabBar } from '@/components/ui/tab/BottomTabBar';
import { marketingTabs } from './marketingTabs';

/** The firm's search advertising; each tab is made when first shown, and kept. */
export const Marketing = () => (
  <ListTabs
    frame={TabFrame}
    tabs={marketingTabs}
    tabBar={(props) => <BottomTabBar {...props} tabs={marketingTabs} />}
  />
);
