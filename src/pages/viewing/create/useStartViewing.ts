/*
 * Takes the user from a press to a created viewing: recording permission first, then the position,
 * then one write whose success puts the new id into the store and calls `started`. Nothing is
 * written before both are there. The two refs let the awaited steps notice a second press or a
 * screen that has been left.
 */
import { useEffect, useRef, useState } from 'react';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useWrite } from '@/store/useWrite';
import { mayRecord } from '../mayRecord';
import { userPosition } from '../userPosition';
import { createParams, type NewViewing } from './newViewing';

const isRecording = () => Boolean(store.getState().commonInfo.RecordLookId);

/** Signs in where the user is, creates the viewing and has it recorded from its first minute. */
export function useStartViewing(started: (lookId?: string) => void) {
  const { write } = useWrite();
  const [busy, setBusy] = useState(false);
  // State read inside `start` is that of the render it was made in; the ref blocks a second press
  // at once.
  const isBusy = useRef(false);
  const isThere = useRef(true);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  const turn = (now: boolean) => {
    isBusy.current = now;
    setBusy(now);
  };
  const start = async (viewing: NewViewing) => {
    if (isBusy.current) return;
    if (isRecording()) return Toast.show('正在录音中，无法发起带看，请检查');
    turn(true);
    if (!(await mayRecord())) return turn(false);
    const position = await userPosition(() => isThere.current);
    // Leaving the screen meanwhile means that no viewing is wanted.
    if (!isThere.current) return;
    if (!position) return turn(false);
    // Kept from before the request, so that `success` can compare it with whoever is signed in
    // when the answer arrives.
    const user = session.selfEmpId;
    write({
      fetchName: 'createTakeLook',
      params: createParams(viewing, position, user),
      success(lookId) {
        // Another employee may have signed in meanwhile.
        if (user !== session.selfEmpId) return;
        Toast.show('带看发起成功');
        const isNamed = typeof lookId === 'string' && lookId !== '';
        if (isNamed) store.dispatch(updateInfo({ RecordLookId: lookId }));
        started(isNamed ? lookId : undefined);
      },
      final(ok) {
        // After a success the button stays busy, so that a further press can't create a second
        // viewing.
        if (!ok) turn(false);
      },
    });
  };
  return { start, busy };
}
