/*
 * Runs the form of a new viewing from its preset values to the created record. `start` goes
 * through fixed steps: refuse if a recording is on, get permission and position, create the
 * viewing, then put its id in the store as the one being recorded. Each step can end the run, and
 * nothing is created before the position is known.
 */
import { useEffect, useRef, useState } from 'react';
import type { UserInfo } from '@/api/record/app/signIn';
import { tradeTypes } from '@/api/record/viewing/takeLook';
import { session } from '@/api/session';
import { Toast } from '@/api/toast';
import { useSave } from '@/components/form/editor/useSave';
import type { ScreenProps } from '@/components/ui/screen/route';
import { useToday } from '@/components/ui/time/useToday';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { mayRecord } from '../mayRecord';
import { userPosition } from '../userPosition';
import { colleagueOf, createParams, type NewViewing } from './newViewing';

const isRecording = () => Boolean(store.getState().commonInfo.RecordLookId);

/**
 * Despite its name it tests for a non-empty string, not for digits or a number type.
 */
const isNumber = (lookId: unknown): lookId is string => typeof lookId === 'string' && lookId !== '';

/**
 * What is entered of a viewing. `start` checks in where the user is, creates it and has it recorded from its first
 * minute.
 */
export function useNewViewing({ route, navigation }: Pick<ScreenProps<'AddTake'>, 'route' | 'navigation'>) {
  const user = useAppInfo((info) => info.userInfo) as UserInfo;
  const customer = route.params?.customer;
  const today = useToday();
  const { values, change, save, saving } = useSave<Omit<NewViewing, 'lookDate'> & { lookDate?: string }>({
    name: route.name,
    about: customer?.myCustomerNo,
    opened: {
      tradeType: tradeTypes.buy,
      takePerson: colleagueOf(user),
      accompany: [],
    },
    given: customer && { customer },
    // With an id the form is replaced by the new viewing's page, so going back doesn't lead to the
    // form again.
    leave: (id) => (isNumber(id) ? navigation.replace('TakeDetail', { id }) : navigation.goBack()),
  });
  // Until a date is picked, the viewing uses today's, and `values.lookDate` stays undefined.
  const viewing: NewViewing = { ...values, lookDate: values.lookDate ?? today };
  const [preparing, setPreparing] = useState(false);
  // A ref, because `start` must read the current value after its awaits and not the one from its
  // render.
  const isThere = useRef(true);
  useEffect(() => {
    // Set again here because the cleanup leaves it false, which would stick if React ran the
    // effect a second time.
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  const start = async () => {
    if (isRecording()) return Toast.show('正在录音中，无法发起带看，请检查');
    setPreparing(true);
    // The position is asked for only once recording is allowed; either one failing gives a falsy
    // value and stops below.
    const position = (await mayRecord()) && (await userPosition(() => isThere.current));
    setPreparing(false);
    // No viewing is created if the user has left the screen meanwhile.
    if (!position || !isThere.current) return;
    save({
      fetchName: 'createTakeLook',
      params: createParams(viewing, position, session.selfEmpId),
      // The same for all viewings, so that only one can be started at a time.
      about: 'viewing',
      success(lookId) {
        Toast.show('带看发起成功');
        // From here on `isRecording` is true, so another `start` is refused while this id is set.
        if (isNumber(lookId)) store.dispatch(updateInfo({ RecordLookId: lookId }));
      },
    });
  };
  return { viewing, change, start, busy: preparing || saving };
}
