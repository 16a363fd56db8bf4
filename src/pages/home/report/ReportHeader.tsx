/*
 * Lays a bar with the back button, the title and the buttons for sharing, saving and help over the
 * report. It keeps no state: the scroll position, the colour and the running picture come from the
 * parent, and presses go back to it. The title fades in with the scrolling, while the icons switch
 * colour at once with isLight.
 */
import Download from 'lucide-react-native/icons/download';
import Share2 from 'lucide-react-native/icons/share-2';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

interface ReportHeaderProps {
  title: string;
  /** White letters, as long as the header stands on the dark banner. */
  isLight: boolean;
  /**
   * While it is missing the title stays invisible.
   */
  scrolled?: Animated.Value;
  /** The scroll distance over which the title appears. */
  fading: number;
  /**
   * Together with onShare and onSave it stays in props, where the buttons fetch it.
   */
  goBack(): void;
  /** The picture that is being made, to be shared or to be saved. */
  busy?: 'share' | 'save';
  /**
   * Can't be pressed while either picture is being made, so two never run at once from here; the
   * same holds for onSave.
   */
  onShare(): void;
  onSave(): void;
}

/** Floats over the report. */
export function ReportHeader({ title, isLight, scrolled, fading, busy, ...props }: ReportHeaderProps) {
  // Moves the bar down by this height, as it is positioned absolutely and nothing else would.
  const barHeight = useAppInfo((info) => info.barHeight);
  const color = isLight ? colors.cf : colors.c3;
  // With a fading of 140, an offset of 70 gives half opacity. Clamping holds it at 1 beyond 140
  // and at 0 when the page is pulled below its top.
  const opacity = scrolled?.interpolate({ inputRange: [0, fading], outputRange: [0, 1], extrapolate: 'clamp' }) ?? 0;
  return (
    <View style={[styles.bar, { top: barHeight }]}>
      <BackButton style={styles.button} onPress={props.goBack} color={color} />
      <Animated.View style={[styles.title, { opacity }]}>
        <Txt size={16} numberOfLines={1}>
          {title}
        </Txt>
      </Animated.View>
      <Touch style={styles.button} accessibilityLabel="分享" disabled={Boolean(busy)} onPress={props.onShare}>
        {busy === 'share' ? <ActivityIndicator size={18} color={color} /> : <Share2 size={18} color={color} />}
      </Touch>
      <Touch style={styles.button} accessibilityLabel="保存到相册" disabled={Boolean(busy)} onPress={props.onSave}>
        {busy === 'save' ? <ActivityIndicator size={18} color={color} /> : <Download size={18} color={color} />}
      </Touch>
      <LearnGuideButton type="report" size={18} color={color} />
    </View>
  );
}

/**
 * The title takes the free width and so keeps the buttons at the right, even while invisible. It
 * lets touches through to the report beneath.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, height: 44, flexDirection: 'row', alignItems: 'center' },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, pointerEvents: 'none' },
});
