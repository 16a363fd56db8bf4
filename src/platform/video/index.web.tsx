/*
 * Plays a video in the browser's own element and takes a still from one. `Video` hands its props
 * to the element, sets speed and play state in effects, and turns the element's events into the
 * callbacks of `VideoProps`. `firstFrame` works on an element that is never put on the page and
 * makes a JPEG of it.
 */
import { Asset } from 'expo-asset';
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { FirstFrame, VideoProps } from './types';

/**
 * Files that come with the app are numbers, which Asset turns into addresses; a string or
 * undefined passes through.
 */
const addressOf = (file?: string | number) => (typeof file === 'number' ? Asset.fromModule(file).uri : file);

export function Video({ ref, source, poster, rate, paused, loop, ...events }: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (video.current) video.current.currentTime = seconds;
    },
  }));
  useEffect(() => {
    // Loading another source resets `playbackRate` to the default rate, so both are set.
    if (video.current) video.current.defaultPlaybackRate = video.current.playbackRate = rate;
  }, [rate]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new source starts paused
  useEffect(() => {
    if (paused) video.current?.pause();
    else video.current?.play().catch(() => {});
  }, [paused, source]);

  const measure = ({ duration, videoWidth, videoHeight }: HTMLVideoElement) =>
    events.onLoad({ duration, width: videoWidth, height: videoHeight });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a quick one is known before it is on screen
  useEffect(() => {
    // From 1 on the metadata is there, and its event may have fired before React listened.
    if (video.current?.readyState) measure(video.current);
  }, []);

  return (
    <video
      ref={video}
      src={addressOf(source)}
      poster={addressOf(poster)}
      muted={false}
      playsInline
      loop={loop}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' }}
      onLoadedMetadata={({ currentTarget }) => measure(currentTarget)}
      onTimeUpdate={({ currentTarget }) => events.onProgress(currentTarget.currentTime)}
      onEnded={events.onEnd}
      onPause={() => paused || events.onPause()}
      onError={events.onFail}
    />
  );
}

export const firstFrame: FirstFrame = async (uri) => {
  const video = document.createElement('video');
  await new Promise((resolve, reject) => {
    // The loadeddata handler starts a tiny seek; its end settles the promise, so that a decoded
    // frame is there to draw.
    video.onseeked = resolve;
    video.onerror = () => reject(video.error);
    video.onloadeddata = () => {
      video.currentTime = 0.001;
    };
    video.muted = true;
    video.src = uri;
  });
  const canvas = document.createElement('canvas');
  // A canvas is 300 by 150 unless told otherwise, which would cut the picture.
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg'));
  return file ? { uri: URL.createObjectURL(file), file } : { uri: '' };
};
