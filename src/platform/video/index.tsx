import { useEventListener } from 'expo';
import { Image } from 'expo-image';
import { useVideoPlayer, VideoView } from 'expo-video';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import { useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { encodedUrl } from '../encodedUrl';
import type { FirstFrame, VideoProps } from './types';

export function Video({ ref, source, poster, rate, paused, loop = false, ...events }: VideoProps) {
  // The native player is set by changing it.
  'use no memo';
  const [started, setStarted] = useState(false);
  const player = useVideoPlayer(typeof source === 'string' ? encodedUrl(source) : source, (made) => {
    made.timeUpdateEventInterval = 0.25;
    made.loop = loop;
  });
  useEventListener(player, 'sourceLoad', ({ duration, availableVideoTracks: [track] }) =>
    events.onLoad({ duration, width: track?.size.width ?? 0, height: track?.size.height ?? 0 }),
  );
  useEventListener(player, 'timeUpdate', ({ currentTime }) => events.onProgress(currentTime));
  useEventListener(player, 'playToEnd', events.onEnd);
  useEventListener(player, 'statusChange', ({ status }) => status === 'error' && events.onFail());
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds;
    },
  }));
  useEffect(() => {
    player.playbackRate = rate;
  }, [player, rate]);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  return (
    <>
      <VideoView
        player={player}
        nativeControls={false}
        // Android can neither turn nor fade the other kind.
        surfaceType="textureView"
        contentFit="contain"
        style={StyleSheet.absoluteFill}
        onFirstFrameRender={() => setStarted(true)}
      />
      {!started && poster && <Image source={poster} contentFit="contain" style={StyleSheet.absoluteFill} />}
    </>
  );
}

export const firstFrame: FirstFrame = (uri) => getThumbnailAsync(uri, { time: 1 });
