/*
 * Draws a row of labelled icons that lead to actions for one customer. The actions are a list of
 * tuples, and the rendering below goes through it without knowing any of them, so a new shortcut
 * needs just one more entry. Those with a handler open a page through the navigation; the others
 * share a common fallback.
 */
import { useNavigation } from '@react-navigation/native';
import type { LucideIcon } from 'lucide-react-native';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Footprints from 'lucide-react-native/icons/footprints';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import { StyleSheet } from 'react-native';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import { Card } from '@/components/ui/Card';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { takeCustomer } from '../takeCustomer';

/** A row of shortcuts, some of which aren't built yet. */
export function CustomerActionRow({ customer }: { customer: CustomerDetail }) {
  const { myCustomerNo } = customer;
  const navigation = useNavigation<Navigation>();
  // The third element may be missing, and `notYet` then takes its place: "写跟进" opens its page,
  // while "转让客户" calls `notYet`. The list is built on each render because the handlers use the
  // current customer and navigation.
  const actions: [label: string, icon: LucideIcon, onPress?: () => void][] = [
    ['约带看', CalendarCheck],
    ['录带看', Footprints, () => navigation.push('AddTake', { myCustomerNo, customer: takeCustomer(customer) })],
    ['写跟进', NotebookPen, () => navigation.push('WriteFollow', { myCustomerNo })],
    ['转让客户', UserRoundPlus],
    ['沟通训练', MessagesSquare],
  ];
  // The label is also the React key, so two shortcuts mustn't share one.
  return (
    <Card style={styles.card}>
      {actions.map(([label, Icon, onPress]) => (
        <Touch key={label} style={styles.action} onPress={onPress ?? notYet}>
          <Icon size={24} color={colors.primary} />
          <Txt size={10} color="c6">
            {label}
          </Txt>
        </Touch>
      ))}
    </Card>
  );
}

/**
 * `flex: 1` shares the width equally, so the icons keep even distances however many shortcuts
 * there are.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: spacings.page,
    marginTop: spacings.card,
    paddingVertical: 12,
  },
  action: { flex: 1, alignItems: 'center', gap: 6 },
});
