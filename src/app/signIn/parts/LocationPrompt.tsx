import type { ComponentProps } from 'react';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { LocationDialog } from './LocationDialog';

const pause = 48 * 3_600_000;

/** Asks for the position before a sign-in; a refusal keeps it away for two days. */
export function LocationPrompt(props: Omit<ComponentProps<typeof LocationDialog>, 'onRefused'>) {
  return <LocationDialog {...props} onRefused={() => store.dispatch(updateInfo({ forbidTime: Date.now() + pause }))} />;
}
