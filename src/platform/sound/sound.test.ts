/*
 * Tests the phone's sound module against a single mock player, whose `heard` passes on a status as
 * the real player would.
 */
import { openRecording, playSound } from './index';

type Status = { isLoaded: boolean; error?: string | null };
const mockPlayer = {
  heard: (_: Status) => {},
  addListener: (_: string, heard: (status: Status) => void) => {
    mockPlayer.heard = heard;
  },
  play: jest.fn(),
  pause: jest.fn(),
  replace: jest.fn(),
  remove: jest.fn(),
  release: jest.fn(),
};
jest.mock('expo-audio', () => ({ setAudioModeAsync: async () => {}, createAudioPlayer: () => mockPlayer }));

test('a recording that failed to load is loaded again when it is played again', () => {
  const recording = openRecording('https://a', () => {});
  mockPlayer.heard({ isLoaded: false, error: 'offline' });
  // A later status without an error must not make the failure forgotten.
  mockPlayer.heard({ isLoaded: false, error: null });
  recording.pause();
  expect(mockPlayer.replace).not.toHaveBeenCalled();
  recording.play();
  expect(mockPlayer.replace).toHaveBeenCalledWith('https://a');
  mockPlayer.heard({ isLoaded: true });
  recording.play();
  // Playing after the failure has cleared it, so this play doesn't load the recording anew.
  expect(mockPlayer.replace).toHaveBeenCalledTimes(1);
});

test('sounds leave no more than one player behind', () => {
  playSound(1);
  // The first player stays until the next sound replaces it.
  expect(mockPlayer.release).not.toHaveBeenCalled();
  playSound(2);
  expect(mockPlayer.release).toHaveBeenCalledTimes(1);
});
