import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { sizeFacts } from '@/components/record/house/houseFacts';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface NewHouseRowProps {
  house: NewHouseRecord;
  /** Shown on the picture. */
  label?: string;
  price: string;
  /** Stands between the names of the district and of the business circle. */
  between: '' | '-';
  /** Shown at the right end of the name's line. */
  right?: ReactNode;
  /** Shown below the facts. */
  children?: ReactNode;
}

/** A new house that may suit the customer. */
export function NewHouseRow({ house, label, price, between, right, children }: NewHouseRowProps) {
  const navigation = useNavigation<Navigation>();
  const { areaCodeName, businessCodeName, decorateTypeName } = house;
  const place = areaCodeName && businessCodeName && `${areaCodeName}${between}${businessCodeName}`;
  return (
    <Touch style={styles.row} onPress={() => navigation.push('NewHouseDetail', { id: house.newHouseNo })}>
      <HouseThumb url={house.homePage} label={label} color={colors.success} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Txt bold numberOfLines={2} style={styles.name}>
            {house.residentialQuartersName || '—'}
          </Txt>
          <Txt size={12} color="primary">
            {price}
          </Txt>
          <View style={styles.right}>{right}</View>
        </View>
        <FitTxt size={10} color="c9">
          {[place, ...sizeFacts(house), decorateTypeName].filter(Boolean).join(' | ') || '—'}
        </FitTxt>
        {children}
      </View>
    </Touch>
  );
}

/** How far the house is from the one that the customer wants. */
export const Distance = ({ kilometres }: { kilometres: string }) => (
  <Txt size={10} color="c9">
    距离:{kilometres}km
  </Txt>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, padding: 8, borderWidth: 1, borderColor: colors.ce, borderRadius: radii.card },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  right: { marginLeft: 'auto' },
});
