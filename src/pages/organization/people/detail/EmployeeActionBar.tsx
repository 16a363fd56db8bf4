/*
 * Provides the two foot bars of an employee's detail screen, one for a colleague and one for
 * oneself. For a colleague it appoints or dismisses a department manager and leads to the edit
 * screen if the right allows it. The bar keeps no copy of the employee: after an appointment it
 * emits a refresh, and the label changes once a new record is passed in. One's own bar has just
 * the edit button and asks for no right.
 */
import { useNavigation } from '@react-navigation/native';
import type { LucideIcon } from 'lucide-react-native';
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import CircleStar from 'lucide-react-native/icons/circle-star';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeDetail } from '@/api/record/organization/employeeDetail';
import { Button } from '@/components/ui/button/Button';
import { notYet } from '@/components/ui/notYet';
import { FootBar } from '@/components/ui/screen/FootBar';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { usePermission } from '@/store/rights';
import { useWrite } from '@/store/useWrite';
import { editRight, employeeMenu } from '../rights';

/** What can be done with a colleague. */
export function EmployeeActionBar({ employee }: { employee: EmployeeDetail }) {
  // isDeptManager decides both the label of the appoint button and what it sends.
  const { employeeId, departmentId, isDeptManager } = employee;
  const { push } = useNavigation<Navigation>();
  // While writing is true the appoint button is disabled. Until the record is reloaded a second
  // press would only send the same request again.
  const { write, writing } = useWrite();
  // Somebody without a department is in none that a right may be limited to.
  const scope = { ...editRight, depts: [departmentId ?? ''], empId: employeeId };
  // The scope names the department and the employee, so the answer holds for this colleague and
  // not for editing in general.
  const canEdit = usePermission(employeeMenu, scope);

  // Sends the opposite of the present state: a manager gives isAppoint false, and anybody else,
  // also with the flag missing, gives true. If no answer came, the server may still have made the
  // change, so the list is reloaded then too. A plain refusal changes nothing and emits nothing.
  const appoint = () =>
    write({
      fetchName: 'setDeptManager',
      params: { employeeId, isAppoint: !isDeptManager },
      // Reloads the list of employees, which updates by itself only after its own buttons.
      final: (ok, isUnanswered) => (ok || isUnanswered) && emitRefresh('employee'),
    });

  // canEdit is used three times, for the press, the fill and the text colour, which have to change
  // together.
  return (
    <Bar>
      <IconAction icon={CircleStar} label="基础分" onPress={notYet} />
      <IconAction icon={ArrowLeftRight} label="调离" onPress={notYet} />
      <IconAction icon={BadgeCheck} label={isDeptManager ? '卸任' : '委任'} disabled={writing} onPress={appoint} />
      <View style={styles.pair}>
        <Touch style={styles.half} onPress={notYet}>
          <Txt color="primary">数据转移</Txt>
        </Touch>
        <Touch
          disabled={!canEdit}
          style={[styles.half, canEdit ? styles.filled : styles.greyed]}
          onPress={() => push('EmployeeEdit', { employeeId })}
        >
          <Txt color={canEdit ? 'cf' : 'c9'}>编辑</Txt>
        </Touch>
      </View>
    </Bar>
  );
}

/** What everybody can do with their own record. */
export function OwnActionBar() {
  // Passes self instead of an employeeId, which is how the edit screen can tell one's own record
  // from a colleague's.
  const { push } = useNavigation<Navigation>();
  return (
    <Bar>
      <Button square label="编辑" style={styles.own} onPress={() => push('EmployeeEdit', { self: true })} />
    </Bar>
  );
}

/**
 * Shared by both bars, so they have the same height and margins.
 */
function Bar({ children }: { children: ReactNode }) {
  return <FootBar style={styles.bar}>{children}</FootBar>;
}

interface IconActionProps {
  icon: LucideIcon;
  label: string;
  /**
   * Left out, the action can be pressed.
   */
  disabled?: boolean;
  onPress(): void;
}

/**
 * The icon is renamed to Icon because JSX takes a lower-case tag for a built-in element, not for a
 * variable.
 */
const IconAction = ({ icon: Icon, label, disabled, onPress }: IconActionProps) => (
  <Touch disabled={disabled} style={styles.action} onPress={onPress}>
    <Icon size={18} color={colors.c6} />
    <Txt size={10} color="c6">
      {label}
    </Txt>
  </Touch>
);

/**
 * The pair is 40 high with a radius of 20, which makes it a pill. Its hidden overflow cuts the
 * fill of the right half to that shape.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: spacings.page,
  },
  action: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center', gap: 4 },
  pair: {
    flex: 1,
    flexDirection: 'row',
    height: 40,
    marginLeft: 10,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.bg2,
    overflow: 'hidden',
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  filled: { backgroundColor: colors.bg1 },
  greyed: { backgroundColor: colors.ce },
  own: { flex: 1 },
});
