/*
 * Describes the marketing tabs as data: a key, a label, an icon and a screen for each. Every
 * screen sits behind a dynamic import, so its module is requested only when the loader given to
 * `lazyComponent` runs. The `then` picks the named export out of the loaded module.
 */
import type { LucideIcon } from 'lucide-react-native';
import ChartLine from 'lucide-react-native/icons/chart-line';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import House from 'lucide-react-native/icons/house';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import Search from 'lucide-react-native/icons/search';
import type { ComponentType } from 'react';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import type { ReportStart } from '../routes';

/**
 * A screen may be given a route with a `ReportStart`. The tabs typed `lazyComponent<object>` still
 * fit, because a component that asks for no particular props accepts these too.
 */
interface MarketingTab {
  key: 'Report' | 'Plan' | 'Unit' | 'Keyword' | 'Idea';
  label: string;
  icon: LucideIcon;
  screen: ComponentType<{ route?: { params?: ReportStart } }>;
}

export const marketingTabs: readonly MarketingTab[] = [
  {
    key: 'Report',
    label: '报表',
    icon: ChartLine,
    screen: lazyComponent(() => import('./report/ReportTab').then((m) => m.ReportTab)),
  },
  {
    key: 'Plan',
    label: '计划',
    icon: ClipboardList,
    screen: lazyComponent<object>(() => import('./plan/PlanTab').then((m) => m.PlanTab)),
  },
  {
    key: 'Unit',
    label: '单元',
    icon: House,
    screen: lazyComponent<object>(() => import('./unit/UnitTab').then((m) => m.UnitTab)),
  },
  {
    key: 'Keyword',
    label: '关键词',
    icon: Search,
    screen: lazyComponent<object>(() => import('./keyword/KeywordTab').then((m) => m.KeywordTab)),
  },
  {
    key: 'Idea',
    label: '创意',
    icon: Lightbulb,
    screen: lazyComponent<object>(() => import('./idea/IdeaTab').then((m) => m.IdeaTab)),
  },
];
