/*
 * Takes the employee's text and sends it to the partner. The text lives in a draft stored per
 * employee and partner, not in the component, so it outlives the screen. Sending moves the text
 * out of the draft, gives the message its ID on the way, and finally tells the draft whether it
 * arrived.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Send from 'lucide-react-native/icons/send-horizontal';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { FieldInput } from '@/components/form/FieldInput';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { device } from '@/platform/device';
import { im } from '@/platform/im';
import { type ImMessage, type ImSending, unknownReceiver } from '@/platform/im/types';
import { useAppInfo } from '@/store/useAppInfo';
import { draftOf, useDraft } from './chatDraft';
import { chatPush } from './chatPush';

interface ChatInputBarProps {
  partner: string;
  messages?: ImMessage[];
  onSent(message: ImMessage): void;
}

export function ChatInputBar({ partner, messages, onSent }: ChatInputBarProps) {
  const { eId = '', eName, avatar } = useAppInfo();
  const draft = draftOf(eId, partner);
  const { text, isSending } = useDraft(draft);
  // Messages that got no answer may still turn up in the history; the draft then drops them,
  // matched by ID, instead of offering them again.
  const onMessages = useEffectEvent(draft.arrived);
  useEffect(() => {
    if (messages) onMessages(messages);
  }, [messages]);

  const send = async () => {
    // Taking the text clears the field at once, so the next message can be typed and sent while
    // this one is on its way. An empty draft gives nothing to send.
    const message = draft.take();
    if (!message) return;
    const answer = await im
      .send(partner, message.text, (msgID) => {
        // The draft stores the ID before the outcome is known, so a message can still be
        // recognised in the history if the app closes meanwhile.
        message.named(msgID);
        return chatPush({ eId, eName, avatar }, message.text, msgID);
      })
      .catch((): ImSending => ({}));
    // This must run on failure too, or the draft would count as sending until the app restarts;
    // hence a rejected promise becomes an empty answer above. With `false` the text stays in the
    // draft.
    message.end(Boolean(answer.message));
    if (answer.message) return onSent(answer.message);
    Toast.show(`发送失败：${answer.code === unknownReceiver ? '该人员不存在' : answer.reason || '未知原因'}`);
  };

  // The spinner replaces the send icon only while the field is empty: newly typed text can be sent
  // although an earlier message is still under way.
  return (
    <FootBar flat style={styles.bar}>
      <Touch disabled accessibilityLabel="更多" style={styles.action}>
        <CirclePlus size={24} color={colors.cc} />
      </Touch>
      <FieldInput
        multiline
        // Android keyboards would suggest nothing.
        autoCorrect={device.system === 'ios' ? false : undefined}
        placeholder="请输入文字"
        value={text}
        onChangeText={draft.set}
        style={styles.input}
      />
      <Touch disabled={!text} accessibilityLabel="发送" style={styles.action} onPress={send}>
        {isSending && !text ? (
          <ActivityIndicator color={colors.primary} accessibilityLabel="发送中" />
        ) : (
          <Send size={24} color={text ? colors.primary : colors.cc} />
        )}
      </Touch>
    </FootBar>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', paddingVertical: 8 },
  action: { width: 48, height: 40, alignItems: 'center', justifyContent: 'center' },
  input: {
    flex: 1,
    minHeight: 40,
    maxHeight: 120,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: 8,
    fontSize: 14,
    lineHeight: 20,
    color: colors.c3,
    backgroundColor: colors.bg,
  },
});
