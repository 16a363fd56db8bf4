/*
 * Lets the user gather a list of new houses that the parent owns; the state kept here is only
 * whether the picker is open and whether the list is unfolded. Confirming the picker merges its
 * choice into `houses`, and removing a card filters by id. Both hand a whole new list to
 * `onChange`, and the cards follow once the parent passes it back.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { NewHouseCard } from '@/components/record/newHouse/NewHouseCard';
import { NewHousePickerModal } from '@/components/record/newHouse/NewHousePickerModal';
import { Touch } from '@/components/ui/Touch';
import { colors, spacings } from '@/components/ui/theme';

interface CalcHousePickerProps {
  houses: readonly NewHouseRecord[];
  onChange(houses: readonly NewHouseRecord[]): void;
}

const few = 2;

/** Any number of projects, each of them once. */
export function CalcHousePicker({ houses, onChange }: CalcHousePickerProps) {
  const [picking, setPicking] = useState(false);
  const [expanded, setExpanded] = useState(false);
  // With five houses and `expanded` false, two cards are drawn and the button to unfold appears
  // because 2 < 5.
  const shown = expanded ? houses : houses.slice(0, few);

  const add = (picked: NewHouseRecord[]) => {
    setExpanded(false);
    // The Map keeps one entry per id. A house picked again keeps its old place but takes the newly
    // picked record: [A, B] with [B2, C] added gives [A, B2, C].
    onChange([...new Map([...houses, ...picked].map((house) => [house.id, house])).values()]);
  };
  return (
    <>
      <ChoiceRow label="新房" onPress={() => setPicking(true)} />
      <View style={styles.houses}>
        {shown.map((house) => (
          <NewHouseCard
            key={house.id}
            info={house}
            hiddenPushLine
            slidToDelete
            handleRemove={() => onChange(houses.filter(({ id }) => id !== house.id))}
          />
        ))}
      </View>
      {shown.length < houses.length && (
        <Touch accessibilityLabel="展开" style={styles.more} onPress={() => setExpanded(true)}>
          <ChevronDown size={20} color={colors.c9} />
        </Touch>
      )}
      <NewHousePickerModal
        visible={picking}
        title="关联新房"
        selectMode="multiple"
        onClose={() => setPicking(false)}
        onConfirm={add}
      />
    </>
  );
}

const styles = StyleSheet.create({
  /** The row above and the first card each have a margin: one of them is enough. */
  houses: { marginTop: -spacings.card },
  more: { alignItems: 'center', justifyContent: 'center', height: 40 },
});
