/*
 * Shows the state of a viewing's recording and lets the user steer it. Recording begins when the
 * panel mounts and ends when it unmounts, both through `useViewingRecording`; the bar's presses
 * come back as action names and are turned into calls here. Finishing only clears the viewing's id
 * in the store, upon which the badge stops rendering the panel.
 */
import Mic from 'lucide-react-native/icons/mic';
import MicOff from 'lucide-react-native/icons/mic-off';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { RecorderControlBar } from './RecorderControlBar';
import { type RecorderState, useViewingRecording } from './useViewingRecording';

interface RecorderPanelProps {
  lookId: string;
  goDetail(): void;
}

const titles: Record<RecorderState, string> = {
  starting: '正在开启录音',
  recording: '带看录音中',
  paused: '录音已暂停',
};

/** Records a viewing while it is shown, and tells what the recorder does. */
export function RecorderPanel({ lookId, goDetail }: RecorderPanelProps) {
  // The id is taken up at mounting only. The badge therefore keys the panel by `lookId`, so that
  // another viewing gets a new panel.
  const { state, pause, resume } = useViewingRecording(lookId);
  // Starting and paused look alike, with the grey muted microphone; only the title tells them
  // apart.
  const isRecording = state === 'recording';
  // This closes the panel, which ends the recording.
  const finish = () => store.dispatch(updateInfo({ RecordLookId: '' }));
  return (
    <>
      <Touch style={styles.detail} onPress={goDetail}>
        <View style={[styles.picture, !isRecording && styles.silent]}>
          {isRecording ? <Mic size={26} color={colors.cf} /> : <MicOff size={26} color={colors.cf} />}
        </View>
        <Txt>{titles[state]}</Txt>
        <Txt size={10} color="c9">
          点击进入详情
        </Txt>
      </Touch>
      <RecorderControlBar recording={isRecording} handleAction={(action) => ({ pause, resume, finish })[action]()} />
    </>
  );
}

const styles = StyleSheet.create({
  detail: { alignItems: 'center', gap: 6, paddingHorizontal: 8, paddingVertical: 12 },
  picture: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  silent: { backgroundColor: colors.cc },
});
