import { ListTabs } from '@/components/list/ListTabs';
import { TabFrame } from '@/components/list/TabFrame';
import { BottomTabBar } from '@/components/ui/tab/BottomTabBar';
import { marketingTabs } from './marketingTabs';

/** The tabs of the firm's search advertising. A tab is drawn when it is first opened, and then kept. */
export const Marketing = () => (
  <ListTabs
    frame={TabFrame}
    tabs={marketingTabs}
    tabBar={(props) => <BottomTabBar {...props} tabs={marketingTabs} />}
  />
);
