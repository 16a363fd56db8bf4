/*
 * Asks the backend for the attendance rule and shows a dialog once work starts in five minutes or
 * less. While more time is left it asks again a minute later; a reminder that is due, or a rule
 * that yields no time, ends the checks. The outer component uses the day as key, so a new date
 * mounts the inner one afresh, with new state and new checks. The `showReminder` flag in the store
 * goes up and down with the dialog.
 */
import { Image } from 'expo-image';
import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { type CancelFlag, request } from '@/api/request';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useToday } from '@/components/ui/time/useToday';
import { emitRefresh } from '@/store/emitRefresh';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { minutesToWork } from './minutesToWork';

/**
 * In minutes, while the interval below is in milliseconds.
 */
const remindedBefore = 5;
const checkedEvery = 60_000;

/** Holds back the other overlays while it shows. */
const announce = (showReminder: boolean) => store.dispatch(updateInfo({ showReminder }));

/** Reminds an employee who hasn't clocked in, from five minutes before the start of work on; each day anew. */
export const AttendanceReminder = () => <Reminder key={useToday()} />;

function Reminder() {
  const [minutes, setMinutes] = useState(remindedBefore);
  const [visible, setVisible] = useState(false);

  useEffect(() => {
    const cancelFlag: CancelFlag = {};
    let timer: ReturnType<typeof setTimeout> | undefined;
    // `check` and `checkLater` take turns: the next timer is set only after an answer, or when a
    // check is skipped in the background, so two requests never overlap.
    const checkLater = () => {
      timer = setTimeout(check, checkedEvery);
    };
    const check = () => {
      // iPhones that report their position keep the app running in the background.
      if (AppState.currentState === 'background') return checkLater();
      request({
        fetchName: 'getKqRule',
        cancelFlag,
        // Nobody waits for it: it fails silently, and ends for the day.
        fail() {},
        success(rule) {
          const left = minutesToWork(rule);
          // With 30 minutes left it checks again later, with 5 it shows the dialog, and with -3 it
          // shows it for someone three minutes late. `undefined` does neither, which ends the
          // checks for this mount.
          const due = left !== undefined && left <= remindedBefore;
          if (due) setMinutes(left);
          else if (left) checkLater();
          setVisible(due);
          announce(due);
        },
      });
    };
    check();
    // The timer and the request are both stopped, since either may be pending at the unmount.
    // Lowering the flag matters if the dialog is still open then: the other overlays would stay
    // held back.
    return () => {
      clearTimeout(timer);
      cancelFlag.cancel?.();
      announce(false);
    };
  }, []);

  const close = () => {
    announce(false);
    setVisible(false);
  };
  // Closes first, so that the modal doesn't lie over the attendance screen, which is asked for by
  // a refresh event.
  const clockIn = () => {
    close();
    emitRefresh('navigation', { path: 'Attendance' });
  };

  // The sign picks the wording and `Math.abs` drops it from the number: 4 reads as four minutes to
  // go, -3 as three minutes late.
  return (
    <Overlay visible={visible} modal onClose={close}>
      <View style={styles.card}>
        <Image source={require('@/asset/img/overlay/attendance.svg')} style={StyleSheet.absoluteFill} />
        <Image source={require('@/asset/img/overlay/clock.svg')} style={styles.clock} />
        <Touch onPress={close} style={styles.close} accessibilityLabel="关闭">
          <X size={30} color={colors.cf} />
        </Touch>
        <Txt size={18} bold allowFontScaling={false} style={styles.told}>
          {minutes > 0 ? '还有\u00A0' : '已经迟到\u00A0'}
          <Txt allowFontScaling={false} style={styles.minutes}>
            {Math.abs(minutes)}
          </Txt>
          {minutes > 0 ? '\u00A0分钟就要上班了' : '\u00A0分钟了！'}
        </Txt>
        <Txt color="primary">别忘记打卡哦~</Txt>
        <Button label="立即打卡" size="small" color={colors.cf} onPress={clockIn} style={styles.clockIn} />
        <Button label="稍后提醒" kind="link" size="small" color={colors.primary} onPress={close} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, height: 254, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 8 },
  clock: { position: 'absolute', top: -60, width: 110, height: 122 },
  close: { position: 'absolute', top: -60, right: 0 },
  // On phones the first piece of a text makes the lines of all as high as its own.
  told: { lineHeight: 60 },
  minutes: { fontSize: 50, lineHeight: 60, color: colors.primary },
  clockIn: { width: 180, height: 32, marginTop: 14, backgroundColor: colors.primary },
});
