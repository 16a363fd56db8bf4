/*
 * Binds a viewing's id to a function that writes a given change as it is, whatever the viewing now
 * holds.
 */
import type { TakeLookEdit } from '@/api/record/viewing/takeLook';
import { useWrite } from '@/store/useWrite';
import { viewingEdit } from '../viewingWrite';

export type EditViewing = (change: Omit<TakeLookEdit, 'lookId'>) => void;

/** Changes what a viewing was about. */
export function useViewingEdit(lookId: string): EditViewing {
  const { write } = useWrite();
  return (change) => write(viewingEdit(lookId, () => change));
}
