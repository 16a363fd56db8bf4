/*
 * Edits a list of house records: a picker adds to it, a swipe removes from it. The list itself
 * isn't kept here; adding and removing both build a new array from the current value and report it
 * to the form. `newHouseNo` is the identity of a house throughout, for skipping duplicates, for
 * removal and for the React keys, so it must be unique within the list.
 */
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { knownAmount } from '@/api/value/knownAmount';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { houseLine, roomsOf } from '@/components/record/house/houseFacts';
import { NewHousePickerModal } from '@/components/record/newHouse/NewHousePickerModal';
import { FitTxt } from '@/components/ui/FitTxt';
import { SwipeAction } from '@/components/ui/SwipeAction';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { missing } from '../checks';
import { FieldAction } from '../FieldAction';
import { FieldFrame } from '../FieldFrame';
import type { FieldProps } from '../FieldProps';
import { useField } from '../useField';
import { useOpenPicker } from '../useOpenPicker';

interface HouseKeys {
  /** How many houses the field can hold. */
  maxLength?: number;
}

type CardHouseProps = HouseKeys & FieldProps<readonly NewHouseRecord[]>;

/** A short list of new houses. */
export function CardHouse(props: CardHouseProps) {
  const { maxLength = Number.POSITIVE_INFINITY } = props;
  const houses = props.value ?? [];
  // An empty array is passed on as '', so that a required field without houses counts as blank.
  const { hint, report } = useField(props, (value) => missing(props, value?.length ? value : '', '请选择'));
  const [picking, setPicking] = useOpenPicker(props.label);
  // Without `maxLength` the limit is infinite and this stays false. A full list only disables
  // adding; houses can still be removed.
  const isFull = houses.length >= maxLength;

  const add = (chosen: NewHouseRecord[]) => {
    // Houses that the field already holds are dropped from the choice, so choosing one again
    // neither doubles nor moves it.
    const fresh = chosen.filter((one) => !houses.some(({ newHouseNo }) => newHouseNo === one.newHouseNo));
    // Held houses come first, so the cut falls on the new ones: with a limit of 3, two held and
    // two fresh, only the first fresh one gets in.
    report([...houses, ...fresh].slice(0, maxLength));
  };

  return (
    <FieldFrame
      {...props}
      hint={hint}
      right={<FieldAction icon={Plus} label="添加" disabled={isFull} onPress={() => setPicking(true)} />}
    >
      {houses.map((house) => (
        <SwipeAction
          key={house.newHouseNo}
          owner={house.newHouseNo}
          label="移除"
          color="cf"
          backgroundColor={colors.red}
          onPress={() => report(houses.filter(({ newHouseNo }) => newHouseNo !== house.newHouseNo))}
        >
          <HouseRow house={house} />
        </SwipeAction>
      ))}
      {picking !== undefined && (
        <NewHousePickerModal
          visible={picking}
          title="选择新房"
          selectMode="multiple"
          onClose={() => setPicking(false)}
          onConfirm={add}
        />
      )}
    </FieldFrame>
  );
}

function HouseRow({ house }: { house: NewHouseRecord }) {
  const { areaCodeName, businessCodeName, decorateTypeName } = house;
  // An end without a known amount shows as a slash: 89 with no upper end reads 89-/㎡.
  const [areaMin, areaMax] = [knownAmount(house.houseAreaMin), knownAmount(house.houseAreaMax)];
  // Rooms 2 and 3 read 2/3室; an empty list becomes a dash.
  const rooms = roomsOf(house.roomlayoutRoom);
  const facts = [
    `${areaCodeName || '/'}-${businessCodeName || '/'}`,
    `${areaMin ?? '/'}-${areaMax ?? '/'}㎡`,
    rooms.length ? `${rooms.join('/')}室` : '—',
    decorateTypeName || '—',
  ];
  // Of a house that the backend no longer knows, follow-ups keep only the name and the place.
  const isKnown = [areaMin, areaMax, rooms.length, decorateTypeName].some(Boolean);
  // The joined facts show once one of area, rooms or decoration is known; otherwise `houseLine`
  // takes their place, and a dash if that is empty too.
  return (
    <View style={styles.row}>
      <HouseThumb url={house.homePage} label={house.sellStatusName} color="#2C923A" />
      <View style={styles.text}>
        <View style={styles.line}>
          <Txt numberOfLines={2} style={styles.name}>
            {house.residentialQuartersName || '—'}
          </Txt>
          <Txt size={12} color="warning">
            {knownAmount(house.averagePrice) ?? '—'}元/㎡
          </Txt>
        </View>
        <FitTxt size={12} color="c9">
          {isKnown ? facts.join(' | ') : houseLine(house) || '—'}
        </FitTxt>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 12, paddingVertical: 8, backgroundColor: colors.cf },
  text: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
