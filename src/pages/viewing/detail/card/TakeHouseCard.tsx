/*
 * Shows the house of a viewing and lets it be exchanged for one of either kind. The kind follows
 * from the house number alone and decides both the label on the picture and the page that opens.
 * `choosing` says which of the two pickers is open, so they are never open together. Either hands
 * its choice to `edit` as `houseNo`, and the kind is worked out again when the changed viewing
 * comes in.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { houseKindNames, houseKindOf } from '@/api/record/house/houseKind';
import type { TakeLookDetail } from '@/api/record/viewing/takeLook';
import { knownAmount } from '@/api/value/knownAmount';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { aliasLine } from '@/components/record/house/houseFacts';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { NewHousePickerModal } from '@/components/record/newHouse/NewHousePickerModal';
import { SecondHousePickerModal } from '@/components/record/secondHouse/SecondHousePickerModal';
import { EditLink } from '@/components/ui/button/EditLink';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import type { EditViewing } from '../useViewingEdit';
import { addressLine, houseLine } from '../viewedHouseTexts';

interface TakeHouseCardProps {
  viewing: TakeLookDetail;
  /** Missing while nothing can be changed. */
  edit?: EditViewing;
}

/** The house that was shown on a viewing. */
export function TakeHouseCard({ viewing, edit }: TakeHouseCardProps) {
  // An absent number becomes '', which disables the way to the house's page. An absent house
  // becomes an empty object, so its fields can be read below and come out undefined.
  const { houseNo = '', houseDetail: house = {} } = viewing;
  const navigation = useNavigation<Navigation>();
  // Undefined while no picker is open. It is independent of `kind`, since a new house may be
  // exchanged for a second-hand one and the other way round.
  const [choosing, setChoosing] = useState<'newHouse' | 'secondHouse'>();
  // Whatever else `houseKindOf` answers counts as 'secondHouse', also for an empty number, so
  // `kind` has just the two values that the choice of page below covers.
  const kind = houseKindOf(houseNo) === 'newHouse' ? 'newHouse' : 'secondHouse';
  // Has to agree with `kind`, because the page gets the bare number as its `id`.
  const page = kind === 'newHouse' ? 'NewHouseDetail' : 'SecondHouseDetail';
  const close = () => setChoosing(undefined);

  // The price falls back from `averagePrice` to `salePriceAvg` when `knownAmount` gives null or
  // undefined for the first; if it does so for both, the text is —元/㎡. The pickers differ in the
  // field they read, `newHouseNo` or `secondHouseNo`, but both fill the same `houseNo`. Exchanging
  // a new house for a second-hand one therefore also turns the label and the page to
  // 'secondHouse'. An empty choice changes nothing.
  return (
    <DetailCard
      title="带看房源"
      right={
        edit && (
          <View style={styles.links}>
            <EditLink label="换楼盘" onPress={() => setChoosing('newHouse')} />
            <EditLink label="换二手房" onPress={() => setChoosing('secondHouse')} />
          </View>
        )
      }
    >
      <Touch
        accessibilityLabel="房源详情"
        disabled={!houseNo}
        style={styles.house}
        onPress={() => navigation.push(page, { id: houseNo })}
      >
        <HouseThumb url={house.homePage} label={houseKindNames[kind]} style={styles.cover} />
        <View style={styles.texts}>
          <View style={styles.row}>
            <Txt bold style={styles.name}>
              {house.residentialQuartersName || '—'}
            </Txt>
            {house.sellStatusName && (
              <Txt size={10} style={styles.status}>
                {house.sellStatusName}
              </Txt>
            )}
            <Txt size={12} color="warning" style={styles.price}>
              {knownAmount(house.averagePrice) ?? knownAmount(house.salePriceAvg) ?? '—'}元/㎡
            </Txt>
          </View>
          <Txt size={12} color="c9" numberOfLines={1}>
            {aliasLine(house.alias)}
          </Txt>
          <FitTxt size={12} color="c6">
            {houseLine(house)}
          </FitTxt>
          <PlaceLine text={addressLine(house)} />
        </View>
      </Touch>
      <NewHousePickerModal
        visible={choosing === 'newHouse'}
        title="选择新房"
        onClose={close}
        onConfirm={([chosen]) => chosen && edit?.({ houseNo: chosen.newHouseNo })}
      />
      <SecondHousePickerModal
        visible={choosing === 'secondHouse'}
        title="选择二手房"
        onClose={close}
        onConfirm={([chosen]) => chosen && edit?.({ houseNo: chosen.secondHouseNo })}
      />
    </DetailCard>
  );
}

/**
 * In the title row only `name` may shrink, so status and price stay whole beside a long name. The
 * automatic left margin pushes the price to the right edge whether or not there is a status.
 */
const styles = StyleSheet.create({
  links: { flexDirection: 'row', gap: 14 },
  house: { flexDirection: 'row', gap: 10 },
  cover: { width: 80, height: 70 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 2 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  name: { flexShrink: 1 },
  status: { flexShrink: 0, color: '#2C923A' },
  price: { flexShrink: 0, marginLeft: 'auto' },
});
