/*
 * Lets the user pick the house from one of two pickers, new houses or second-hand listings. Both
 * hand their choice to the same `choose`, so the viewing holds one house whichever list it came
 * from, and a later pick replaces the earlier one.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import House from 'lucide-react-native/icons/house';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { NewHousePickerModal } from '@/components/record/newHouse/NewHousePickerModal';
import { SecondHousePickerModal } from '@/components/record/secondHouse/SecondHousePickerModal';
import { ChosenHouseCard } from './ChosenHouseCard';
import type { ChosenHouse, SectionProps } from './newViewing';

/** The house that is shown to the customer. */
export function AddTakeHouseSection({ viewing: { house }, change }: SectionProps) {
  // One value for both pickers, so they can't be open together; undefined means that both are
  // closed.
  const [choosing, setChoosing] = useState<'newHouse' | 'secondHouse'>();
  const close = () => setChoosing(undefined);
  // Takes the first record of the list. With an empty list `chosen` is undefined and the house
  // stays as it was.
  const choose = ([chosen]: ChosenHouse[]) => chosen && change({ house: chosen });
  return (
    <FieldFrame
      required
      label="带看房源"
      right={
        <View style={styles.actions}>
          <FieldAction icon={Building2} label="选楼盘" onPress={() => setChoosing('newHouse')} />
          <FieldAction icon={House} label="选二手房" onPress={() => setChoosing('secondHouse')} />
        </View>
      }
    >
      {house && <ChosenHouseCard house={house} />}
      <NewHousePickerModal visible={choosing === 'newHouse'} title="选择新房" onClose={close} onConfirm={choose} />
      <SecondHousePickerModal
        visible={choosing === 'secondHouse'}
        title="选择二手房"
        onClose={close}
        onConfirm={choose}
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({ actions: { flexDirection: 'row', gap: 14, marginLeft: 'auto' } });
