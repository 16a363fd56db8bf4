/*
 * Draws one employee of a call ranking on a gradient: place, portrait, name, office and talk time.
 * The place, a ready-made text, also picks the colours from a small table, and a caller can
 * override them for a row that should look different. Missing names become a dash, and the talk
 * time is worded by `talkTime`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { officeOf } from '@/api/value/officeOf';
import { FitTxt } from '@/components/ui/FitTxt';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import { type RankedCallTime, talkTime } from './callRank';

/**
 * The keys are padded like the places that `ranked` writes, so "1" would find nothing. The first
 * colour is for the number, the second is where the gradient starts.
 */
const medals: Record<string, [label: string, start: string]> = {
  '01': ['#f00', '#FFE3E4'],
  '02': ['#FF6A00', '#FFEFE3'],
  '03': ['#FFE100', '#FFFCDE'],
};

/**
 * Also given to the list in the call statistics as its row height. Here it is just a minimum, as a
 * name or office of two lines may need more.
 */
export const rankRowHeight = 64;

interface CallRankRowProps {
  info: RankedCallTime;
  /** Replaces the colours that belong to the rank. */
  color?: string;
  /**
   * Replaces only the start of the gradient; its end stays the same for every row.
   */
  startColor?: string;
  /** The background fades upwards, not to the right. */
  vertical?: boolean;
}

/** An employee with their rank and their time on the phone. */
export function CallRankRow({ info, vertical, ...look }: CallRankRowProps) {
  const { place, employeeIdInfo, employeeIdName, callTime } = info;
  // From the fourth place on, and for "—", the table has no entry. The gradient then runs between
  // two equal colours and looks plain.
  const [medal, light] = medals[place] ?? [colors.c3, colors.cf];
  return (
    <LinearGradient
      colors={[look.startColor ?? light, colors.cf]}
      start={vertical ? { x: 0, y: 1 } : { x: 0, y: 0 }}
      end={vertical ? { x: 0, y: 0 } : { x: 1, y: 0 }}
      style={styles.row}
    >
      <FitTxt size={16} bold style={[styles.place, { color: look.color ?? medal }]}>
        {place}
      </FitTxt>
      <Avatar size={40} photo={employeeIdInfo?.photo} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Txt bold numberOfLines={2} style={styles.name}>
            {employeeIdName || '—'}
          </Txt>
          <FitTxt style={styles.time}>{talkTime(callTime)}</FitTxt>
        </View>
        <View style={styles.line}>
          <Txt size={12} color="c9" numberOfLines={2} style={styles.office}>
            {officeOf(employeeIdInfo, ' | ')}
          </Txt>
          <Txt size={12} color="c9" style={styles.label}>
            通话时长
          </Txt>
        </View>
      </View>
    </LinearGradient>
  );
}

/**
 * The name may take half of its line at most, which leaves room for the time beside it; the office
 * shrinks so that the label after it stays whole.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: rankRowHeight,
    paddingHorizontal: spacings.card,
    paddingVertical: 6,
  },
  place: { width: 28, textAlign: 'center' },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { maxWidth: '50%' },
  time: { flexShrink: 1 },
  office: { flexShrink: 1 },
  label: { flexShrink: 0 },
});
