import { useEvent, useEventListener } from 'expo';
import { Image } from 'expo-image';
import { useVideoPlayer, VideoView } from 'expo-video';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { encodedUrl } from '../encodedUrl';
import { setAudioMode } from '../sound/audioMode';
import type { FirstFrame, VideoProps } from './types';

/** For how long a video may stand still when it starts or has been sought in. */
const pausesAfter = 1000;

export function Video({ ref, source, poster, rate, paused, loop = false, ...events }: VideoProps) {
  // The native player is set by changing it.
  'use no memo';
  const [started, setStarted] = useState(false);
  const player = useVideoPlayer(typeof source === 'string' ? encodedUrl(source) : source, (made) => {
    made.timeUpdateEventInterval = 0.25;
    made.loop = loop;
    // Android otherwise raises voices with the speed.
    made.preservesPitch = true;
    // Android's own limit is more than phones with little memory have.
    made.bufferOptions = { maxBufferBytes: 32 * 1024 * 1024 };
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
    // On iPhones this also starts a paused video.
    if (player.playbackRate !== rate) player.playbackRate = rate;
    if (paused) player.pause();
    else player.play();
  }, [player, rate, paused]);
  // Left while it plays, a video would keep iPhones from mixing sounds: the next one would stop other apps' music.
  useEffect(() => () => void setAudioMode(), []);

  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const wasPaused = !paused && !isPlaying && status === 'readyToPlay';
  const tellPause = useEffectEvent(events.onPause);
  useEffect(() => {
    if (!wasPaused) return;
    const timer = setTimeout(tellPause, pausesAfter);
    return () => clearTimeout(timer);
  }, [wasPaused]);

  return (
    // On Android the player would report touches by itself, in a turned video at a wrong place.
    <View style={styles.place}>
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
    </View>
  );
}

/** In some videos the picture starts after the sound, and iPhones find no frame before it does. */
export const firstFrame: FirstFrame = (uri) =>
  getThumbnailAsync(uri, { time: 1 }).catch(() => getThumbnailAsync(uri, { time: 1000 }));

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
