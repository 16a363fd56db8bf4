import type { LucideIcon } from 'lucide-react-native';
import type { Navigation } from '@/components/ui/screen/route';

/** Opens what an entry of the menu leads to; missing where that isn't built yet. */
export type OpenPage = ((navigation: Navigation) => void) | undefined;

/** Opens an entry, or says "开发中.." where nothing is built yet. */
export type GotoPage = (open: OpenPage) => void;

export interface MineEntry {
  label: string;
  icon: LucideIcon;
  open?: OpenPage;
}
