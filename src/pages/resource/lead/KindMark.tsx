/*
 * Draws the icon for a kind of lead in the colour that its caller passes. The kind arrives as a
 * plain string, so it is looked up in a table typed by the known kinds, with a general person icon
 * for whatever the table lacks.
 */
import type { LucideIcon } from 'lucide-react-native';
import Calculator from 'lucide-react-native/icons/calculator';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Globe from 'lucide-react-native/icons/globe';
import Handshake from 'lucide-react-native/icons/handshake';
import House from 'lucide-react-native/icons/house';
import KeyRound from 'lucide-react-native/icons/key-round';
import PhoneIncoming from 'lucide-react-native/icons/phone-incoming';
import PhoneOutgoing from 'lucide-react-native/icons/phone-outgoing';
import Search from 'lucide-react-native/icons/search';
import UserRound from 'lucide-react-native/icons/user-round';
import UserRoundSearch from 'lucide-react-native/icons/user-round-search';
import type { LeadType } from '@/api/record/resource/leadKinds';

/**
 * As a full `Record` over `LeadType`, the table fails the type check when a kind is added there
 * without an icon here.
 */
const marks: Record<LeadType, LucideIcon> = {
  call: PhoneOutgoing,
  called: PhoneIncoming,
  subscribe: CalendarCheck,
  website: Globe,
  resource: UserRoundSearch,
  join: Handshake,
  sale: House,
  buy: Search,
  toRent: KeyRound,
  rent: Search,
  estimate: Calculator,
};

/** Stands before the name of a kind of lead. */
export function KindMark({ type, color }: { type: string; color: string }) {
  // `Object.hasOwn` keeps inherited names out: a type such as 'toString' gets `UserRound` and not
  // a function of the prototype.
  const Icon = Object.hasOwn(marks, type) ? marks[type as LeadType] : UserRound;
  return <Icon size={16} color={color} />;
}
