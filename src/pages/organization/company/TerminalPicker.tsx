/*
 * Offers the terminals as tiles, two to a row, each with an icon and a colour of its own, and
 * leaves the choice to the caller.
 */
import AppWindow from 'lucide-react-native/icons/app-window';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Monitor from 'lucide-react-native/icons/monitor';
import Newspaper from 'lucide-react-native/icons/newspaper';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Wallet from 'lucide-react-native/icons/wallet';
import { type Terminal, terminals } from '@/api/record/organization/company';
import { ChoiceTiles } from './ChoiceTiles';

/**
 * The `Record` makes the compiler ask for an entry as soon as `Terminal` gets a new member. With a
 * fixed colour the icon looks the same chosen or not, so the border, background, label and tick
 * show the choice.
 */
const drawn: Record<Terminal, { icon: typeof Monitor; color: string }> = {
  pc: { icon: Monitor, color: '#5B8FF9' },
  mobile: { icon: Smartphone, color: '#FF9845' },
  baidu: { icon: AppWindow, color: '#3A5BE0' },
  wechat: { icon: MessageCircle, color: '#2DBE60' },
  toutiao: { icon: Newspaper, color: '#F04142' },
  alipay: { icon: Wallet, color: '#1677FF' },
};

const choices = terminals.map((terminal) => ({ ...terminal, ...drawn[terminal.key] }));

interface TerminalPickerProps {
  chosen: readonly string[];
  onChange(chosen: string[]): void;
}

/** Chooses the sites and mini programs on which customers see a company's houses. */
export const TerminalPicker = (props: TerminalPickerProps) => <ChoiceTiles columns={2} choices={choices} {...props} />;
