/*
 * Shows the newest record of one kind, a special offer or a deal, in a card that links to the full
 * list. What differs between the kinds comes in as props, down to `renderFacts`, whose result is
 * placed inside `RoomRecordFacts`. The card itself is always drawn; its body is the record, the
 * empty text or a button to load again, and stays blank during the first load.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyRoomRecord } from '@/api/record/newHouse/roomRecord';
import { Empty } from '@/components/list/Empty';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import type { CommunityBuildings } from '@/components/record/house/building/roomNames';
import { useRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { colors, radii } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { RoomRecordFacts } from '../room/RoomRecordFacts';

export interface RoomSectionProps {
  /** The new house. */
  id: string;
  /** Its community, and the buildings there once they have loaded. */
  rId?: string;
  community?: CommunityBuildings;
}

/**
 * `fetchName`, `signal` and `path` have to be given as a matching set: the types would also accept
 * 'specialList' together with 'Deal'.
 */
interface NewestRoomRecordProps extends RoomSectionProps {
  title: string;
  empty: string;
  fetchName: 'specialList' | 'dealList';
  signal: 'special' | 'deal';
  /** The screen with all of them. */
  path: 'CheapHouse' | 'Deal';
  more?: string;
  renderFacts(newest: AnyRoomRecord): ReactNode;
}

/** The newest special offer or sale of a project. */
export function NewestRoomRecord({ id, rId, community, fetchName, signal, path, ...kind }: NewestRoomRecordProps) {
  const navigation = useNavigation<Navigation>();
  // Asks for one record and passes no order, so the order of the answer decides which one counts
  // as the newest.
  const { data, loading, refresh } = useRecord({
    fetchName,
    params: { houseNo: id, current: 1, size: 1 },
    translateKeys: ['updateId'],
  });
  useRefreshListener(signal, refresh);
  // Undefined both before the answer and for an empty list; `data` tells the two apart below.
  const newest = data?.records?.[0];
  // The link is left out without `rId`, which the screen behind it takes as a parameter.
  return (
    <DetailCard
      title={kind.title}
      right={rId && <MoreLink label={kind.more} onPress={() => navigation.push(path, { id, rId })} />}
    >
      {newest && (
        <View style={styles.box}>
          <RoomRecordFacts record={newest} community={community}>
            {kind.renderFacts(newest)}
          </RoomRecordFacts>
        </View>
      )}
      {data && !newest && <Empty tips={kind.empty} />}
      {!data && !loading && <LoadAgain onPress={refresh} />}
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
});
