/*
 * Draws one video with a loading layer, a top bar and the controls above it. The state of the
 * video comes in ready-made as `playback`, and the full-screen flag belongs to the caller. A touch
 * on the picture calls `bars.show`, and the top bar follows the same animated level that this call
 * drives. Progress and end events pass through here, to the caller first and then to the playback.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { toUri } from '@/api/value/toUri';
import { Touch } from '@/components/ui/Touch';
import { Video } from '@/platform/video';
import type { VideoProps } from '@/platform/video/types';
import { useAppInfo } from '@/store/useAppInfo';
import { LoadingOverlay } from './LoadingOverlay';
import type { useBars } from './useBars';
import type { Playback } from './usePlayback';
import { VideoControls } from './VideoControls';
import { VideoTopBar } from './VideoTopBar';
import type { Choice } from './videoDefinitions';

interface VideoStageProps {
  playback: Playback;
  bars: ReturnType<typeof useBars>;
  definitions: Choice<string>[];
  title?: string;
  /** The cover picture. */
  homePage?: string;
  fullScreen: boolean;
  setFullScreen(on: boolean): void;
  /**
   * Runs from the back button only outside full screen; in full screen that button leaves full
   * screen instead.
   */
  goBack(): void;
  /** The user can only watch, not seek. */
  fixed?: boolean;
  /** At the end of the title's bar. */
  right?: ReactNode;
  /** Called before the playback itself follows the progress. */
  onProgress?: VideoProps['onProgress'];
  onEnd?: VideoProps['onEnd'];
}

/** A video with its controls, as large as its place between the system's bars; a landscape one can fill it sideways. */
export function VideoStage({ playback, bars, fullScreen, setFullScreen, ...props }: VideoStageProps) {
  const { width, height } = useWindowDimensions();
  const barHeight = useAppInfo((app) => app.barHeight);
  const insets = use(SafeAreaInsetsContext);
  // The long side of a turned video. In a window of 360 by 800 with a bar of 40 and an inset of 20
  // it is 740: a box of 740 by 360, rotated about its centre, covers exactly the 360 by 740 left
  // between the bars.
  const length = height - barHeight - (insets?.bottom ?? 0);
  // Tablets and folding phones may have a window that lies by itself.
  const turned = fullScreen && !playback.isPortrait && height > width;
  // React takes a key only when it is given directly, not from spread properties. A new key mounts
  // a fresh `Video`, which is how a failed one is opened again.
  const { key, ...view } = playback.view;
  return (
    <View style={[styles.screen, { paddingTop: barHeight }]}>
      <View style={turned ? { width: length, height: width, transform: [{ rotate: '90deg' }] } : styles.upright}>
        <Touch pressedOpacity={1} onPress={bars.show} style={StyleSheet.absoluteFill} accessibilityLabel="显示控制栏">
          <Video
            key={key}
            {...view}
            poster={props.homePage && toUri(props.homePage, 'common').uri}
            onProgress={(seconds) => {
              // This handler replaces the one spread from `view`, so it has to pass the seconds
              // on: otherwise the position would stand still and the video would count as stalled.
              props.onProgress?.(seconds);
              view.onProgress(seconds);
            }}
            onEnd={() => {
              props.onEnd?.();
              view.onEnd();
            }}
          />
        </Touch>
        <LoadingOverlay show={playback.stalled} />
        <VideoTopBar
          title={props.title}
          level={bars.level}
          goBack={fullScreen ? () => setFullScreen(false) : props.goBack}
          right={props.right}
        />
        <VideoControls
          playback={playback}
          bars={bars}
          definitions={props.definitions}
          fullScreen={fullScreen}
          turned={turned}
          fixed={props.fixed}
          toggleFullScreen={() => setFullScreen(!fullScreen)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  upright: { width: '100%', height: '100%', overflow: 'hidden' },
});
