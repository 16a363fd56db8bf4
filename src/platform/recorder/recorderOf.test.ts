/*
 * Checks who owns the recorder and how pauses are told apart, with a fake microphone whose whole
 * state is the variable `device`. Calls on the take stand for the user, while calls on
 * `microphone` or a new `device` stand for the system. Fake timers drive the reports every 250 ms
 * and the attempts to go on every 1000 ms.
 */
import { type Microphone, recorderOf } from './recorderOf';
import type { RecordingState } from './types';

let device: RecordingState;
const microphone: Microphone = {
  keptAs: 'Audio/a.aac',
  now: () => device,
  isAllowed: () => true,
  pause: () => {
    device = { ...device, state: 'paused' };
  },
  resume: () => {
    device = { ...device, state: 'recording' };
  },
  close: async () => ({ uri: 'file:///a.aac', name: 'a.aac', type: 'audio/aac' }),
};
const open = jest.fn(async () => microphone);
const recorder = recorderOf(open);

beforeEach(() => {
  jest.useFakeTimers();
  device = { state: 'recording', position: 0 };
});

test('nobody gets into the recording of another owner, not while it pauses either', async () => {
  // A failed opening gives the ownership back, or the next start would be refused.
  open.mockRejectedValueOnce(new Error('no microphone'));
  await expect(recorder.start('script', () => {})).rejects.toThrow('no microphone');

  // Not awaited yet: the owner is set before the microphone opens, so the second start fails
  // already.
  const starting = recorder.start('viewing', () => {});
  await expect(recorder.start('script', () => {})).rejects.toThrow('viewing');
  const take = await starting;
  take.pause();
  await expect(recorder.start('script', () => {})).rejects.toThrow('viewing');
  // The second stop gets the promise of the first, so the microphone is closed once.
  await expect(Promise.all([take.stop(), take.stop()])).resolves.toHaveLength(2);
});

test('what the user has paused stays so, and what the system has ended too', async () => {
  const told: string[] = [];
  const take = await recorder.start('script', ({ state }) => told.push(state));
  take.pause();
  // Long enough for four reports and one attempt to go on, which must leave the user's pause
  // alone.
  jest.advanceTimersByTime(1000);
  expect(new Set(told)).toEqual(new Set(['paused']));

  told.length = 0;
  take.resume();
  microphone.pause();
  jest.advanceTimersByTime(250);
  device = { state: 'ended', position: 900 };
  take.resume();
  jest.advanceTimersByTime(250);
  // One report comes from `resume` itself and one from each 250 ms; resuming after the end adds
  // none.
  expect(told).toEqual(['recording', 'paused', 'ended']);
  await take.stop();
});

test('what the system has paused goes on by itself, as soon as the system lets it', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const take = await recorder.start('viewing', () => {});
  microphone.pause();
  jest.spyOn(microphone, 'resume').mockImplementationOnce(() => {
    throw new Error('in a phone call');
  });
  // The first attempt throws and is only logged; the timer lives on, and the next attempt reaches
  // the real `resume`.
  jest.advanceTimersByTime(1000);
  expect(device.state).toBe('paused');
  jest.advanceTimersByTime(1000);
  expect(device.state).toBe('recording');
  await take.stop();
});
