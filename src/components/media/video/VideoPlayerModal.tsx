/*
 * Opens over the screen when a parent calls `show` on its ref, and first asks the backend for the
 * versions of that video. The overlay is visible while the answer is awaited or once `info` is
 * there; `info` then mounts the player, whose code is imported on demand. Closing cancels the
 * request and clears both states.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { type CancelFlag, request } from '@/api/request';
import { Blur } from '@/components/ui/Blur';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { LoadingOverlay } from './LoadingOverlay';
import type { VideoInfo } from './VideoPlayerView';

export interface VideoPlayerHandle {
  show(sourceVideo: string, cover?: string): void;
}

/**
 * Made once outside the component: a new component type at each render would remount the player.
 */
const VideoPlayerView = lazyComponent(() => import('./VideoPlayerView').then((m) => m.VideoPlayerView));

/** Plays one stored video over the screen, in the version that the user chooses. */
export function VideoPlayerModal({ ref }: { ref: Ref<VideoPlayerHandle> }) {
  const [info, setInfo] = useState<VideoInfo | null>(null);
  // State without a setter, so the request and `close` share one and the same object.
  const [loading] = useState<CancelFlag>({});
  const [waits, setWaits] = useState(false);
  const close = () => {
    loading.cancel?.();
    setWaits(false);
    setInfo(null);
  };
  useImperativeHandle(ref, () => ({
    show(sourceVideo, homePage) {
      // Set before the request, so the overlay with its loading sign appears at once.
      setWaits(true);
      request({
        fetchName: 'getVariousDefinitionUrl',
        params: { url: sourceVideo },
        cancelFlag: loading,
        // The two own fields come after the spread, so they win over fields of the same name in
        // the answer.
        success: (versions) => setInfo({ ...versions, sourceVideo, homePage }),
        final: () => setWaits(false),
      });
    },
  }));
  return (
    <Overlay visible={waits || Boolean(info)} modal at="fill" backdropColor="transparent" onClose={close}>
      <Blur intensity={30} />
      <LoadingOverlay show={waits} />
      <LoadBoundary name="video" loading={<LoadingOverlay show />}>
        {info && <VideoPlayerView info={info} goBack={close} />}
      </LoadBoundary>
    </Overlay>
  );
}
