/*
 * Draws a dialog that its parent opens through a ref: `show` stores what to say and, after
 * `delay`, makes it visible. The content is a title, a description, a list of customers, a list of
 * employees and a button, and apart from the title each part is drawn only if the action has it. A
 * press on a customer closes the notice and opens that customer's page; employees can't be
 * pressed. The text and the visibility are separate state, so closing doesn't clear the text.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContactBase } from '@/api/record/customer/customer';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import type { ImageSource } from '@/api/value/toUri';
import { Button } from '@/components/ui/button/Button';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import type { Navigation } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { PersonRow } from './PersonRow';
import { SexMark } from './SexMark';

interface BlockedCustomer {
  /**
   * Comes from the key of the JSON object and is written after the summary's own fields, so it
   * wins over a field of the same name.
   */
  myCustomerNo: string;
  /** JSON text of a `ContactBase`. */
  contactsBase?: string;
  customerAvatar?: string;
  /**
   * Only what stands before the first space is shown, so a time after the date is dropped; a
   * missing or empty value shows as a dash.
   */
  entrustDate?: string;
}

export interface BlockedEmployee {
  /**
   * Also the React key of the row, so it has to be unique within one action.
   */
  employeeId: string;
  name?: string;
  /**
   * Only '女' gets the woman's mark; any other value, or none, gets the man's.
   */
  gender?: string;
  photo?: string | ImageSource;
}

export interface BlockedAction {
  title?: string;
  desc?: string;
  customers?: BlockedCustomer[];
  employees?: BlockedEmployee[];
  /** Label of the button that leads to the remedy. */
  btn?: string;
  /**
   * Runs after the notice has been told to close. Without it the button merely closes.
   */
  handlePress?(): void;
}

export interface BlockedActionHandle {
  show(action?: BlockedAction): void;
}

interface BlockedActionNoticeProps {
  ref?: Ref<BlockedActionHandle>;
  /** Opens a route, where the notice stands outside of the screens. */
  nav?(path: 'CustomerDetail', params: { id: string }): void;
  /**
   * Used only where `nav` isn't given; with neither, a press on a customer ends in a toast.
   */
  navigation?: Navigation;
  /** Milliseconds until the notice opens, so that whatever is on screen can close first. */
  delay?: number;
}

/** The customers in a refusal, which are a JSON text keyed by their numbers. */
export const blockedCustomers = (data: unknown): BlockedCustomer[] =>
  Object.entries(readJson<Record<string, object>>(data)).map(([myCustomerNo, summary]) => ({
    ...summary,
    myCustomerNo,
  }));

/** Says why the backend refuses a call, a transfer or a change, and whom that concerns. */
export function BlockedActionNotice({ ref, nav, navigation, delay = 1000 }: BlockedActionNoticeProps) {
  const [visible, setVisible] = useState(false);
  const [action, setAction] = useState<BlockedAction>({});
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Each `show` replaces the whole action, so a field left out falls back to the default here and
  // not to what the last notice said.
  const { title = '无法拨打', desc, customers = [], employees = [], btn, handlePress } = action;

  // A notice still waiting when the component unmounts must not open afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);
  // Without a dependency list the handle is made anew on every render, so `show` uses the current
  // `delay`.
  useImperativeHandle(ref, () => ({
    show(next = {}) {
      setAction(next);
      // A second call within the wait starts it again: with 1000 ms, calls at 0 and 400 open the
      // notice once, at 1400, with the second text.
      clearTimeout(timer.current);
      // A `delay` of 0 skips the timer, so the text and the visibility change in the same update.
      if (delay) timer.current = setTimeout(() => setVisible(true), delay);
      else setVisible(true);
    },
  }));

  const close = () => setVisible(false);
  const open = (id: string) => {
    // Closed first, so that the notice doesn't stay above the page it opens.
    close();
    if (nav) nav('CustomerDetail', { id });
    else if (navigation) navigation.push('CustomerDetail', { id });
    else Toast.show('路由错误，无法跳转');
  };

  return (
    <Overlay visible={visible} onClose={close}>
      <View style={styles.card}>
        <CloseMark onPress={close} />
        <Txt size={16} bold style={styles.title}>
          {title}
        </Txt>
        {Boolean(desc) && (
          <Txt color="c6" style={styles.desc}>
            {desc}
          </Txt>
        )}
        {customers.length > 0 && (
          <ScrollView style={styles.list}>
            {customers.map(({ myCustomerNo, contactsBase, customerAvatar, entrustDate }) => {
              // The contact is JSON text inside a record that has itself been parsed already,
              // hence a second parse for each row.
              const { name, sex } = readJson<ContactBase>(contactsBase);
              return (
                <Touch key={myCustomerNo} onPress={() => open(myCustomerNo)}>
                  <PersonRow
                    bold
                    name={name}
                    sex={sex}
                    beside={<SexMark sex={sex} />}
                    photo={customerAvatar}
                    note={`委托日期：${entrustDate?.split(' ')[0] || '—'}`}
                    style={styles.person}
                  >
                    <ChevronRight size={16} color={colors.c9} />
                  </PersonRow>
                </Touch>
              );
            })}
          </ScrollView>
        )}
        {employees.length > 0 && (
          <ScrollView style={styles.list}>
            {employees.map(({ employeeId, name, gender, photo }) => (
              <PersonRow
                bold
                key={employeeId}
                name={name}
                sex={gender}
                beside={<SexMark sex={gender} />}
                photo={photo}
                note="当前私客数量已达上限"
                style={styles.person}
              />
            ))}
          </ScrollView>
        )}
        {btn && (
          <Button
            square
            label={btn}
            onPress={() => {
              // Closing comes first so that a handler which calls `show` at once, with no delay,
              // has the last word and the notice stays open.
              close();
              handlePress?.();
            }}
          />
        )}
      </View>
    </Overlay>
  );
}

/**
 * `flexGrow: 0` keeps a short list as high as its rows; from 400 on it scrolls. The title's side
 * padding adds to the card's, which leaves room for the close mark.
 */
const styles = StyleSheet.create({
  card: { flexShrink: 1, width: 300, padding: 20, gap: 12, borderRadius: radii.sheet, backgroundColor: colors.cf },
  title: { textAlign: 'center', paddingHorizontal: 24 },
  desc: { textAlign: 'center', lineHeight: 20 },
  list: { maxHeight: 400, flexGrow: 0 },
  person: { paddingVertical: 10 },
});
