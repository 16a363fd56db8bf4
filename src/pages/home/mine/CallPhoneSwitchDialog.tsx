/*
 * Lets the user pick one of their own numbers as the one that calls go out from. A parent opens
 * the dialog through its ref, which preselects the current number and fetches the numbers anew.
 * callPhoneChoices turns the reply into the list, and confirming sends the picked number through
 * useWrite, along with a read of the current one.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { OwnNumbers } from '@/api/record/home/myInfo';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import { EmptyLine } from '@/components/list/EmptyLine';
import { ConfirmDialog } from '@/components/ui/dialog/ConfirmDialog';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { readFirst } from '@/store/readFirst';
import { useWrite } from '@/store/useWrite';
import { callPhoneChoices } from './callPhoneChoices';

export interface CallPhoneSwitchHandle {
  /** `callPhone` is the number that calls go out from now. */
  show(callPhone?: string): void;
}

/** Chooses which of the user's work numbers calls go out from. */
export function CallPhoneSwitchDialog({ ref }: { ref: Ref<CallPhoneSwitchHandle> }) {
  const [visible, setVisible] = useState(false);
  const [selected, setSelected] = useState('');
  // Stays undefined until a fetch succeeds, which tells a failed load from a reply without
  // choices. It outlives closing, so a reopened dialog shows the earlier numbers while it loads.
  const [numbers, setNumbers] = useState<OwnNumbers>();
  const [loading, setLoading] = useState(false);
  const [cancelFlag] = useState<CancelFlag>({});
  const { write } = useWrite();
  // With no choices, confirming is disabled and the list area holds a spinner while loading, an
  // empty line after a reply, or a retry line if no reply has come.
  const choices = callPhoneChoices(numbers);

  const load = () => {
    setLoading(true);
    request({
      fetchName: 'selfDetail',
      cancelFlag,
      success: setNumbers,
      final: () => setLoading(false),
    });
  };
  useImperativeHandle(ref, () => ({
    show(callPhone = '') {
      // Replaces a pick left over from an earlier opening. With no current number it becomes '',
      // which confirm refuses.
      setSelected(callPhone);
      setVisible(true);
      load();
    },
  }));

  const close = () => setVisible(false);
  const confirm = () => {
    if (!selected) return Toast.show('未选择号码');
    close();
    write({
      fetchName: 'setCallPhone',
      params: { phone: selected },
      // The page may still show the number before the last change.
      readFirst: readFirst('getMyInfo', {}, ({ callPhone }) => {
        // An empty object goes back when the picked number differs from the one just read. If they
        // match, nothing is returned: the user hears that nothing changed, and the 'mine' event
        // lets the page load its number again.
        if (callPhone !== selected) return {};
        Toast.show('未更换');
        emitRefresh('mine');
      }),
    });
  };
  return (
    <ConfirmDialog
      visible={visible}
      title="请选择您需要切换的手机号码"
      message="切换后绑定的小号也将转移至切换后的号码"
      okText="确认切换"
      disabled={!choices.length}
      onConfirm={confirm}
      onClose={close}
      extra={
        <ScrollView style={styles.list} contentContainerStyle={styles.choices}>
          {choices.map((number) => (
            <Touch
              key={number}
              disabled={number === selected}
              accessibilityState={{ selected: number === selected }}
              style={[styles.choice, number === selected && styles.selected]}
              onPress={() => setSelected(number)}
            >
              <Txt color={number === selected ? 'primary' : 'c3'}>{number}</Txt>
            </Touch>
          ))}
          {!choices.length && loading && <ActivityIndicator />}
          {!choices.length && !loading && (numbers ? <EmptyLine text="暂无可选号码" /> : retryLine(load))}
        </ScrollView>
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 220, marginTop: 16 },
  choices: { gap: 10, paddingHorizontal: 24 },
  choice: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.ce,
  },
  selected: { borderColor: colors.primary, backgroundColor: colors.bg3 },
});
