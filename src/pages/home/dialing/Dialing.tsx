/*
 * Holds the typed number and passes it to the display, the keypad and the buttons, whose presses
 * come back through `act` and `press`. A call first checks the number, then asks the server which
 * customer and contact it belongs to. The answer opens that customer's page with the parameters
 * for calling, so nothing is dialled here.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { notDialled } from '@/components/call/useDial';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useWrite } from '@/store/useWrite';
import { DialActions } from './DialActions';
import { DialKeypad } from './DialKeypad';
import { DialNumberDisplay } from './DialNumberDisplay';
import { mobileLength } from './phoneDigits';

export type DialAction = 'delete' | 'clear' | 'call';

/** A keypad for any mobile number; the call is made from the page of the customer who has the number. */
export function Dialing({ navigation }: ScreenProps<'Dialing'>) {
  const [number, setNumber] = useState('');
  const { write, writing } = useWrite();
  // Lets `success` see the number as it is now. Its own `number` stays the one that was sent,
  // since it belongs to the render in which the call was pressed.
  const latest = useRef(number);
  useEffect(() => {
    latest.current = number;
  });

  const call = () => {
    if (!number) return Toast.show('请输入号码');
    // The keypad also types * and #, so eleven characters alone don't make a valid number.
    if (!/^1\d{10}$/.test(number)) return Toast.show('请输入合法的号码');
    write({
      fetchName: 'dialingCall',
      params: { phoneNo: number },
      success({ myCustomerNo, contactNo, phoneType }) {
        // Meanwhile the user may have corrected the number, or gone elsewhere.
        if (latest.current !== number) return;
        // Checked after the number: if that has changed, the answer is dropped without a word.
        if (!navigation.isFocused()) return Toast.show(notDialled);
        if (!myCustomerNo) return Toast.show('操作失败');
        navigation.push('CustomerDetail', {
          id: myCustomerNo,
          initActive: 'contact',
          autoGetContacts: true,
          autoCallParams: { contactNo, phoneType, sourceNumber: myCustomerNo },
        });
      },
    });
  };
  const act = (action: DialAction) => {
    if (action === 'call') call();
    else setNumber((typed) => (action === 'clear' ? '' : typed.slice(0, -1)));
  };
  // Works on the value handed to the updater, so fast repeats of a key build on each other. A
  // twelfth character is ignored.
  const press = (key: string) => setNumber((typed) => (typed.length < mobileLength ? typed + key : typed));

  return (
    <Page>
      <View style={styles.content}>
        <DialNumberDisplay number={number} onAction={act} setNumber={setNumber} />
        <View style={styles.keys}>
          <DialKeypad onPress={press} />
          <DialActions number={number} busy={writing} onAction={act} />
        </View>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  // The button of this tab rises above the tab bar.
  content: { flex: 1, justifyContent: 'space-between', paddingTop: 32, paddingBottom: 52 },
  keys: { gap: 28 },
});
