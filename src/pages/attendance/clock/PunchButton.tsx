/*
 * Draws a round button that carries the running time and works out from it, at each render, which
 * punch is due. A timer refreshes one clock string, and that string feeds both `offerAt` and
 * `workedTime`, so the label, the colours and the worked time agree with the time on the button. A
 * press hands the kind of the current offer to the caller's `punch`; the clock is the only state
 * kept here.
 */
import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { ActivityIndicator, AppState, StyleSheet, View } from 'react-native';
import type { PunchKind } from '@/api/record/attendance/attendance';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { type AttendanceToday, offerAt, workedTime } from './attendanceToday';

interface PunchButtonProps {
  today?: AttendanceToday;
  /** Without a position nothing can be punched. */
  isLocated: boolean;
  busy: boolean;
  punch(kind: PunchKind): void;
}

const looks = {
  disabled: { ring: '#f6f6f6', fill: ['#ccc', '#ccc'] },
  normal: { ring: '#EAF4FF', fill: ['#A7D5FF', '#2B9BFF'] },
  rest: { ring: '#FFF8EB', fill: ['#FFD4A6', '#FFA340'] },
  update: { ring: '#EBF4FF', fill: ['#AFCAE3', '#AFCAE3'] },
} as const;

/**
 * The fixed width matters: `offerAt` compares times as plain strings, where "09:05:00" sorts
 * before "11:30:00" only thanks to the leading zero.
 */
const clockNow = () => dayjs().format('HH:mm:ss');

/** A clock on a button, which makes the punch that is due at this time. */
export function PunchButton({ today, isLocated, busy, punch }: PunchButtonProps) {
  const [clock, setClock] = useState(clockNow);
  useEffect(() => {
    // Ticking about three times a second keeps a late tick from skipping a second on the display.
    const timer = setInterval(() => {
      // iPhones that report their position keep the app running in the background.
      if (AppState.currentState !== 'background') setClock(clockNow());
    }, 350);
    return () => clearInterval(timer);
  }, []);
  // Without a loaded day or a position there is no offer: the button takes the disabled look,
  // shows the fallback label and ignores presses.
  const offer = today && isLocated ? offerAt(clock, today) : undefined;
  // Needs no position. While it is empty the line turns transparent instead of going away, so the
  // button doesn't jump when the first minute is counted.
  const worked = today ? workedTime(clock, today) : '';
  const { ring, fill } = looks[offer?.look ?? 'disabled'];

  return (
    <View style={styles.place}>
      <Txt size={12} color="primary" style={!worked && styles.hidden}>
        工作时长：{worked}
      </Txt>
      <Touch
        disabled={!offer || busy}
        style={[styles.ring, { backgroundColor: ring }]}
        onPress={() => offer && punch(offer.kind)}
      >
        <LinearGradient colors={fill} style={styles.button}>
          {busy ? (
            <ActivityIndicator size="small" color={colors.cf} accessibilityLabel="打卡中" />
          ) : (
            <Txt size={12} color="cf">
              点击拍照
            </Txt>
          )}
          <Txt size={24} color="cf" bold style={styles.clock}>
            {clock}
          </Txt>
          <Txt size={16} color="cf">
            {offer?.label ?? '上班'}
          </Txt>
        </LinearGradient>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 12, paddingVertical: 16 },
  hidden: { opacity: 0 },
  ring: { padding: 15, borderRadius: 84 },
  button: {
    width: 138,
    height: 138,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 69,
    borderColor: colors.cf,
  },
  clock: { fontVariant: ['tabular-nums'] },
});
