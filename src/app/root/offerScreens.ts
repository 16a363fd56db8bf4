import { switched } from '@/platform/settings';
import { emitRefresh } from '@/store/emitRefresh';

/** In the sandbox the browser's console and walks open any screen: `openScreen('CustomerDetail', { id })`. */
export function offerScreens() {
  if (!switched('OPEN_SCREENS', false)) return;
  const openScreen = (path: string, params?: object) => emitRefresh('navigation', { path, params });
  Object.assign(globalThis, { openScreen });
}
