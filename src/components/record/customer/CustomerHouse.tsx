/*
 * Shows a house as a small cover picture with two lines beside it: its name, and the place, price
 * and rooms as put together by `houseSummary`. The kind of house, read from its number, and the
 * count of houses lie over the picture.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { HouseInfo } from '@/api/record/customer/customer';
import { houseKindNames, houseKindOf } from '@/api/record/house/houseKind';
import { toUri } from '@/api/value/toUri';
import { FitTxt } from '@/components/ui/FitTxt';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { houseSummary } from './houseSummary';

interface CustomerHouseProps {
  /**
   * Also the recycling key of the picture: when a list reuses the row for another house, the new
   * key clears the old picture while the next one loads.
   */
  houseNo?: string;
  house: HouseInfo;
  /** How many houses the customer is interested in. */
  count: number;
}

/** The house that a customer asked about last. */
export function CustomerHouse({ houseNo = '', house, count }: CustomerHouseProps) {
  // A number from which no kind can be read is labelled as a community.
  const kind = houseKindOf(houseNo) ?? 'community';
  const cover = house.homePage ? toUri(house.homePage) : require('@/asset/img/record/house.svg');
  return (
    <View style={styles.row}>
      <View style={styles.cover}>
        <Image source={cover} style={StyleSheet.absoluteFill} recyclingKey={houseNo} />
        <Txt size={8} color="cf" style={styles.kind}>
          {houseKindNames[kind]}
        </Txt>
        <Txt size={8} color="cf" style={styles.count}>
          共{count}套
        </Txt>
      </View>
      <View style={styles.text}>
        <Txt bold numberOfLines={1}>
          {house.name || '—'}
        </Txt>
        <FitTxt size={12} color="c9">
          {houseSummary(house)}
        </FitTxt>
      </View>
    </View>
  );
}

/**
 * `space-between` on the cover sends the kind to the top and the count to the bottom. The picture
 * is positioned absolutely, so it takes no part in that.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  cover: { width: 60, height: 45, borderRadius: 6, overflow: 'hidden', justifyContent: 'space-between' },
  kind: {
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    lineHeight: 14,
    borderBottomRightRadius: 6,
    backgroundColor: colors.primary,
  },
  count: { lineHeight: 14, textAlign: 'center', backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  text: { flex: 1, justifyContent: 'space-evenly' },
});
