/*
 * Lists the pages on which a company presents itself, each with a label, an icon and a function
 * that opens it. The caller hands over its navigation and the route parameters, and the entry
 * decides on the route. The plain texts share the 'About' route and differ only in `field`.
 */
import type { LucideIcon } from 'lucide-react-native';
import Building2 from 'lucide-react-native/icons/building-2';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import Contact from 'lucide-react-native/icons/contact';
import FileLock from 'lucide-react-native/icons/file-lock';
import Sparkles from 'lucide-react-native/icons/sparkles';
import type { Navigation } from '@/components/ui/screen/route';

type Routes = ReactNavigation.RootParamList;
/**
 * `open` takes `push` off the object and calls it on its own, so it mustn't depend on `this`.
 */
type Pushing = Pick<Navigation, 'push'>;

interface CompanyPage {
  label: string;
  icon: LucideIcon;
  /** The company's own page, or that of one of its sites. */
  open(navigation: Pushing, page: Routes['Events']): void;
}

/**
 * Makes the `open` of one text: with 'aboutContext' it pushes 'About' with the page's parameters
 * plus `field: 'aboutContext'`.
 */
const openText =
  (field: Extract<Routes['About'], { field: string }>['field']): CompanyPage['open'] =>
  ({ push }, page) =>
    push('About', { ...page, field });

/** The pages on which a company presents itself. */
export const companyPages: readonly CompanyPage[] = [
  { label: '关于我们', icon: Building2, open: openText('aboutContext') },
  { label: '我们的梦想', icon: Sparkles, open: openText('ourdreamContext') },
  { label: '大事记', icon: CalendarClock, open: ({ push }, page) => push('Events', page) },
  { label: '联系我们', icon: Contact, open: ({ push }, page) => push('ContactUs', page) },
  { label: '隐私声明', icon: FileLock, open: openText('privacyContext') },
];
