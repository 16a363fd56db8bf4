/*
 * Offers the feature groups as tiles, each paired with an icon once when the module loads, and
 * leaves the choice itself to the caller.
 */
import BookOpen from 'lucide-react-native/icons/book-open';
import Bot from 'lucide-react-native/icons/bot';
import Briefcase from 'lucide-react-native/icons/briefcase';
import Building2 from 'lucide-react-native/icons/building-2';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Footprints from 'lucide-react-native/icons/footprints';
import House from 'lucide-react-native/icons/house';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import Megaphone from 'lucide-react-native/icons/megaphone';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Stamp from 'lucide-react-native/icons/stamp';
import Star from 'lucide-react-native/icons/star';
import { featureGroups } from '@/api/record/organization/company';
import { ChoiceTiles } from './ChoiceTiles';

/** In the order of `featureGroups`. */
const icons = [
  Building2,
  House,
  Megaphone,
  MapPinned,
  Bot,
  BookOpen,
  Newspaper,
  Stamp,
  Footprints,
  Briefcase,
  CalendarCheck,
  Star,
] as const;

/**
 * Pairs by position: group 0 gets `Building2`, group 11 `Star`, and a group past the twelve icons
 * gets `Star` as well. A group inserted in the middle of `featureGroups` needs an icon at the same
 * place, or the ones after it get their neighbours' icons.
 */
const choices = featureGroups.map((group, i) => ({ ...group, icon: icons[i] ?? Star }));

interface FeaturePickerProps {
  chosen: readonly string[];
  onChange(chosen: string[]): void;
}

/** Chooses the features that a company may use. */
export const FeaturePicker = (props: FeaturePickerProps) => <ChoiceTiles columns={4} choices={choices} {...props} />;
