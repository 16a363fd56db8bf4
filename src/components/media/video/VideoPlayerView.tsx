import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { VideoVersions } from '@/api/record/app/video';
import { toUri } from '@/api/value/toUri';
import { Video } from '@/platform/video';
import { useAppInfo } from '@/store/useAppInfo';
import { LoadingOverlay } from './LoadingOverlay';
import { useBars } from './useBars';
import { usePlayback } from './usePlayback';
import { VideoControls } from './VideoControls';
import { VideoTopBar } from './VideoTopBar';
import { videoDefinitions } from './videoDefinitions';

export interface VideoInfo extends VideoVersions {
  /** The video as it was stored. */
  sourceVideo: string;
  /** Its cover picture. */
  homePage?: string;
}

/** A video with its controls; a landscape one is turned sideways to fill the screen. */
export function VideoPlayerView({ info, goBack }: { info: VideoInfo; goBack(): void }) {
  const { width, height } = useWindowDimensions();
  const barHeight = useAppInfo((app) => app.barHeight);
  const [definitions] = useState(() => videoDefinitions(info, info.sourceVideo));
  const playback = usePlayback(definitions[0]?.value ?? info.sourceVideo);
  const bars = useBars();
  const [fullScreen, setFullScreen] = useState(false);
  const turned = fullScreen && !playback.isPortrait;
  const { key, ...view } = playback.view;

  return (
    <View style={[styles.screen, { paddingTop: barHeight }]}>
      <View
        style={turned ? { width: height - barHeight, height: width, transform: [{ rotate: '90deg' }] } : styles.upright}
      >
        <Pressable onPress={bars.show} style={StyleSheet.absoluteFill} accessibilityLabel="显示控制栏">
          <Video key={key} {...view} poster={info.homePage && toUri(info.homePage, 'common').uri} />
        </Pressable>
        <LoadingOverlay show={playback.stalled} />
        <VideoTopBar
          title={info.videoName}
          level={bars.level}
          goBack={fullScreen ? () => setFullScreen(false) : goBack}
        />
        <VideoControls
          playback={playback}
          bars={bars}
          definitions={definitions}
          fullScreen={fullScreen}
          turned={turned}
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
