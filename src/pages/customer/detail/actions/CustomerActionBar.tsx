/*
 * Lays out the foot of a customer's page and starts the actions behind it. Both call buttons share
 * one `ContactNumberSheet`: with a callback it hands the chosen number to `CallMethodSheet`,
 * without one it opens a new AI task itself. The lock button sends its request straight from here,
 * while the reminder button leaves the choice between a new reminder and the existing ones to
 * `useRemindDialog`. In solo mode the lock and AI buttons are left out.
 */
import { useNavigation } from '@react-navigation/native';
import type { LucideIcon } from 'lucide-react-native';
import BellRing from 'lucide-react-native/icons/bell-ring';
import Bot from 'lucide-react-native/icons/bot';
import Lock from 'lucide-react-native/icons/lock';
import LockOpen from 'lucide-react-native/icons/lock-open';
import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import Phone from 'lucide-react-native/icons/phone';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { callSources } from '@/api/record/customer/contact';
import { type CallMethodHandle, CallMethodSheet } from '@/components/call/CallMethodSheet';
import { FootBar } from '@/components/ui/screen/FootBar';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import { type ContactNumberHandle, ContactNumberSheet } from './ContactNumberSheet';
import { useRemindDialog } from './useRemindDialog';

interface CustomerActionBarProps {
  myCustomerNo: string;
  /**
   * Only the lock button depends on this; follow-ups, reminders and calls stay open to users who
   * can't edit.
   */
  editable: boolean;
  /** The employee who has locked the customer, if anybody has. */
  lockingId?: string;
}

/** The buttons for what agents do most: write a follow-up, set a reminder, call. */
export function CustomerActionBar({ myCustomerNo, editable, lockingId }: CustomerActionBarProps) {
  const navigation = useNavigation<Navigation>();
  const isSolo = useAppInfo((info) => info.isSolo);
  // Both sheets are driven through refs, so they must stay mounted below; before that a tap does
  // nothing, because of the optional calls.
  const numbers = useRef<ContactNumberHandle>(null);
  const callSheet = useRef<CallMethodHandle>(null);
  const { write } = useWrite();
  const remind = useRemindDialog(myCustomerNo);

  // Label, icon and request value are chosen together so that they can't disagree. They describe
  // what a tap will do, not the present state: with a `lockingId` the button reads 解锁 and sends 0,
  // without one it reads 锁定 and sends 1.
  const [lockLabel, LockIcon, locking] = lockingId ? (['解锁', LockOpen, 0] as const) : (['锁定', Lock, 1] as const);
  const lock = () => {
    const message = `确认将该客户进行${lockLabel}？`;
    write({
      ask: { message, okText: lockLabel },
      fetchName: 'lockCustomer',
      params: { myCustomerNo, locking },
    });
  };
  // Two steps: the first sheet settles the number, skipping its popup if there is just one, and
  // its callback passes contact and phone type on, with the customer's number as the source of the
  // call.
  const dial = () =>
    numbers.current?.show((chosen) => callSheet.current?.call({ ...chosen, sourceNumber: myCustomerNo }));

  return (
    <FootBar style={styles.bar}>
      {!isSolo && <Action icon={LockIcon} label={lockLabel} disabled={!editable} onPress={lock} />}
      <Action
        icon={NotebookPen}
        label="跟进"
        onPress={() => navigation.push('CustomerFollows', { id: myCustomerNo })}
      />
      <Action icon={BellRing} label="协同提醒" disabled={remind.busy} onPress={remind.open} />
      <View style={styles.calls}>
        <Touch style={[styles.call, isSolo && styles.filled]} onPress={dial}>
          <Phone size={16} color={isSolo ? colors.cf : colors.primary} />
          <Txt color={isSolo ? 'cf' : 'primary'}>一键拨号</Txt>
        </Touch>
        {!isSolo && (
          <Touch style={[styles.call, styles.filled]} onPress={() => numbers.current?.show()}>
            <Bot size={16} color={colors.cf} />
            <Txt color="cf">AI拨打</Txt>
          </Touch>
        )}
      </View>
      {remind.dialog}
      <ContactNumberSheet ref={numbers} myCustomerNo={myCustomerNo} />
      <CallMethodSheet ref={callSheet} sourceType={callSources.customer} />
    </FootBar>
  );
}

/**
 * `disabled` also greys the icon and the label, so the look follows the state without help from
 * the caller.
 */
interface ActionProps {
  icon: LucideIcon;
  label: string;
  disabled?: boolean;
  onPress(): void;
}

const Action = ({ icon: Icon, label, disabled, onPress }: ActionProps) => (
  <Touch disabled={disabled} style={styles.action} onPress={onPress}>
    <Icon size={20} color={disabled ? colors.cc : colors.primary} />
    <Txt size={10} color={disabled ? 'cc' : 'c6'}>
      {label}
    </Txt>
  </Touch>
);

/**
 * Shared by the outline of the call buttons and the filled half, so that the two run into each
 * other as one pill; `overflow: 'hidden'` on `calls` cuts the fill to the round ends.
 */
const strong = '#43ADFF';

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingLeft: 6,
    paddingRight: spacings.page,
  },
  action: { flexGrow: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  calls: {
    flexDirection: 'row',
    minWidth: '50%',
    height: 40,
    marginLeft: 6,
    borderWidth: 1,
    borderColor: strong,
    borderRadius: 20,
    overflow: 'hidden',
  },
  call: {
    flexGrow: 1,
    paddingHorizontal: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  filled: { backgroundColor: strong },
});
