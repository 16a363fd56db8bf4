import type { ComponentType } from 'react';
import type { CustomerListStart } from '@/components/record/customer/list/CustomerList';
import { lazyScreen } from '@/components/ui/screen/route';

interface TabScreenProps {
  route?: { params?: CustomerListStart };
}

type MainServiceTab =
  | { key: 'Cornucopia'; label: string; screen?: undefined }
  | {
      key: 'Customer' | 'NewHouse' | 'Community' | 'SecondHouse';
      label: string;
      screen: ComponentType<TabScreenProps>;
    };

/** The lists of the main-business screen; one without a screen can't be opened yet. */
export const mainServiceTabs: readonly MainServiceTab[] = [
  { key: 'Cornucopia', label: '聚宝盆' },
  {
    key: 'Customer',
    label: '客户',
    screen: lazyScreen(() => import('@/components/record/customer/list/CustomerList').then((m) => m.CustomerList)),
  },
  {
    key: 'NewHouse',
    label: '新房',
    screen: lazyScreen<object>(() => import('@/components/record/newHouse/NewHouseList').then((m) => m.NewHouseList)),
  },
  {
    key: 'Community',
    label: '小区',
    screen: lazyScreen<object>(() =>
      import('@/components/record/community/CommunityList').then((m) => m.CommunityList),
    ),
  },
  {
    key: 'SecondHouse',
    label: '二手房',
    screen: lazyScreen<object>(() =>
      import('@/components/record/secondHouse/SecondHouseList').then((m) => m.SecondHouseList),
    ),
  },
];
