/*
 * Draws one punch in three columns: its kind with the gap to the earlier punch, a dot on a line
 * that runs on to the next row, and the details. The gap and the address are worked out in
 * punchGap from the record and the one before it. The details are optional and take no room when
 * the record lacks them, while the kind and the time have texts to fall back on. A press on the
 * photo is handed to the caller, so the row holds no state.
 */
import { Image } from 'expo-image';
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import type { PunchRecord } from '@/api/record/attendance/attendance';
import { toUri } from '@/api/value/toUri';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { gapOf, placeOf } from './punchGap';

interface PunchRecordRowProps {
  info: PunchRecord;
  /** The punch before it in time. */
  before?: PunchRecord;
  /**
   * Gets the picture as the record holds it; turning it into a full address is left to the caller.
   */
  onPhoto(url: string): void;
}

/** A punch on a timeline, with the distance and time from the previous one. */
export function PunchRecordRow({ info, before, onPhoto }: PunchRecordRowProps) {
  const { isException, exceptionDescribe, attendPictures, remarks } = info;
  // One choice colours both the badge with its arrow and the description of the exception, so the
  // two can't disagree.
  const tint = isException ? exception : normal;
  // Undefined when there is no earlier punch to compare with, hence the optional access below.
  const gap = gapOf(info, before);
  // The record keeps its address as JSON text, which has to be read before the plain address in it
  // can be shown.
  const { address } = placeOf(info);
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <View style={[styles.kind, { backgroundColor: tint.background }]}>
          <Txt size={12} style={{ color: tint.color }}>
            {info.workTypeName?.slice(0, 2) || '未知'}
          </Txt>
          <View style={[styles.point, { borderLeftColor: tint.background }]} />
        </View>
        {[gap?.distance, gap?.time].map(
          (text) =>
            text && (
              <Txt key={text} size={10} color="primary" style={styles.gap}>
                {text}
              </Txt>
            ),
        )}
      </View>
      <View style={styles.line}>
        <View style={styles.ring}>
          <View style={styles.dot} />
        </View>
        <View style={styles.rule} />
      </View>
      <View style={styles.content}>
        <Txt bold style={styles.time}>
          {timeOf(info)}
        </Txt>
        {address && (
          <View style={styles.place}>
            <MapPin size={12} color={colors.c9} />
            <Txt size={12} color="c9" style={styles.shrink}>
              {address}
            </Txt>
          </View>
        )}
        {exceptionDescribe && (
          <Txt size={12} style={{ color: tint.color }}>
            · {exceptionDescribe}
          </Txt>
        )}
        {attendPictures && (
          <Touch accessibilityLabel="查看打卡照片" style={styles.photo} onPress={() => onPhoto(attendPictures)}>
            <Image source={toUri(attendPictures)} recyclingKey={info.id} style={StyleSheet.absoluteFill} />
            <Txt size={10} color="cf" style={styles.caption}>
              拍照打卡
            </Txt>
          </Touch>
        )}
        {remarks && (
          <Txt size={12} color="c6">
            {remarks}
          </Txt>
        )}
      </View>
    </View>
  );
}

/**
 * These two are read only when a row renders, after the whole module has run, so they can stand
 * below the component that uses them.
 */
const normal = { background: colors.bg3, color: colors.primary };
const exception = { background: '#FFF5E3', color: '#FF9900' };

/**
 * The order of the checks decides: the title of an exception wins over the times, and a punch
 * without a start time counts as not made, even if it has an end time.
 */
function timeOf({ exceptionTitle, workTime, workEndTime }: PunchRecord): string {
  if (exceptionTitle) return exceptionTitle;
  if (!workTime) return '未打卡';
  // "2025-03-03 09:05:00" alone gives "09:05", and with an end of "2025-03-03 18:30:00" it gives
  // "09:05--18:30". A missing end becomes an empty array that flatMap drops, so no dashes are left
  // hanging.
  return [workTime, workEndTime].flatMap((time) => time?.slice(11, 16) ?? []).join('--');
}

/**
 * The arrow of the badge is drawn with borders: its left offset of 36 equals the width of the
 * badge, and its two borders of 10 add up to the height of 20. Change these sizes together, or the
 * arrow comes apart from the badge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: spacings.page },
  side: { width: 56, gap: 4, alignItems: 'center' },
  kind: {
    width: 36,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
  },
  point: {
    position: 'absolute',
    left: 36,
    borderTopWidth: 10,
    borderBottomWidth: 10,
    borderLeftWidth: 6,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  gap: { textAlign: 'center' },
  line: { alignItems: 'center' },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.primary,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.primary },
  rule: { flex: 1, width: 1, backgroundColor: colors.primary },
  content: { flex: 1, gap: 6, paddingBottom: 20 },
  time: { lineHeight: 20 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  photo: { width: 60, height: 60, borderRadius: 6, overflow: 'hidden', justifyContent: 'flex-end' },
  caption: { textAlign: 'center', lineHeight: 16, backgroundColor: colors.primary },
});
