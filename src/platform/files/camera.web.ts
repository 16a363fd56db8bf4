/*
 * Takes a photo in the browser by laying a full-screen dialog over the page and waiting for one of
 * its two buttons. The picture goes from the camera's stream to a video element, from there onto a
 * canvas, and then into a JPEG file. Without a usable camera the user is notified and the answer
 * is undefined, as it is after 取消.
 */
import { notify } from '@/platform/standIn.web';
import type { PhotoChoice } from './types';

/** The phone's camera app, played over the page: a live picture, a button to take it and one to leave. */
export async function photograph({ front, quality = 1, maxSide = Infinity }: PhotoChoice): Promise<File | undefined> {
  const wanted = { video: { facingMode: front ? 'user' : 'environment' } };
  // Pages outside a secure context have no `mediaDevices`, and a refused permission rejects; both
  // end as undefined here.
  const stream = await navigator.mediaDevices?.getUserMedia(wanted).catch(() => undefined);
  if (!stream) {
    notify('浏览器没有可用的摄像头');
    return;
  }

  const page = document.createElement('div');
  page.setAttribute('role', 'dialog');
  page.setAttribute('aria-label', '相机');
  page.style.cssText = 'position:fixed;inset:0;z-index:99999;display:flex;flex-direction:column;background:#000';
  const video = page.appendChild(document.createElement('video'));
  video.style.cssText = 'flex:1;min-height:0;object-fit:contain';
  Object.assign(video, { srcObject: stream, autoplay: true, muted: true, playsInline: true });
  const bar = page.appendChild(document.createElement('div'));
  bar.style.cssText = 'display:flex;justify-content:space-around;padding:24px';

  const button = (label: string) => {
    const made = bar.appendChild(document.createElement('button'));
    made.textContent = label;
    made.style.cssText = 'padding:12px 28px;border:0;border-radius:24px;background:#fff;font:16px system-ui';
    return made;
  };
  const leave = button('取消');
  const take = button('拍照');
  // Before that there is nothing to take.
  take.disabled = true;
  video.onloadeddata = () => {
    take.disabled = false;
  };
  document.body.append(page);

  const taken = await new Promise<boolean>((resolve) => {
    leave.onclick = () => resolve(false);
    take.onclick = () => resolve(true);
  });
  const canvas = document.createElement('canvas');
  const { videoWidth, videoHeight } = video;
  // Only ever shrinks: 4000 by 3000 with a `maxSide` of 1000 gives 0.25, so 1000 by 750, while the
  // default Infinity leaves 1.
  const scale = Math.min(1, maxSide / Math.max(videoWidth, videoHeight));
  Object.assign(canvas, { width: Math.round(videoWidth * scale), height: Math.round(videoHeight * scale) });
  // Drawn before the video leaves the page and its tracks stop, while the frame is still there.
  // Stopping the tracks then releases the camera.
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height);
  page.remove();
  for (const track of stream.getTracks()) track.stop();
  const photo = taken && (await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/jpeg', quality)));
  return photo ? new File([photo], `${Date.now()}.jpg`, { type: photo.type }) : undefined;
}
