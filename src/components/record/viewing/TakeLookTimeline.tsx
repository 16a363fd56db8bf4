/*
 * Shows viewings as a timeline, with a heading wherever the day changes and a card for each
 * viewing. A heading depends only on the row before, so `infos` has to arrive ordered by day;
 * nothing is sorted here. A tap on a card opens the viewing, and a tap on the place inside it
 * opens the house, unless it is of the kind `secondHouse`. Without viewings an empty state is
 * shown.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { houseKindOf } from '@/api/record/house/houseKind';
import type { TakeLookRecord } from '@/api/record/viewing/takeLook';
import { Empty } from '@/components/list/Empty';
import { TimelineRow } from '@/components/list/timeline/TimelineRow';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { colors, radii } from '@/components/ui/theme';
import { openHouseByNo } from '../house/openHouseByNo';
import { ViewingTags } from './ViewingTags';

interface TakeLookTimelineProps {
  infos: readonly TakeLookRecord[];
  /** At the sides. */
  paddingH?: number;
}

/** The viewings of a customer, by their days. */
export const TakeLookTimeline = ({ infos, paddingH = 10 }: TakeLookTimelineProps) =>
  infos.length ? (
    <View style={{ paddingHorizontal: paddingH }}>
      {infos.map((info, i) => {
        const day = dayOf(info);
        // For the days 05, 05, 04 the first and third rows get a heading. Were the days mixed, as
        // in 05, 04, 05, the same day would be headed twice.
        const isNew = !i || day !== dayOf(infos[i - 1]);
        return (
          <TimelineRow key={info.id} day={isNew ? `${day ?? '—'} 带看` : undefined}>
            <ViewingCard info={info} />
          </TimelineRow>
        );
      })}
    </View>
  ) : (
    <View style={styles.empty}>
      <Empty />
    </View>
  );

/**
 * The part before the space: '2026-01-01 10:00:00' gives '2026-01-01'. Without a date it is
 * `undefined`, so neighbouring viewings without one share a single heading with a dash.
 */
const dayOf = (info?: TakeLookRecord) => info?.lookDate?.split(' ')[0];

/**
 * One `Touch` lies in another: the inner one takes the taps on the place, even when `openHouse`
 * then does nothing, and the rest of the card opens the viewing.
 */
function ViewingCard({ info }: { info: TakeLookRecord }) {
  // The default lets `houseKindOf` get a text even when the viewing has no house number.
  const { lookId, houseNo = '', employeeIdInfo, keepPhotos, approver } = info;
  const navigation = useNavigation<Navigation>();
  // Listings have no page that says anything about a viewing.
  const openHouse = () => houseKindOf(houseNo) !== 'secondHouse' && openHouseByNo(navigation, houseNo);
  // The page is opened by `lookId`, whereas the timeline keys its rows by `id`; the two aren't
  // interchangeable.
  return (
    <Touch
      // No button to screen readers, since it contains another.
      accessibilityRole={undefined}
      style={styles.card}
      onPress={() => navigation.push('TakeDetail', { id: lookId })}
    >
      <View style={styles.row}>
        <Avatar size={24} photo={employeeIdInfo?.photo} />
        <Txt numberOfLines={1} style={styles.agent}>
          {employeeIdInfo?.name || '—'}
        </Txt>
        <ViewingTags info={info} />
      </View>
      {Boolean(keepPhotos?.length) && (
        <View style={styles.row}>
          <Txt size={12} color="c9">
            陪看人员：
          </Txt>
          <AvatarStack photos={keepPhotos} maxLength={3} showOmit />
          <Txt size={12} numberOfLines={1} style={styles.shrink}>
            {info.keepName || '—'}
          </Txt>
        </View>
      )}
      <View style={styles.row}>
        <Txt size={12} color="c9">
          审核人：
        </Txt>
        {approver && <Avatar size={20} photo={approver.photo} />}
        <Txt size={12}>{approver?.name ?? '—'}</Txt>
      </View>
      <Touch hitSlop={4} style={styles.house} onPress={openHouse}>
        <Txt size={12} color="c6" numberOfLines={2}>
          {info.residentialQuartersName || '—'}
        </Txt>
      </Touch>
    </Touch>
  );
}

/**
 * `alignSelf` makes the box of the place as wide as its text, and `maxWidth` keeps a long one
 * inside the card.
 */
const styles = StyleSheet.create({
  empty: { paddingTop: 30 },
  card: { gap: 8, marginBottom: 10, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  agent: { flex: 1 },
  shrink: { flexShrink: 1 },
  house: { alignSelf: 'flex-start', maxWidth: '100%', padding: 6, borderRadius: 4, backgroundColor: colors.cf6 },
});
