/*
 * Brings together what a single video needs and hands it to `VideoStage`, which draws it.
 * Playback, bars and the full screen state are created here, so they last as long as this view is
 * mounted. The list of definitions comes first, because playback starts with its first entry.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { VideoVersions } from '@/api/record/app/video';
import { useFoot } from '@/components/ui/screen/useFoot';
import { useBars } from './useBars';
import { usePlayback } from './usePlayback';
import { VideoStage } from './VideoStage';
import { videoDefinitions } from './videoDefinitions';

export interface VideoInfo extends VideoVersions {
  /** The video as it was stored. */
  sourceVideo: string;
  /** Its cover picture. */
  homePage?: string;
}

interface VideoPlayerViewProps {
  info: VideoInfo;
  goBack(): void;
}

/** One video by itself. */
export function VideoPlayerView({ info, goBack }: VideoPlayerViewProps) {
  // The initializer runs at mount only, so later renders keep the same list.
  const [definitions] = useState(() => videoDefinitions(info, info.sourceVideo));
  const [fullScreen, setFullScreen] = useState(false);
  // The first definition is the one that starts; with an empty list the video plays as it was
  // stored.
  const playback = usePlayback(definitions[0]?.value ?? info.sourceVideo);
  const bars = useBars();
  const bottom = useFoot();
  return (
    <View style={{ flex: 1, paddingBottom: bottom }}>
      <VideoStage
        playback={playback}
        bars={bars}
        definitions={definitions}
        title={info.videoName}
        homePage={info.homePage}
        fullScreen={fullScreen}
        setFullScreen={setFullScreen}
        goBack={goBack}
      />
    </View>
  );
}
