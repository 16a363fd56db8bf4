import type { OnBackPress } from './types';

const listeners: (() => boolean)[] = [];

// The browser's back button plays the phone's: an entry of our own lies on top of the history, and
// going back takes it away. Browsers skip entries that no tap went before, hence the pointer.
const arm = () => {
  if (history.state !== 'app') history.pushState('app', '');
};
addEventListener('pointerdown', arm);
addEventListener('popstate', () => {
  if (listeners.toReversed().some((listener) => listener())) arm();
  else history.back();
});

export const onBackPress: OnBackPress = (listener) => {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
};
