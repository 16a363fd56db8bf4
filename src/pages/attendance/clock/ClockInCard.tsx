/*
 * Joins the day's data with the act of punching and hands both to the parts of the card.
 * `useAttendanceDay` supplies the day, and `usePunch` takes it whole and returns the action, its
 * progress and the dialog's state. As the parts get these as props, they show the same day and the
 * same punch.
 */
import { StyleSheet, View } from 'react-native';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { FieldPunchEntries } from '../fieldPunch/FieldPunchEntries';
import { PunchButton } from './PunchButton';
import { PunchPointRow } from './PunchPointRow';
import { PunchResultModal } from './PunchResultModal';
import { PunchStatusCards } from './PunchStatusCards';
import { useAttendanceDay } from './useAttendanceDay';
import { usePunch } from './usePunch';

/** Today's working hours and punches, and the button that clocks in or out. */
export function ClockInCard() {
  const photo = useAppInfo((info) => info.avatar);
  const name = useAppInfo((info) => info.eName);
  const day = useAttendanceDay();
  // `today` may be missing. The retry line needs a failure without it, so a day already read stays
  // without that line when `failed` is set. Field punches need both `today` and a position.
  const { today, failed, position, read } = day;
  const { punch, again, busy, dialog, close } = usePunch(day);

  return (
    <ShadowBox radius={radii.card} startColor="rgba(146, 225, 255, 0.16)" style={styles.card}>
      <View style={styles.user}>
        <Avatar photo={photo} size={40} />
        <Txt size={16} bold numberOfLines={1} style={styles.name}>
          {name || '—'}
        </Txt>
      </View>
      {failed && !today && retryLine(read)}
      <PunchStatusCards today={today} punch={punch} />
      <PunchButton today={today} isLocated={Boolean(position)} busy={busy} punch={punch} />
      <FieldPunchEntries disabled={!position || !today} address={position?.address} />
      <PunchPointRow address={position?.address} />
      <PunchResultModal {...dialog} again={again} onClose={close} />
    </ShadowBox>
  );
}

/**
 * The negative margin pulls the card up over the banner, which is 186 high: it starts at 154.
 */
const styles = StyleSheet.create({
  card: {
    width: 'auto',
    marginTop: -32,
    marginHorizontal: spacings.page,
    padding: spacings.card,
    backgroundColor: colors.cf,
  },
  user: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingBottom: 12 },
  name: { flex: 1 },
});
