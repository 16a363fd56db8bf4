/*
 * Records the page's audio with a MediaRecorder and gives `recorderOf` a way to drive it. Chunks
 * gather in `parts` in the order they come, and with `keep` each also goes to `keptParts` under
 * the recording's name. `close` ends the recorder, waits for its last chunk and joins them all
 * into one file.
 */
import { keptParts } from '@/platform/files/keptParts.web';
import { type Microphone, recorderOf } from './recorderOf';

let silence: AudioContext | undefined;

/** A machine without a microphone records silence. */
async function listen(): Promise<MediaStream> {
  const microphones = await navigator.mediaDevices?.enumerateDevices();
  if (microphones?.some(({ kind }) => kind === 'audioinput'))
    return navigator.mediaDevices.getUserMedia({ audio: true });
  silence ??= new AudioContext();
  const source = silence.createConstantSource();
  const { stream } = source.connect(silence.createMediaStreamDestination()) as MediaStreamAudioDestinationNode;
  source.offset.value = 0;
  source.start();
  return stream;
}

const keptEvery = 1000;

async function open(keep: boolean): Promise<Microphone> {
  const stream = await listen();
  const media = new MediaRecorder(stream);
  const name = `${Date.now()}.webm`;
  const parts: Blob[] = [];
  const kept: Promise<unknown>[] = [];
  media.ondataavailable = ({ data }) => {
    // The number is taken before the push, so the first chunk is stored as 0 and the second as 1.
    if (keep) kept.push(keptParts.put(name, parts.length, data));
    parts.push(data);
  };
  // Listened for from the start, so `close` also gets through when the recording has ended by
  // itself earlier.
  const stopped = new Promise((stop) => media.addEventListener('stop', stop));
  media.start(keep ? keptEvery : undefined);

  let before = 0;
  let since = Date.now();
  const position = () => before + (media.state === 'recording' ? Date.now() - since : 0);
  return {
    keptAs: name,
    now: () => ({ state: media.state === 'inactive' ? 'ended' : media.state, position: position() }),
    isAllowed: () => true,
    pause() {
      // Read before the pause, since `position` counts the running stretch only while recording:
      // 4000 ms, a pause, then 1500 ms more give 5500.
      before = position();
      media.pause();
    },
    resume() {
      since = Date.now();
      media.resume();
    },
    async close() {
      if (media.state !== 'inactive') media.stop();
      // The last chunk comes before the stop event, so `parts` is complete from here on.
      await stopped;
      for (const track of stream.getTracks()) track.stop();
      await Promise.all(kept);
      const file = new Blob(parts, { type: media.mimeType });
      return { file, uri: URL.createObjectURL(file), name, type: file.type, size: file.size };
    },
  };
}

export const recorder = recorderOf(open);
