import { useState } from 'react';
import type { VideoVersions } from '@/api/record/app/video';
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

/** One video by itself. */
export function VideoPlayerView({ info, goBack }: { info: VideoInfo; goBack(): void }) {
  const [definitions] = useState(() => videoDefinitions(info, info.sourceVideo));
  const playback = usePlayback(definitions[0]?.value ?? info.sourceVideo);
  const bars = useBars();
  const [fullScreen, setFullScreen] = useState(false);
  return (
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
  );
}
