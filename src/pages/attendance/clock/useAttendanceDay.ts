import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { request } from '@/api/request';
import { useAppActive } from '@/components/ui/screen/useAppActive';
import { useInFront } from '@/components/ui/screen/useInFront';
import { useNewDay } from '@/components/ui/time/useNewDay';
import type { PositionInfo } from '@/platform/location/types';
import { getPosition } from '@/store/geoLocation';
import { useRefreshListener } from '@/store/useRefreshListener';
import { type AttendanceToday, todayOf } from './attendanceToday';

/** Milliseconds for which a found position is good enough for a punch. */
const lasting = 300_000;
const searchedEvery = 15_000;

const isRecent = ({ at }: { at: number }) => Date.now() - at < lasting;

/** The employee's day and position, read anew each time that the user comes back to the screen or to the app. */
export function useAttendanceDay() {
  const [today, setToday] = useState<AttendanceToday>();
  const [failed, setFailed] = useState(false);
  const [position, setPosition] = useState<PositionInfo>();
  const isInFront = useInFront();
  const newest = useRef(0);
  const locating = useRef(false);
  const hasAsked = useRef(false);
  const last = useRef<{ position: PositionInfo; at: number }>(undefined);
  /** May still be running. */
  const newestSearch = useRef<Promise<PositionInfo | undefined>>(undefined);

  /** Loads the day; undefined when that fails, which a toast has told. */
  const read = () =>
    new Promise<AttendanceToday | undefined>((resolve) => {
      newest.current += 1;
      const asked = newest.current;
      const readAt = dayjs().toDate();
      request({
        fetchName: 'getKqRule',
        isRead: true,
        success(rule) {
          const answer = todayOf(rule, readAt);
          if (asked === newest.current) setToday(answer);
          resolve(answer);
        },
        final(ok) {
          if (asked === newest.current) setFailed(!ok);
          resolve(undefined);
        },
      });
    });

  const locate = () => {
    if (locating.current) return;
    locating.current = true;
    newestSearch.current = getPosition({ ask: !hasAsked.current }).then((found) => {
      locating.current = false;
      if (found) last.current = { position: found, at: Date.now() };
      const known = last.current && isRecent(last.current) ? last.current.position : undefined;
      setPosition(known);
      return known;
    });
    hasAsked.current = true;
  };

  const comeBack = () => {
    if (!isInFront) return;
    void read();
    locate();
  };
  const onFront = useEffectEvent(comeBack);
  useEffect(() => {
    if (isInFront) onFront();
  }, [isInFront]);
  useAppActive(comeBack);
  useNewDay(comeBack);
  // A punch that was begun before the screen was left and opened again may be stored only then.
  useRefreshListener('punch', () => void read());

  // The phone's location can be switched on from the top of the screen, without leaving the app.
  const searchAgain = useEffectEvent(() => {
    if (AppState.currentState !== 'background') locate();
  });
  const isLost = isInFront && !position;
  useEffect(() => {
    if (!isLost) return;
    const timer = setInterval(() => searchAgain(), searchedEvery);
    return () => clearInterval(timer);
  }, [isLost]);

  return {
    today,
    failed,
    position,
    read,
    async positionNow() {
      if (last.current && !isRecent(last.current)) locate();
      return newestSearch.current;
    },
  };
}
