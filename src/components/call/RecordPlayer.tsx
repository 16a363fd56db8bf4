/*
 * Shows a recording as a bar that fills while it plays, with a clock counting down what is left.
 * `RecordPlayer` settles the defaults and mounts a new `Bar` when the url changes, so no state
 * passes from one recording to the next. `Bar` takes its numbers from `useRecording` and has one
 * tap for both playing and pausing.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import { StyleSheet, View } from 'react-native';
import { toHours } from '@/components/media/clock';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useRecording } from './useRecording';

interface RecordPlayerProps {
  /**
   * Without it no bar is drawn.
   */
  url?: string;
  /** Length in seconds, until the recording has loaded. */
  time?: number;
  marginTop?: number;
}

/** The slim bar that plays one stored recording; only one plays at a time in the whole app. */
export function RecordPlayer({ url, time = 0, marginTop = 10 }: RecordPlayerProps) {
  // A row of a list may be used again for another recording.
  return url ? <Bar key={url} url={url} time={time} marginTop={marginTop} /> : null;
}

/**
 * The fill is the share already played: of 20 seconds with 15 left, (20 - 15) / 20 makes it 25%
 * wide. It is left out while the length is 0, which would mean dividing by zero.
 */
function Bar({ url, time, marginTop }: Required<RecordPlayerProps>) {
  const { playing, toggle, length, left } = useRecording(url, time);
  const Sign = playing ? Pause : Play;
  return (
    <Touch onPress={toggle} style={[styles.bar, { marginTop }]} accessibilityLabel={playing ? '暂停录音' : '播放录音'}>
      <View style={styles.layer}>
        {length > 0 && (
          <LinearGradient
            colors={['rgba(67, 210, 67, 0.1)', 'rgba(67, 210, 67, 0.35)']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={{ width: `${((length - left) / length) * 100}%`, height: '100%' }}
          />
        )}
      </View>
      <View>
        <Sign size={16} color={colors.primary} fill={colors.primary} />
      </View>
      <Image source={require('@/asset/img/media/waveform.svg')} contentFit="fill" style={styles.waveform} />
      <Txt size={12} color="success" style={styles.time}>
        {toHours(left)}
      </Txt>
    </Touch>
  );
}

/**
 * `overflow` cuts the fill to the round ends, and digits of equal width keep the clock from
 * jittering as it counts.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: colors.successBg,
    overflow: 'hidden',
  },
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  waveform: { flex: 1, height: 18 },
  time: { fontVariant: ['tabular-nums'] },
});
