/*
 * Draws a small floating card with a row for each call, showing how long it has lasted and a
 * button for the next step open to the agent, and beneath the rows a button that pauses the task.
 * The calls and statuses come in as props; taps go back through the monitor's methods, which
 * change its state. What a row offers depends on the status of its call, on whether the agent is
 * already talking to a customer, and on the agent's own status.
 */
import Pause from 'lucide-react-native/icons/circle-pause';
import Phone from 'lucide-react-native/icons/phone-call';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { toMinutes } from '@/components/media/clock';
import { FloatingCard } from '@/components/ui/FloatingCard';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { agentStatuses, intervening } from '@/platform/callCentre/agentStatuses';
import { holdLastTouch } from '@/store/taps';
import { useConfirm } from '@/store/useConfirm';
import { type AiCallEntry, interventionIn } from './aiCalls';
import type { CallMonitor, MonitorState } from './callMonitor';
import { useNow } from './useNow';

interface AiTaskFloatPanelProps extends Pick<MonitorState, 'calls' | 'status' | 'ending'> {
  monitor: CallMonitor;
}

/** The calls of the task, with what the agent can do in each. */
export function AiTaskFloatPanel({ calls, status, ending, monitor }: AiTaskFloatPanelProps) {
  const now = useNow();
  const confirm = useConfirm();
  const isTaken = interventionIn(calls) !== undefined;
  // "挂断" takes the place of "立即介入": an impatient second tap mustn't end the call.
  useLayoutEffect(() => {
    if (status === intervening) holdLastTouch();
  }, [status]);

  const pause = async () => {
    // Only the wording depends on this: the monitor gets the same order with or without calls.
    // With one call the text contains "强制", with none it reads "确认要暂停当前呼叫任务吗？".
    const isOn = calls.length > 0;
    const message = `${isOn ? '检测到当前正在通话中,' : ''}确认要${isOn ? '强制' : ''}暂停当前呼叫任务吗？`;
    if (await confirm({ title: '暂停任务', message, okText: isOn ? '强制暂停' : '暂停' })) monitor.pauseTask();
  };

  const actionOf = (call: AiCallEntry): Omit<RowProps, 'title' | 'time' | 'open'> => {
    // Listening to another call first hangs up and puts the remaining calls back to "calling", so
    // it is barred while the agent talks to a customer.
    if (call.status === 'calling')
      return { label: '监听通话', act: isTaken ? undefined : () => monitor.listen(call.phone) };
    if (call.status === 'listen') return { label: '立即介入', act: isTaken ? undefined : monitor.intervene };
    // What is left here is "invert". The entry gets that status as soon as the agent steps in, but
    // the button can hang up only once the agent's own status has followed; until then it stays
    // disabled under its old label.
    return status === intervening ? { label: '挂断', act: monitor.hangUp } : { label: '立即介入' };
  };

  return (
    <FloatingCard width={106}>
      {calls.length === 0 && (
        <CallRow title="呼叫中..." time={0} open={() => monitor.open()} label={agentStatuses[status] ?? '正在呼叫'} />
      )}
      {calls.map((call) => (
        <CallRow
          key={call.id}
          title={call.customer.residentialQuartersName || call.customer.myCustomerName || '通话中...'}
          time={now - call.connectTime}
          open={() => monitor.open(call)}
          {...actionOf(call)}
        />
      ))}
      <Touch disabled={ending} style={styles.pause} onPress={pause}>
        <Pause size={14} color={ending ? colors.cc : colors.warning} />
        <Txt size={12} color={ending ? 'cc' : 'c3'}>
          暂停任务
        </Txt>
      </Touch>
    </FloatingCard>
  );
}

interface RowProps {
  title: string;
  /** Since when the call is on, in milliseconds. */
  time: number;
  open(): void;
  label: string;
  /**
   * Left out when nothing can be done now; the button is then greyed and takes no taps.
   */
  act?(): void;
}

/**
 * The time is rounded to whole seconds and kept from going below zero: 61400 ms counts as 61 s,
 * and a connectTime 800 ms later than the current reading gives 0 instead of -1.
 */
const CallRow = ({ title, time, open, label, act }: RowProps) => (
  <View style={styles.row}>
    <Touch style={styles.head} onPress={open}>
      <Phone size={14} color={colors.primary} />
      <View style={styles.texts}>
        <Txt size={12} numberOfLines={1}>
          {title}
        </Txt>
        <Txt size={10} color="c9">
          {toMinutes(Math.max(0, Math.round(time / 1000)))}
        </Txt>
      </View>
    </Touch>
    <Touch disabled={!act} style={[styles.button, !act && styles.disabled]} onPress={act}>
      <Txt size={12} color={act ? 'primary' : 'c9'}>
        {label}
      </Txt>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 6, paddingVertical: 8, borderBottomWidth: 1, borderColor: colors.cf6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, width: '100%', paddingHorizontal: 10 },
  texts: { flex: 1 },
  button: {
    width: 80,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.bg3,
  },
  disabled: { backgroundColor: '#f2f2f2' },
  pause: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 36 },
});
