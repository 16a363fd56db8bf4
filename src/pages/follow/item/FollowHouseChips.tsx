/*
 * Shows the houses of a follow-up as small chips that wrap over several lines. Each chip opens its
 * house by number, or shows a toast if the number is of no known kind.
 */
import { useNavigation } from '@react-navigation/native';
import Building2 from 'lucide-react-native/icons/building-2';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { openHouseByNo } from '@/components/record/house/openHouseByNo';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { RelatedHouse } from './followRow';

/**
 * Just the fields a chip reads, though the list spreads a whole house into it.
 */
type FollowHouseChipProps = Pick<RelatedHouse, 'houseId' | 'houseName'>;

/** Leads to the page of a house. */
function FollowHouseChip({ houseId, houseName }: FollowHouseChipProps) {
  const navigation = useNavigation<Navigation>();
  const open = () => {
    // The prefix has to stand at the very start and in capitals: "SH12" opens a page, while "sh12"
    // and "XSH12" end in the toast. A new kind of house must be added here before its chips lead
    // anywhere.
    if (/^(BNH|SH|RD)/.test(houseId)) openHouseByNo(navigation, houseId);
    else Toast.show('未知房源类型');
  };
  return (
    <Touch hitSlop={4} style={styles.chip} onPress={open}>
      <Building2 size={12} color={colors.primary} />
      <Txt size={12} color="primary" numberOfLines={1} style={styles.name}>
        {houseName}
      </Txt>
    </Touch>
  );
}

export function FollowHouseChips({ houses }: { houses: RelatedHouse[] }) {
  // An empty view would still count as a child and take up a gap in the card around it.
  if (!houses.length) return null;
  return (
    <View style={styles.chips}>
      {houses.map((house) => (
        <FollowHouseChip key={house.houseId} {...house} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: colors.bg3,
  },
  name: { flexShrink: 1 },
});
