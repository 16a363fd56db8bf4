/*
 * Draws a house beside its picture in a few lines, or a placeholder while there is no data: a
 * spinner at first, a line for trying again after an error. It loads nothing itself, so the popup
 * and the customers' card can share it. The small form has a smaller picture and puts name and
 * price on one line.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { sizeFacts } from '@/components/record/house/houseFacts';
import { FitTxt } from '@/components/ui/FitTxt';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import type { MapHouseRecord } from './useMapHouse';

interface HouseMapSummaryProps {
  record: MapHouseRecord;
  small?: boolean;
  /** Metres from the house that the map was opened from. */
  distance?: number;
  onPress(): void;
}

/** A house on the map in a few lines. */
export function HouseMapSummary({ record, small, distance, onPress }: HouseMapSummaryProps) {
  const { data, error, refresh } = record;
  // Data is looked at before the error, so a record that has both still shows the house. The
  // waiting heights are those of the picture with its padding, 60 + 2 × 12 = 84 and 80 + 2 × 12 =
  // 104, which keeps the card from jumping when the house arrives.
  if (!data)
    return (
      <View style={[styles.waiting, { height: small ? 84 : 104 }]}>
        {error === undefined ? <ActivityIndicator color={colors.primary} /> : retryLine(refresh)}
      </View>
    );

  const region = [data.areaCodeName, data.businessCodeName];
  // The region counts as one fact, and only when both names are there; a single name is left out.
  const facts = [...(region.every(Boolean) ? [region.join(' ')] : []), ...sizeFacts(data)];
  const name = (
    <Txt size={16} bold numberOfLines={2} style={small && styles.name}>
      {data.residentialQuartersName || '—'}
    </Txt>
  );
  // A missing, zero or unreadable price shows as a dash, and 12000.00 loses its decimals.
  const price = (
    <Txt size={12} color="c6" style={styles.price}>
      <Txt bold color="warning">
        {Number(data.averagePrice) || '—'}
      </Txt>
      元/㎡
    </Txt>
  );
  // `Boolean(distance)` is needed because a bare 0 would be rendered as text outside a text
  // component, which React Native doesn't allow.
  return (
    <Touch style={styles.row} onPress={onPress}>
      <HouseThumb url={data.homePage} style={small ? styles.smallPicture : styles.picture} />
      <View style={styles.text}>
        {small ? (
          <View style={styles.line}>
            {name}
            {price}
          </View>
        ) : (
          <>
            {name}
            {price}
          </>
        )}
        <FitTxt size={12} color="c6">
          {facts.join(' | ') || '—'}
        </FitTxt>
        <View style={styles.line}>
          <Txt size={10} color="c9" style={styles.tag}>
            暂无标签
          </Txt>
          {Boolean(distance) && (
            <FitTxt size={10} color="c9">
              距离当前楼盘：{distance}m
            </FitTxt>
          )}
        </View>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  waiting: { justifyContent: 'center' },
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: spacings.page, paddingVertical: 12 },
  picture: { width: 98, height: 80 },
  smallPicture: { width: 80, height: 60 },
  text: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1 },
  price: { flexShrink: 0 },
  tag: { paddingHorizontal: 4, paddingVertical: 2, borderRadius: 4, backgroundColor: colors.cf6 },
});
