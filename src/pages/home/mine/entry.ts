import type { LucideIcon } from 'lucide-react-native';
import type { Navigation } from '@/components/ui/screen/route';

/** Absent as long as nothing is built behind an entry. */
export type OpenPage = ((navigation: Navigation) => void) | undefined;

/** Opens it, or tells that it isn't there yet. */
export type GotoPage = (open: OpenPage) => void;

export interface MineEntry {
  label: string;
  icon: LucideIcon;
  open?: OpenPage;
}
