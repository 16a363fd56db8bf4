/*
 * The foot bar under the customers found for a visitor: a box that chooses all or none, and three
 * actions on the choice. The parent owns the selection, and this component reads it and asks for
 * changes through `setSelected`. Linking takes exactly one customer, while the AI call and the
 * group call take one or more. A choice that doesn't fit is answered with a toast.
 */
import { useNavigation } from '@react-navigation/native';
import Bot from 'lucide-react-native/icons/bot';
import Link from 'lucide-react-native/icons/link';
import PhoneForwarded from 'lucide-react-native/icons/phone-forwarded';
import Square from 'lucide-react-native/icons/square';
import SquareCheck from 'lucide-react-native/icons/square-check';
import SquareMinus from 'lucide-react-native/icons/square-minus';
import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { FootBar } from '@/components/ui/screen/FootBar';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';

interface SuspectCustomerActionsProps {
  /** Numbers of all customers who were found, and of those who are chosen. */
  total: string[];
  selected: string[];
  /**
   * Receives the whole new selection and not a single change.
   */
  setSelected(selected: string[]): void;
  isRelated: boolean;
  /** The visitor is being linked with a customer. */
  busy: boolean;
  relate(myCustomerNo: string): void;
  callGroup(numbers: string[]): void;
}

/** What can be done with the customers who were chosen. */
export function SuspectCustomerActions({ total, selected, setSelected, ...props }: SuspectCustomerActionsProps) {
  const navigation = useNavigation<Navigation>();
  // Compares only the lengths, so `selected` must be a subset of `total` without duplicates. Two
  // empty lists also count as all, but then the box isn't drawn.
  const isAll = selected.length === total.length;
  // The box has three states: with 5 found, 0 chosen is empty, 2 is a minus and 5 is a check.
  const SomeMark = selected.length ? SquareMinus : Square;
  const Mark = isAll ? SquareCheck : SomeMark;
  const [first, ...others] = selected;

  // Refuses none and several with different toasts; the button's colour below follows the same
  // condition.
  const relate = () => {
    if (!first) Toast.show('请选择关联的客源');
    else if (others.length) Toast.show('只能关联一个客源');
    else props.relate(first);
  };
  // Wraps an action into a press handler that reads the selection of the current render and
  // doesn't run the action while nothing is chosen.
  const withChosen = (act: (numbers: string[]) => void) => () =>
    first ? act(selected) : Toast.show('请至少选择一个客户');
  // A tap on a partial selection chooses all, and only a full one is cleared. Linking loses its
  // handler while a link is under way or once the visitor is related, which prevents a second
  // request from here; the calls remain possible.
  return (
    <FootBar>
      {total.length > 0 && (
        <Touch style={styles.all} onPress={() => setSelected(isAll ? [] : total)}>
          <Mark size={18} color={first ? colors.primary : colors.cc} />
          <Txt>全选({total.length})</Txt>
          {first && (
            <Txt size={12} color="c9">
              已选{selected.length}个疑似客户
            </Txt>
          )}
        </Touch>
      )}
      <CardActions>
        <CardAction
          icon={Link}
          label="关联客户"
          color={first && !others.length ? 'primary' : 'c6'}
          onPress={props.isRelated || props.busy ? undefined : relate}
        />
        <CardAction
          icon={Bot}
          label="AI拨打"
          onPress={withChosen((myCustomerNos) => navigation.push('AddAIMission', { myCustomerNos }))}
        />
        <CardAction icon={PhoneForwarded} label="群呼" onPress={withChosen(props.callGroup)} />
      </CardActions>
    </FootBar>
  );
}

const styles = StyleSheet.create({
  all: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 40, paddingHorizontal: spacings.page },
});
