/*
 * Stacks one card per house, and draws nothing for an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { FootprintHouseCard } from '../../footprint/FootprintHouseCard';
import type { RelatedHouse } from '../followRow';

/** The houses that were deleted or came back. */
export function FollowHouseCards({ infos }: { infos: RelatedHouse[] }) {
  if (!infos.length) return null;
  // `name` comes after the spread so that it wins: a house without a known name then shows the
  // "未知" held in `houseName`.
  return (
    <View style={styles.cards}>
      {infos.map((house) => (
        <FootprintHouseCard key={house.houseId} houseNo={house.houseId} house={{ ...house, name: house.houseName }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 8 } });
