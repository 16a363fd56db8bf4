/*
 * Lists the tabs of the main-business screen in array order, each with a key, a label and a
 * component. Each `import()` stands inside a function, so a list's module is asked for only when
 * that function runs.
 */
import type { ComponentType } from 'react';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';

export interface MainServiceTab {
  /**
   * A new tab needs its key here and an entry in the array. The compiler rejects an unknown key
   * but doesn't notice one without an entry.
   */
  key: 'Cornucopia' | 'Customer' | 'NewHouse' | 'Community' | 'SecondHouse';
  label: string;
  /** Gets the parameters for its list from the navigator. */
  screen: ComponentType<object>;
}

/** The lists of the main-business screen. */
export const mainServiceTabs: readonly MainServiceTab[] = [
  {
    key: 'Cornucopia',
    label: '聚宝盆',
    screen: lazyComponent<object>(() => import('./pool/CornucopiaList').then((m) => m.CornucopiaList)),
  },
  {
    key: 'Customer',
    label: '客户',
    screen: lazyComponent<object>(() =>
      import('@/components/record/customer/list/CustomerList').then((m) => m.CustomerList),
    ),
  },
  {
    key: 'NewHouse',
    label: '新房',
    screen: lazyComponent<object>(() =>
      import('@/components/record/newHouse/NewHouseList').then((m) => m.NewHouseList),
    ),
  },
  {
    key: 'Community',
    label: '小区',
    screen: lazyComponent<object>(() =>
      import('@/components/record/community/CommunityList').then((m) => m.CommunityList),
    ),
  },
  {
    key: 'SecondHouse',
    label: '二手房',
    screen: lazyComponent<object>(() =>
      import('@/components/record/secondHouse/SecondHouseList').then((m) => m.SecondHouseList),
    ),
  },
];
