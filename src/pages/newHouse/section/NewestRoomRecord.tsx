import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RoomRecord } from '@/api/record/newHouse/roomRecord';
import type { PageOf } from '@/api/record/page';
import { Empty } from '@/components/list/Empty';
import { DetailCard, LoadAgain } from '@/components/record/detail/DetailCard';
import type { CommunityBuildings } from '@/components/record/house/roomNames';
import type { LoadedRecord } from '@/components/record/useRecord';
import { MoreLink } from '@/components/ui/MoreLink';
import { colors, radii } from '@/components/ui/theme';
import { RoomRecordFacts } from '../room/RoomRecordFacts';

export interface RoomSectionProps {
  /** The new house. */
  id: string;
  /** Its community, and the buildings there once they have loaded. */
  rId?: string;
  community?: CommunityBuildings;
}

interface NewestRoomRecordProps<Kept> {
  title: string;
  empty: string;
  record: LoadedRecord<PageOf<Kept>>;
  community?: CommunityBuildings;
  more?: string;
  openAll?(): void;
  renderFacts(newest: Kept): ReactNode;
}

/** The first of all that is told of single homes of a project. */
export function NewestRoomRecord<Kept extends RoomRecord>({
  title,
  empty,
  record: { data, loading, refresh },
  community,
  more,
  openAll,
  renderFacts,
}: NewestRoomRecordProps<Kept>) {
  const newest = data?.records?.[0];
  return (
    <DetailCard title={title} right={openAll && <MoreLink label={more} onPress={openAll} />}>
      {newest && (
        <View style={styles.box}>
          <RoomRecordFacts record={newest} community={community}>
            {renderFacts(newest)}
          </RoomRecordFacts>
        </View>
      )}
      {data && !newest && <Empty tips={empty} />}
      {!data && !loading && <LoadAgain onPress={refresh} />}
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
});
