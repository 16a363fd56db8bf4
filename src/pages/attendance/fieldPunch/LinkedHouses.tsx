/*
 * Gathers the houses linked to a punch from two pickers into one list that the parent owns. The
 * header's main action opens the picker of new houses, its second action that of second-hand ones.
 * Whichever of them confirms, linkedHouse brings the records into one shape before they join the
 * rows, so that a single row component can show both. Additions and removals alike reach onChange
 * as a whole list.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { knownAmount } from '@/api/value/knownAmount';
import { withPicked } from '@/api/value/withPicked';
import { Empty } from '@/components/list/Empty';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { NewHousePickerModal } from '@/components/record/newHouse/NewHousePickerModal';
import { SecondHousePickerModal } from '@/components/record/secondHouse/SecondHousePickerModal';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { type LinkedHouse, linkedHouse } from './fieldPunch';
import type { LinkedProps } from './LinkedViewings';
import { LinkHeader } from './LinkHeader';

/** New houses and listings in one list. */
export function LinkedHouses({ rows, required, onChange }: LinkedProps<LinkedHouse>) {
  // One state for two pickers, so that they can't be visible together; undefined means that
  // neither is.
  const [picking, setPicking] = useKeptState<'newHouse' | 'secondHouse' | undefined>('picking houses', undefined);
  // The records are converted first, since rows holds LinkedHouse values and it is linkedHouse
  // that fills houseNo from either kind's own number.
  const add = (picked: Parameters<typeof linkedHouse>[0][]) =>
    onChange(withPicked(rows, picked.map(linkedHouse), 'houseNo'));
  // What the two pickers share. Without "as const", selectMode would widen to string and lose its
  // literal type.
  const picker = { selectMode: 'multiple', onClose: () => setPicking(undefined), onConfirm: add } as const;
  return (
    <View>
      <LinkHeader
        required={required}
        label="关联房源"
        relatedText="楼盘"
        onPress={() => setPicking('newHouse')}
        subRelated="二手房"
        onSubPress={() => setPicking('secondHouse')}
      />
      {rows.length === 0 && <Empty size={65} tips="请选择关联房源~" />}
      {rows.map((row) => (
        <HouseRow
          key={row.houseNo}
          house={row}
          remove={() => onChange(rows.filter(({ houseNo }) => houseNo !== row.houseNo))}
        />
      ))}
      <NewHousePickerModal {...picker} visible={picking === 'newHouse'} title="选择新房" />
      <SecondHousePickerModal {...picker} visible={picking === 'secondHouse'} title="选择二手房" />
    </View>
  );
}

/**
 * A LinkedHouse has no field for its kind, so the picture's label is told from the number: BNH1 is
 * labelled 新房, SH1 and whatever else doesn't start with BNH 二手房.
 */
const HouseRow = ({ house, remove }: { house: LinkedHouse; remove(): void }) => (
  <View style={styles.row}>
    <HouseThumb
      url={house.homePage}
      label={house.houseNo.startsWith('BNH') ? '新房' : '二手房'}
      style={styles.picture}
    />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Txt bold numberOfLines={1} style={styles.name}>
          {house.houseName || '—'}
        </Txt>
        <Txt color="primary">
          {knownAmount(house.price) ?? '—'}
          <Txt size={10} color="c9">
            元/㎡
          </Txt>
        </Txt>
      </View>
      <Txt size={12} color="c9" numberOfLines={1}>
        {house.tips}
      </Txt>
    </View>
    <Touch hitSlop={8} accessibilityLabel="移除" onPress={remove}>
      <X size={16} color={colors.c9} />
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  picture: { width: 60, height: 45 },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
