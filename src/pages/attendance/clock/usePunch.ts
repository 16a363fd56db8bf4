import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { type PunchKind, type PunchRequest, punchKinds } from '@/api/record/attendance/attendance';
import { Toast } from '@/api/toast';
import { uploadFile } from '@/api/uploadFile';
import { files } from '@/platform/files';
import type { PositionInfo } from '@/platform/location/types';
import { permissions } from '@/platform/permissions';
import { useWrite } from '@/store/useWrite';
import { unlessRunning, workKey } from '@/store/writes';
import { type AttendanceToday, isLunch, timeOf } from './attendanceToday';

export type PunchResult = 'busy' | 'started' | 'ended' | 'failed';

interface PunchProps {
  today?: AttendanceToday;
  read(): Promise<AttendanceToday | undefined>;
  positionNow(): Promise<PositionInfo | undefined>;
}

/** One punch, which stays the same when it is tried again. */
interface Punch {
  kind: PunchKind;
  /** The day as the screen showed it when the user tapped. */
  before: AttendanceToday;
}

/** Takes punches, one at a time; `dialog` shows how one with a photo went. */
export function usePunch({ today, read, positionNow }: PunchProps) {
  const [dialog, setDialog] = useState({ visible: false, result: 'busy' as PunchResult });
  const [busy, setBusy] = useState(false);
  const isShown = useRef(false);
  const last = useRef<Punch>(undefined);
  /** The punch that was sent last. Its answer may get lost: only loading the day again tells whether it was stored. */
  const sent = useRef<Punch & { at: Date }>(undefined);
  const { write } = useWrite();

  const show = (result: PunchResult) => {
    isShown.current = true;
    setDialog({ visible: true, result });
  };
  const close = () => {
    isShown.current = false;
    setDialog((kept) => ({ ...kept, visible: false }));
  };
  useEffect(
    () => () => {
      isShown.current = false;
    },
    [],
  );

  /** Whether the backend has stored the punch that was sent last; undefined when the day can't be loaded. */
  const hasArrived = async () => {
    const now = await read();
    if (!now || !sent.current) return undefined;
    const { kind, before, at } = sent.current;
    const time = timeOf(kind, now);
    const isNew = time === dayjs(at).format('HH:mm:ss') || time !== timeOf(kind, before);
    return isSameDay(now.readAt, before.readAt) && Boolean(time) && isNew;
  };

  const send = async (punch: Punch, attendPictures?: string) => {
    const position = await positionNow();
    const at = dayjs().toDate();
    // A punch that was begun before midnight would count for the new day.
    if (!position || !isSameDay(punch.before.readAt, at)) {
      close();
      return false;
    }
    const { address, longitude, latitude } = position;
    const params: PunchRequest = {
      address: JSON.stringify({ address, longitude, latitude }),
      attendPictures,
      workTime: dayjs(at).format('YYYY-MM-DD HH:mm:ss'),
      workType: punch.kind,
    };
    const { endId } = punch.before;
    sent.current = { ...punch, at };
    const isTaken = await new Promise<boolean | undefined>((resolve) => {
      const final = (ok: boolean, isUnanswered?: boolean) => resolve(isUnanswered ? undefined : ok);
      const answers = { success: () => {}, fail: () => {}, final };
      if (punch.kind === punchKinds.workEnd && endId)
        write({ fetchName: 'kqPunchUpdate', params: { ...params, workAttendId: endId }, ...answers });
      else write({ fetchName: 'kqPunch', params, ...answers });
    });
    return isTaken ?? Boolean(await hasArrived());
  };

  /** Makes a punch, unless an earlier try has stored it already; answers whether it is stored. */
  const take = async (punch: Punch) => {
    if (sent.current && punch.before.readAt < sent.current.at) {
      const isSame = sent.current.kind === punch.kind;
      const arrived = await hasArrived();
      if (arrived === undefined) return false;
      if (arrived && isSame) return true;
    }
    if (isLunch(punch.kind)) return send(punch);
    // Looks for the position while the user takes the photo.
    void positionNow();
    const url = await photograph();
    return url ? send(punch, url) : false;
  };

  const tell = (kind: PunchKind, ok: boolean) => {
    if (isLunch(kind)) return Toast.show(ok ? '打卡成功' : '打卡失败');
    if (!isShown.current) return ok || Toast.show('打卡失败');
    if (ok) show(kind === punchKinds.workStart ? 'started' : 'ended');
    else show('failed');
  };

  const takeAndTell = async (punch: Punch) => {
    if (!isLunch(punch.kind)) {
      const [allowed] = await permissions.request(['camera']);
      if (!allowed) {
        close();
        return Toast.show('无相机权限，请检查');
      }
      show('busy');
    }
    tell(punch.kind, await take(punch));
  };

  /** One punch at a time in the whole app: a photo may still be uploading when the screen is opened again. */
  const run = (punch: Punch) =>
    unlessRunning(workKey('punch', {}), async (end) => {
      setBusy(true);
      last.current = punch;
      // After midnight the day on the screen is yesterday's: load the new one instead.
      if (isSameDay(punch.before.readAt, dayjs().toDate()))
        await takeAndTell(punch).catch((error) => {
          console.error('punch', error);
          tell(punch.kind, false);
        });
      else {
        close();
        await read();
      }
      end();
      setBusy(false);
    });

  return {
    busy,
    dialog,
    close,
    punch: (kind: PunchKind) => today && run({ kind, before: today }),
    /** The same punch once more. */
    again: () => last.current && run(last.current),
  };
}

const isSameDay = (one: Date, other: Date) => dayjs(one).isSame(other, 'day');

/** Takes and uploads a photo of the employee and answers its address, or undefined without one. */
async function photograph(): Promise<string | undefined> {
  const photo = await files.takePhoto({ front: true, quality: 0.5, maxSide: 1000 }).catch(() => undefined);
  if (!photo) return;
  const url = await new Promise<string | undefined>((resolve) =>
    uploadFile({ file: photo, success: resolve, fail: () => resolve(undefined) }),
  );
  files.remove(photo);
  return url;
}
