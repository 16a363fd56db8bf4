import { update } from './section/systemInfo';
import type { SignalKey, SignalValue } from './signals';
import { store } from './store';

/** Tells every screen that listens to the key to reload. If none does, the next such screen hears it when it opens. */
export function emitRefresh<Key extends SignalKey>(key: Key, value?: SignalValue<Key>) {
  if (key) store.dispatch(update({ [key]: value || true }));
}
