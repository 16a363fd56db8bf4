/*
 * Draws a row of buttons from a list of keys. Each key looks up its label, icon and color in one
 * table, and a press passes the key to the caller's handler, or calls notYet where there is none.
 */
import type { LucideIcon } from 'lucide-react-native';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import Trash2 from 'lucide-react-native/icons/trash-2';
import Undo2 from 'lucide-react-native/icons/undo-2';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { notYet } from '@/components/ui/notYet';
import type { Color } from '@/components/ui/theme';

/**
 * Checked with satisfies rather than given a type, so that the keys stay literal and CardButtonKey
 * can be derived from them. A new entry here is thus at once a valid key.
 */
const buttons = {
  sendBack: { label: '退回', icon: Undo2, color: 'primary' },
  recycle: { label: '回收', icon: Undo2, color: 'primary' },
  renew: { label: '到期日', icon: CalendarClock, color: 'primary' },
  delete: { label: '删除', icon: Trash2, color: 'red' },
  distribute: { label: '分配', icon: UserPlus, color: 'primary' },
} satisfies Record<string, { label: string; icon: LucideIcon; color: Color }>;

export type CardButtonKey = keyof typeof buttons;

interface CardActionButtonsProps {
  btns: readonly CardButtonKey[];
  /** Missing where nothing is built behind them. */
  handleAction?(key: CardButtonKey): void;
}

/** What can be done with a seat or a number, at the foot of its card. */
export function CardActionButtons({ btns, handleAction }: CardActionButtonsProps) {
  // Without buttons the whole foot is left out, not drawn empty.
  if (!btns.length) return null;
  return (
    <CardActions>
      {btns.map((key) => (
        <CardAction key={key} {...buttons[key]} onPress={() => (handleAction ? handleAction(key) : notYet())} />
      ))}
    </CardActions>
  );
}
