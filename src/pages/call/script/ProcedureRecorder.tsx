/*
 * A popup in which an employee records one section of a call script. The parent opens it through
 * the ref handle with a section key and the text to read out. `useSectionRecorder` owns the
 * recording, its state and the upload, and passes the finished address straight to `callback`; the
 * component itself keeps only the visibility and the chosen section. The buttons follow the state
 * from ready through recording and paused to uploading.
 */
import { Image } from 'expo-image';
import Check from 'lucide-react-native/icons/check';
import Pause from 'lucide-react-native/icons/pause';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import type { ScriptSectionKey } from '@/api/record/call/callScript';
import { usePulse } from '@/components/list/skeleton/usePulse';
import { toHours } from '@/components/media/clock';
import { Popup } from '@/components/ui/dialog/Popup';
import { useInFront } from '@/components/ui/screen/useInFront';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { type SectionRecording, useSectionRecorder } from './useSectionRecorder';

export interface ProcedureRecorderHandle {
  /** `text` is what the employee reads out. */
  openRecord(key: ScriptSectionKey, text?: string): void;
}

interface ProcedureRecorderProps {
  ref?: Ref<ProcedureRecorderHandle>;
  /** Gets a recording once it is uploaded, which may be after the sheet was closed. */
  callback(recording: SectionRecording): void;
}

/** Records one section of a call script. */
export function ProcedureRecorder({ ref, callback }: ProcedureRecorderProps) {
  // Closing only hides the popup. The component and its hook stay mounted, so an upload under way
  // can still reach `callback`.
  const [visible, setVisible] = useState(false);
  // The hook needs a key from the first render on; 'intro' merely fills that place until
  // `openRecord` sets the real one.
  const [section, setSection] = useState<{ key: ScriptSectionKey; text?: string }>({ key: 'intro' });
  // A recording remembers the key it was started with, so opening another section later doesn't
  // move it there.
  const { state, position, ...recording } = useSectionRecorder(section.key, callback);
  // Nothing resumes by itself when this screen is in front again; that takes a press on the
  // button.
  const inFront = useInFront();
  // biome-ignore lint/correctness/useExhaustiveDependencies: nobody speaks for the script while another screen is open
  useEffect(() => {
    // It may begin only after the other screen has opened.
    if (!inFront && state === 'recording') recording.pause();
  }, [inFront, state]);

  // The reset comes first, so that the popup opens at zero and not with the remains of the
  // previous section. Without a dependency list the handle is renewed on each render and uses the
  // latest functions of the hook.
  useImperativeHandle(ref, () => ({
    openRecord(key, text) {
      recording.reset();
      setSection({ key, text });
      setVisible(true);
    },
  }));
  // Closing discards a recording that wasn't finished; one already being uploaded is kept by
  // `reset`.
  const close = () => {
    recording.reset();
    setVisible(false);
  };

  // `position` is in milliseconds, so 65000 reaches `toHours` as 65 seconds. Finishing needs a
  // position above 0, and the popup closes only once the upload has succeeded; after a failure it
  // stays open. The veil comes last, so it lies over the buttons during the upload.
  return (
    <Popup visible={visible} title="开始录音" onClose={close}>
      {Boolean(section.text) && (
        <ScrollView style={styles.text}>
          <Txt color="c6" style={styles.lines}>
            {section.text}
          </Txt>
        </ScrollView>
      )}
      <View style={styles.line} />
      <Txt size={36} style={styles.length}>
        {toHours(position / 1000)}
      </Txt>
      {state === 'recording' ? <MovingWaves /> : <Waves />}
      <View style={styles.buttons}>
        <Round label="重录" onPress={recording.reset}>
          <RotateCcw size={20} color={colors.c6} />
        </Round>
        <MainButton state={state} position={position} {...recording} />
        <Round label="完成录音" disabled={!position} onPress={() => recording.finish(() => setVisible(false))}>
          <Check size={20} color={colors.primary} />
        </Round>
      </View>
      {state === 'uploading' && (
        <View style={styles.veil}>
          <ActivityIndicator color={colors.cf} />
          <Txt color="cf">录音处理中..</Txt>
        </View>
      )}
    </Popup>
  );
}

/**
 * Taken from the hook's return type, so a change there shows up here as a type error.
 */
type Recorded = Pick<ReturnType<typeof useSectionRecorder>, 'state' | 'position' | 'start' | 'pause' | 'resume'>;

/** Starts, pauses and continues a recording; one that the system has ended can't be continued. */
function MainButton({ state, position, start, pause, resume }: Recorded) {
  if (state === 'paused')
    return (
      <Round large label="继续录音" onPress={resume}>
        <Txt size={16} color="cf">
          继续
        </Txt>
      </Round>
    );
  // As long as the position is still 0 this case is passed over and the disabled dot below is
  // shown, so there is no pausing before anything has been recorded.
  if (state === 'recording' && position)
    return (
      <Round large label="暂停录音" onPress={pause}>
        <Pause size={28} color={colors.cf} fill={colors.cf} />
      </Round>
    );
  // Besides 'ready', this also covers 'starting', 'uploading' and 'ended', where it can't be
  // pressed. With 'ended' at 12000, for example, the employee can finish or start over, but not go
  // on.
  return (
    <Round large label="录音" disabled={state !== 'ready'} onPress={start}>
      <View style={styles.dot} />
    </Round>
  );
}

interface RoundProps {
  label: string;
  large?: boolean;
  disabled?: boolean;
  onPress(): void;
  children: ReactNode;
}

/**
 * `label` is only for screen readers; what can be seen comes from `children`.
 */
const Round = ({ label, large, disabled, onPress, children }: RoundProps) => (
  <Touch
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    style={[styles.round, large && styles.large, disabled && styles.disabled]}
  >
    {children}
  </Touch>
);

const Waves = () => <Image source={require('@/asset/img/media/waveform.svg')} contentFit="fill" style={styles.waves} />;

/**
 * A component of its own, so that `usePulse` runs only while the waves are moving and the popup
 * needn't call a hook conditionally.
 */
const MovingWaves = () => (
  <Animated.View style={usePulse()}>
    <Waves />
  </Animated.View>
);

/**
 * Each circle's radius is half its side: 24 of 48, 36 of 72, 12 of 24. Digits of equal width keep
 * the running time from jittering.
 */
const styles = StyleSheet.create({
  text: { maxHeight: 160, marginHorizontal: spacings.page },
  lines: { lineHeight: 20 },
  line: { height: 1, margin: spacings.page, backgroundColor: colors.ce },
  length: { textAlign: 'center', fontVariant: ['tabular-nums'] },
  waves: { height: 40, marginVertical: spacings.page, marginHorizontal: 48 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 36, paddingBottom: 28 },
  round: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.cf6,
  },
  large: { width: 72, height: 72, borderRadius: 36, backgroundColor: colors.primary },
  disabled: { opacity: 0.4 },
  dot: { width: 24, height: 24, borderRadius: 12, backgroundColor: colors.cf },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
