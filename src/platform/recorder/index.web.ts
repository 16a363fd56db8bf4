import { type Microphone, recorderOf } from './recorderOf';

let silence: AudioContext | undefined;

/** A machine without a microphone records silence. */
async function listen(): Promise<MediaStream> {
  const microphones = await navigator.mediaDevices?.enumerateDevices();
  if (microphones?.some(({ kind }) => kind === 'audioinput'))
    return navigator.mediaDevices.getUserMedia({ audio: true });
  silence ??= new AudioContext();
  return silence.createMediaStreamDestination().stream;
}

async function open(): Promise<Microphone> {
  const stream = await listen();
  const media = new MediaRecorder(stream);
  const parts: Blob[] = [];
  media.ondataavailable = ({ data }) => parts.push(data);
  const stopped = new Promise((stop) => media.addEventListener('stop', stop));
  media.start();

  let before = 0;
  let since = Date.now();
  const position = () => before + (media.state === 'recording' ? Date.now() - since : 0);
  return {
    now: () => ({ state: media.state === 'inactive' ? 'ended' : media.state, position: position() }),
    pause() {
      before = position();
      media.pause();
    },
    resume() {
      since = Date.now();
      media.resume();
    },
    async close() {
      if (media.state !== 'inactive') media.stop();
      await stopped;
      for (const track of stream.getTracks()) track.stop();
      const file = new Blob(parts, { type: media.mimeType });
      return { file, uri: URL.createObjectURL(file), name: `${Date.now()}.webm`, type: file.type, size: file.size };
    },
  };
}

export const recorder = recorderOf(open);
