/*
 * Draws one viewing: agent, tags, date, companions and place above, approver and creation date in
 * the foot. The content is built once and then put into one of three frames, depending on the
 * props: a bordered card that can be removed, a card that opens on a tap, or a choice with a mark
 * beside it. Missing values show as a dash, so the layout stays the same for incomplete records.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import type { TakeLookRecord } from '@/api/record/viewing/takeLook';
import { dayOf } from '@/api/value/format';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, radii, spacings } from '@/components/ui/theme';
import { ViewingTags } from './ViewingTags';

interface TakeLookCardProps {
  /**
   * The agent, companions and approver in it may all be missing.
   */
  info: TakeLookRecord;
  /** Where viewings are chosen; there the row takes the taps. */
  selected?: boolean;
  /**
   * Used only when neither `selected` nor `onRemove` is given; the other two frames ignore it.
   */
  onPress?(): void;
  /** The card stands in a list of chosen viewings: its only tap removes it. */
  onRemove?(): void;
}

/** A viewing as lists of them show it. */
export function TakeLookCard({ info, selected, onPress, onRemove }: TakeLookCardProps) {
  const { employeeIdInfo, keepPhotos, approver } = info;
  // Built before the frame is chosen, so the three variants can't drift apart. Only the remove
  // button inside depends on a prop.
  const card = (
    <>
      <View style={styles.content}>
        <Avatar size={40} photo={employeeIdInfo?.photo} />
        <View style={styles.texts}>
          <View style={styles.row}>
            <Txt numberOfLines={1} style={styles.name}>
              {employeeIdInfo?.name || '—'}
            </Txt>
            <ViewingTags info={info} />
            {onRemove && (
              <Touch hitSlop={8} accessibilityLabel="移除" onPress={onRemove}>
                <X size={16} color={colors.c9} />
              </Touch>
            )}
          </View>
          <View style={[styles.row, styles.wrap]}>
            <Txt size={12} color="c6" style={styles.whole}>
              带看：{dayOf(info.lookDate) || '—'}
            </Txt>
            {Boolean(keepPhotos?.length) && (
              <View style={styles.people}>
                <Txt size={12} color="c9" style={styles.whole}>
                  陪看人：
                </Txt>
                <AvatarStack photos={keepPhotos} maxLength={3} showOmit />
                <Txt size={12} color="c6" numberOfLines={1} style={styles.shrink}>
                  {info.keepName || '—'}
                </Txt>
              </View>
            )}
          </View>
          <Txt size={12} color="c6" numberOfLines={2} style={styles.house}>
            {info.residentialQuartersName || '—'}
          </Txt>
        </View>
      </View>
      <View style={styles.foot}>
        <View style={[styles.people, styles.shrink]}>
          <Txt size={12} color="c6" style={styles.whole}>
            审核人：
          </Txt>
          {approver && <Avatar size={20} photo={approver.photo} />}
          <Txt size={12} color="c6" numberOfLines={1} style={styles.shrink}>
            {approver?.name ?? '—'}
          </Txt>
        </View>
        <Txt size={12} color="c9" style={styles.whole}>
          创建：{dayOf(info.createTime) || '—'}
        </Txt>
      </View>
    </>
  );
  // Comes first, so `onRemove` wins over `selected` and `onPress`. The frame is a plain `View`,
  // which leaves the cross as the only thing to tap.
  if (onRemove) return <View style={[styles.card, styles.bordered]}>{card}</View>;
  // Compared with `undefined` and not by truthiness: `false` means a viewing that can be chosen
  // but isn't yet, and it must still get its mark.
  if (selected === undefined)
    return (
      <Touch style={[styles.card, styles.apart]} onPress={onPress}>
        {card}
      </Touch>
    );
  // No `Touch` here, since one would take the taps from the row around it. `fill` gives the card
  // the width that the mark leaves.
  return (
    <View style={[styles.choice, styles.apart]}>
      <SelectMark isActive={selected} />
      <View style={[styles.card, styles.fill]}>{card}</View>
    </View>
  );
}

/**
 * Labels and dates use `whole` and keep their width, while names use `shrink` and are cut off
 * first when a line gets tight. `overflow: 'hidden'` on the card clips the foot's background to
 * the rounded corners. The margins are in `apart`, so a removable card has none of its own and its
 * list has to space it.
 */
const styles = StyleSheet.create({
  apart: { marginHorizontal: spacings.page, marginTop: spacings.card },
  card: { borderRadius: radii.card, backgroundColor: colors.cf, overflow: 'hidden' },
  bordered: { borderWidth: 1, borderColor: colors.ce },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  content: { flexDirection: 'row', gap: 8, padding: spacings.card },
  texts: { flex: 1, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, minHeight: 20 },
  // On a narrow phone the companions have a line of their own.
  wrap: { flexWrap: 'wrap' },
  name: { flex: 1 },
  people: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  shrink: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  house: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: colors.cf6,
    overflow: 'hidden',
  },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 30,
    paddingHorizontal: spacings.card,
    backgroundColor: colors.bg3,
  },
});
