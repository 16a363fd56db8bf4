/*
 * Puts the tabs of the training area into one page. The same list goes to `ListTabs`, which gets
 * the screens from it, and to `BottomTabBar`, so that both agree on keys and order.
 */
import BookOpen from 'lucide-react-native/icons/book-open';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import { ListTabs } from '@/components/list/ListTabs';
import { TabFrame } from '@/components/list/TabFrame';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { Page } from '@/components/ui/screen/Page';
import { BottomTabBar } from '@/components/ui/tab/BottomTabBar';
import { colors } from '@/components/ui/theme';

/**
 * Each screen is imported inside a function, so its module isn't loaded together with this page.
 * The modules export by name, which is why `then` picks the component out.
 */
const tabs = [
  {
    key: 'Home',
    label: 'Tesmora学堂',
    icon: GraduationCap,
    screen: lazyComponent<object>(() => import('./home/TrainingHomeTab').then((m) => m.TrainingHomeTab)),
  },
  {
    key: 'Course',
    label: '课程',
    icon: BookOpen,
    screen: lazyComponent<object>(() => import('./catalogue/CourseCatalogueTab').then((m) => m.CourseCatalogueTab)),
  },
  {
    key: 'Statistics',
    label: '统计',
    icon: ChartColumn,
    screen: lazyComponent<object>(() => import('./LearningStatisticsTab').then((m) => m.LearningStatisticsTab)),
  },
] as const;

/** The start of the training area. Its tabs are made when first shown, and kept. */
export const Training = () => (
  <Page immersion backgroundColor={colors.bg}>
    <ListTabs frame={TabFrame} tabs={tabs} tabBar={(props) => <BottomTabBar {...props} tabs={tabs} />} />
  </Page>
);
