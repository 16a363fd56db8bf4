import Quote from 'lucide-react-native/icons/quote';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { followKinds, followModes } from '@/api/record/follow/followUp';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { leaveFor } from '@/components/form/editor/drafts';
import { FieldInput } from '@/components/form/FieldInput';
import { type LoadedRecord, useRecord } from '@/components/record/useRecord';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { useKeyboardHeight } from '@/components/ui/screen/useKeyboardHeight';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { FollowDraft } from '@/pages/follow/write/followDraft';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';
import type { EndedCall } from './callMonitor';

interface QuickFollowDialogProps {
  taskId: string;
  call: EndedCall;
  /** The task is paused in any case. */
  pausing: boolean;
  /** Whether the task goes on; told once the follow-up has been saved. */
  onDone(goesOn: boolean): void;
}

/** Writes down what was said in the call that has just ended. */
export function QuickFollowDialog({ taskId, call: { phone, customer }, pausing, onDone }: QuickFollowDialogProps) {
  // The call may have ended before it was known whom the number belongs to.
  const found = useRecord({
    fetchName: customer.myCustomerNo ? undefined : 'getCustomerByPhone',
    params: { taskId, phone },
    translateKeys: ['myCustomerNo'],
  });
  const { myCustomerNo: number, TRANSLATIONJSON: names } = found.data ?? customer;
  const followUpEmployee = useAppInfo(({ eId }) => eId);
  const { data: phrases } = useRecord({ fetchName: 'getQuickFollow' });
  const { write, writing } = useWrite();
  const [text, setText] = useState('');
  const left = useRef<ReturnType<typeof leaveFor>>(undefined);
  const keyboard = useKeyboardHeight();
  const barHeight = useAppInfo((info) => info.barHeight);
  const followUpInfo = text.trim();
  const isCustomer = number?.startsWith('KY');

  // If the sign-in or the app ends while this dialog is open, the text waits in the editor of follow-ups.
  const leave = (typed: string, wasSent?: boolean) => {
    left.current?.remove();
    left.current = leaveFor<FollowDraft>('WriteFollow', number, { text: typed }, wasSent);
  };
  const change = (typed: string) => {
    setText(typed);
    leave(typed);
  };
  const finish = (goesOn: boolean) => {
    left.current?.remove();
    onDone(goesOn);
  };

  const save = (goesOn: boolean) => {
    if (!number || !followUpInfo) return finish(goesOn);
    const content = {
      followUpInfo,
      followUpType: followKinds.plain,
      followUpEmployee,
      followUpMode: followModes.robot,
    };
    leave(text, true);
    write({
      fetchName: isCustomer ? 'addCustomerFollow' : 'addSHFollow',
      params: { ...content, ...(isCustomer ? { myCustomerNo: number } : { secondHouseNo: number }) },
      isOnce: false,
      success: () => finish(goesOn),
      // Stands above what is told of the task, which follows at once.
      fail: ({ message }) => Toast.show(message, { position: 120 }),
      final(ok, isLost) {
        // A late answer may find the next employee signed in, for whom nothing is left here.
        if (ok || session.selfEmpId !== followUpEmployee) return;
        leave(text, isLost);
        // This dialog covers the list in which the user can see whether the follow-up is there.
        if (isLost) onDone(goesOn);
      },
    });
  };

  return (
    <Overlay visible modal onClose={() => save(true)}>
      <View style={[styles.card, { marginTop: barHeight, marginBottom: keyboard }]}>
        <Txt size={16} bold numberOfLines={1} style={styles.title}>
          {(number && names?.[number]) || '——'}
        </Txt>
        {number ? (
          <FieldInput
            multiline
            placeholder="请输入跟进内容"
            value={text}
            disabled={writing}
            onChangeText={change}
            style={styles.input}
          />
        ) : (
          <Nobody {...found} />
        )}
        {number && phrases && phrases.length > 0 && (
          <View style={styles.box}>
            <Txt size={12} color="c9">
              快捷跟进
            </Txt>
            <ScrollView style={styles.phrases}>
              {phrases.map(({ id, content }) => (
                <Touch key={id} disabled={writing} style={styles.phrase} onPress={() => change(content)}>
                  <Quote size={12} color={colors.primary} />
                  <Txt size={12} style={styles.content}>
                    {content}
                  </Txt>
                </Touch>
              ))}
            </ScrollView>
          </View>
        )}
        <View style={styles.buttons}>
          <Button
            label={number ? '保存并暂停' : '暂停任务'}
            kind="outline"
            size="small"
            disabled={writing}
            style={styles.button}
            onPress={() => save(false)}
          />
          {!pausing && (
            <Button
              label={number ? '保存并继续' : '继续任务'}
              size="small"
              busy={writing}
              disabled={Boolean(number) && !followUpInfo}
              style={styles.button}
              onPress={() => save(true)}
            />
          )}
        </View>
      </View>
    </Overlay>
  );
}

/** Stands in place of the text box while no customer is known for the number. */
const Nobody = ({ loading, error, refresh }: Pick<LoadedRecord<unknown>, 'loading' | 'error' | 'refresh'>) => (
  <View style={styles.nobody}>
    <Txt color="c9" style={styles.reason}>
      {loading && '正在查找该号码对应的客户..'}
      {!loading && (error === undefined ? '未找到该号码对应的客户，无法保存跟进' : '未能查到该号码对应的客户')}
    </Txt>
    {!loading && error !== undefined && <Button label="重新查找" kind="link" size="small" onPress={refresh} />}
  </View>
);

const styles = StyleSheet.create({
  card: { flexShrink: 1, width: '80%', gap: 12, padding: 16, borderRadius: radii.card, backgroundColor: colors.cf },
  title: { textAlign: 'center' },
  input: { minHeight: 50, maxHeight: 120, padding: 8, borderRadius: 6, backgroundColor: colors.cf6 },
  nobody: { alignItems: 'center' },
  reason: { textAlign: 'center', lineHeight: 20 },
  box: { flexShrink: 1, gap: 6, padding: 10, borderWidth: 1, borderRadius: 6, borderColor: colors.ce },
  phrases: { maxHeight: 200 },
  phrase: { flexDirection: 'row', gap: 6, paddingVertical: 7 },
  content: { flex: 1, lineHeight: 18 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1, paddingHorizontal: 4 },
});
