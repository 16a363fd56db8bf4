/*
 * Shows a grid of entries to the attendance features. The `entries` table drives it: a tap hands
 * the navigation to the entry's `open`, or calls `notYet` where there is none. The first four lead
 * to the same screen and differ only in the type number they push, which selects the form there.
 */
import { useNavigation } from '@react-navigation/native';
import type { LucideIcon } from 'lucide-react-native';
import AlarmClockCheck from 'lucide-react-native/icons/alarm-clock-check';
import CalendarOff from 'lucide-react-native/icons/calendar-off';
import ClipboardClock from 'lucide-react-native/icons/clipboard-clock';
import FileText from 'lucide-react-native/icons/file-text';
import Handshake from 'lucide-react-native/icons/handshake';
import Plane from 'lucide-react-native/icons/plane';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Route from 'lucide-react-native/icons/route';
import Settings from 'lucide-react-native/icons/settings';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { spacings } from '@/components/ui/theme';

/**
 * The label is both the text and the React key, so it has to be unique.
 */
interface Entry {
  label: string;
  icon: LucideIcon;
  color: string;
  /** Missing where there is nothing to open yet. */
  open?(navigation: Navigation): void;
}

/**
 * Stands outside the component, where hooks can't be called; that is why `open` is given the
 * navigation as an argument.
 */
const entries: Entry[] = [
  {
    label: '请假',
    icon: CalendarOff,
    color: '#3DA6FF',
    // `push` can be taken off the object because React Navigation's actions don't rely on `this`.
    // It puts a new screen on the stack, so going back returns here.
    open: ({ push }) => push('AddAttendanceForm', { type: 1 }),
  },
  { label: '出差', icon: Plane, color: '#36C5A8', open: ({ push }) => push('AddAttendanceForm', { type: 2 }) },
  {
    label: '补卡',
    icon: AlarmClockCheck,
    color: '#FFA340',
    open: ({ push }) => push('AddAttendanceForm', { type: 3 }),
  },
  {
    label: '费用报销',
    icon: ReceiptText,
    color: '#FF7D6B',
    // Type 4 opens `ExpenseForm` under the title 费用报销; the numbers have to match the keys of
    // `formTypes`.
    open: ({ push }) => push('AddAttendanceForm', { type: 4 }),
  },
  { label: '打卡轨迹', icon: Route, color: '#8B7BFF' },
  { label: '协同配合', icon: Handshake, color: '#36C5A8' },
  { label: '申请记录', icon: FileText, color: '#3DA6FF', open: ({ push }) => push('AttendanceForm') },
  { label: '考勤记录', icon: ClipboardClock, color: '#FFA340', open: ({ push }) => push('AttendanceLog') },
  { label: '异常记录', icon: TriangleAlert, color: '#FF7D6B' },
  { label: '考勤设置', icon: Settings, color: '#8B7BFF', open: ({ push }) => push('AttendanceSetting') },
];

/**
 * In the loop `icon` is renamed to `Icon`, as JSX would take the lower-case name for a built-in
 * element.
 */
export function AttendanceWorkbench() {
  // The type argument is a promise to the compiler and isn't checked at run time: the grid has to
  // be rendered inside a stack navigator, which provides `push`.
  const navigation = useNavigation<Navigation>();
  return (
    <Card apart style={styles.card}>
      <Txt size={16} bold>
        工作台
      </Txt>
      <View style={styles.grid}>
        {entries.map(({ label, icon: Icon, color, open }) => (
          <Touch key={label} style={styles.entry} onPress={() => (open ? open(navigation) : notYet())}>
            <Icon size={30} color={color} strokeWidth={1.6} />
            <Txt size={12} numberOfLines={1}>
              {label}
            </Txt>
          </Touch>
        ))}
      </View>
    </Card>
  );
}

/**
 * Four entries of 25% fill a row, so ten make rows of 4, 4 and 2. Only `rowGap` is set: a gap
 * between columns would exceed 100% and push the fourth entry down.
 */
const styles = StyleSheet.create({
  card: { marginTop: spacings.page, padding: spacings.page },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, marginTop: spacings.page },
  entry: { width: '25%', alignItems: 'center', gap: 8 },
});
