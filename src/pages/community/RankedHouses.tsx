/*
 * Turns ranked records into rows of community or new house cards, as houseType says. Ranks are
 * given by position before empty records are dropped, and a message replaces the list if nothing
 * is left. A tap on a card opens its details, and sharing goes through one sheet that all rows
 * reach by a ref.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { CommunityRecord } from '@/api/record/community/community';
import { type RankedKind, rankedKinds } from '@/api/record/house/ranking';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { Empty } from '@/components/list/Empty';
import { StaticRecyclerList } from '@/components/list/StaticRecyclerList';
import { CommunityCard } from '@/components/record/community/CommunityCard';
import { NewHouseCard } from '@/components/record/newHouse/NewHouseCard';
import { ShareSheet, type ShareSheetHandle } from '@/components/share/ShareSheet';
import type { Navigation } from '@/components/ui/screen/route';

interface RankedHousesProps {
  /**
   * Decides how each record is read, and must fit houses: the rows cast to the matching type
   * without a check.
   */
  houseType: RankedKind;
  /** In the order of their rank; a house that the backend no longer knows is an empty record. */
  houses: readonly Partial<CommunityRecord | NewHouseRecord>[];
}

/**
 * The fixed height of a row by kind, which has to agree with the card drawn in it.
 */
const rowHeights = { [rankedKinds.community]: 193, [rankedKinds.newHouse]: 183 };

/** A ranking, each house with its place. */
export function RankedHouses({ houseType, houses }: RankedHousesProps) {
  const navigation = useNavigation<Navigation>();
  const sheet = useRef<ShareSheetHandle>(null);

  const communityRow = (info: CommunityRecord, rank: number) => (
    <CommunityCard
      info={info}
      rank={rank}
      handleClick={() => navigation.push('CommunityDetail', { id: info.residentialQuarterNo })}
      handleShare={() => sheet.current?.share(info.residentialQuarterNo)}
    />
  );
  const newHouseRow = (info: NewHouseRecord, rank: number) => (
    <NewHouseCard
      info={info}
      rank={rank}
      handleClick={() => navigation.push('NewHouseDetail', { id: info.newHouseNo })}
      handleShare={() => sheet.current?.share(info.newHouseNo)}
    />
  );

  // Numbering comes before filtering, so a dropped house leaves a gap instead of moving the others
  // up: [A, {}, C] gives A rank 1 and C rank 3.
  const ranked = houses.map((house, at) => ({ house, rank: at + 1 })).filter(({ house }) => Object.keys(house).length);
  if (!ranked.length) return <Empty tips="该区域暂无榜单信息~" />;
  return (
    <>
      <StaticRecyclerList
        infos={ranked}
        height={rowHeights[houseType]}
        paddingB={20}
        renderItem={({ house, rank }) =>
          houseType === rankedKinds.community
            ? communityRow(house as CommunityRecord, rank)
            : newHouseRow(house as NewHouseRecord, rank)
        }
      />
      <ShareSheet ref={sheet} />
    </>
  );
}
