/*
 * Shows one call over the whole screen, with its details, its part of the transcript and the
 * buttons to listen, step in and hang up. The state comes in as props and each command goes back
 * to the monitor, so a press shows its effect once the monitor passes new state.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { colors, spacings } from '@/components/ui/theme';
import { intervening } from '@/platform/callCentre/agentStatuses';
import { emitRefresh } from '@/store/emitRefresh';
import { AiTaskCallInfoCard } from './AiTaskCallInfoCard';
import { AiTaskTranscript } from './AiTaskTranscript';
import { interventionIn, isSamePhone } from './aiCalls';
import type { CallMonitor, MonitorState } from './callMonitor';

interface AiTaskCallScreenProps extends Omit<MonitorState, 'isOpen' | 'ended' | 'followed'> {
  visible: boolean;
  monitor: CallMonitor;
}

/** One call over the whole screen: whom it is with, and what is said. */
export const AiTaskCallScreen = ({ visible, ...props }: AiTaskCallScreenProps) => (
  <Overlay visible={visible} at="fill" modal backdropColor={colors.cf} onClose={props.monitor.close}>
    <CallPage {...props} />
  </Overlay>
);

function CallPage({ shown, task, transcript, calls, status, monitor }: Omit<AiTaskCallScreenProps, 'visible'>) {
  // This is the status of the call, whereas `status` is the agent's own; `main` needs both, as
  // they can differ.
  const isIn = shown?.status === 'invert';
  // Closes the overlay as well, or it would cover the screen that was just asked for.
  const open = (path: string, params: object) => {
    emitRefresh('navigation', { path, params });
    monitor.close();
  };
  const hangUp = () => {
    monitor.hangUp();
    monitor.close();
  };

  // Picks the one action that fits. A call listened to can be stepped into, and so can an "invert"
  // call while the agent isn't `intervening` yet; once both agree, the button only reports it. In
  // other cases it offers to listen.
  const main = () => {
    if (shown?.status === 'listen' || (isIn && status !== intervening))
      return { label: '介入通话', onPress: monitor.intervene };
    if (isIn) return { label: '正在介入中...', disabled: true };
    // Listening needs a call in progress and no intervention among all the calls, not just in this
    // one.
    const canListen = shown?.status === 'calling' && interventionIn(calls) === undefined;
    return { label: '监听通话', disabled: !canListen, onPress: () => shown && monitor.listen(shown.phone) };
  };

  // Lines are matched by phone number, so those of other calls stay out. Hanging up is enabled
  // only for an "invert" call; a mere listener can't end it here.
  return (
    <Page>
      <Header title="通话内容" goBack={monitor.close} />
      <AiTaskCallInfoCard call={shown} task={task} open={open} />
      <AiTaskTranscript lines={transcript.filter(({ phone }) => isSamePhone(phone, shown?.phone))} />
      <ShadowBox>
        <View style={styles.bar}>
          <Button label="挂断" kind="link" color={isIn ? colors.red : colors.c9} disabled={!isIn} onPress={hangUp} />
          <Button size="large" {...main()} style={styles.main} />
        </View>
      </ShadowBox>
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 24,
    paddingHorizontal: 24,
    paddingVertical: spacings.card,
    backgroundColor: colors.cf,
  },
  main: { flex: 1 },
});
