import { AppState } from 'react-native';

const savedAfter = 500;

/** Answers what to call after each change: many changes in a row are saved together. */
export function savedSoon(save: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const saveNow = () => {
    clearTimeout(timer);
    timer = undefined;
    save();
  };
  // During a call or while a photo is taken the system may end the app.
  AppState.addEventListener('change', (next) => {
    if (next !== 'active' && timer) saveNow();
  });
  return () => {
    // Android halts timers in the background.
    if (AppState.currentState === 'background') queueMicrotask(saveNow);
    else timer ??= setTimeout(saveNow, savedAfter);
  };
}
