import type { OnBackPress } from './types';

const listeners: (() => boolean)[] = [];

// The browser's back button plays the phone's: an entry of our own lies on top of the history, and
// going back takes it away. Browsers skip entries that no tap went before, hence the pointer.
const arm = () => {
  if (history.state !== 'app') history.pushState('app', '');
};
addEventListener('pointerdown', arm);
// A dialog that is fading away no longer counts.
const isOpen = (dialog: Element) => getComputedStyle(dialog).pointerEvents !== 'none';
addEventListener('popstate', () => {
  const dialog = [...document.querySelectorAll('[aria-modal="true"]')].some(isOpen);
  if (dialog) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  if (dialog || listeners.toReversed().some((listener) => listener())) arm();
  else history.back();
});

export const onBackPress: OnBackPress = (listener) => {
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
  };
};
