/*
 * Shows a map preview of a house with its address, the nearest known place and a legend laid over
 * it. The preview and the link in the card's title share one handler, which opens the page
 * `Surrounding` or tells the user that data is missing. Without a position the card shrinks to its
 * title and link.
 */
import { useNavigation } from '@react-navigation/native';
import type { LucideIcon } from 'lucide-react-native';
import Bus from 'lucide-react-native/icons/bus';
import Hospital from 'lucide-react-native/icons/hospital';
import Landmark from 'lucide-react-native/icons/landmark';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import TrainFront from 'lucide-react-native/icons/train-front';
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import type { HouseDetail } from '@/api/record/house/houseDetail';
import { Toast } from '@/api/toast';
import { MapPreview } from '@/components/form/place/MapPreview';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { nearestPlace } from './nearestPlace';

interface SurroundingSectionProps {
  /** The community around which places are known. */
  residentialQuarterNo?: string;
  /**
   * Read by `nearestPlace` for the second line of the sign; without a result that line is left
   * out.
   */
  aroundDeviceInfo?: string;
  /** That community, or a new house in it. */
  house: Pick<HouseDetail, 'areaCodeName' | 'residentialQuartersName'> & { longitude?: Amount; latitude?: Amount };
}

/**
 * The labels serve as React keys, so they must differ. The legend is only a key to kinds of
 * places: its entries have no handlers of their own, and a tap on one opens the same page as the
 * map.
 */
const legend: [icon: LucideIcon, label: string, color: string][] = [
  [TrainFront, '地铁', '#74BEFF'],
  [Bus, '公交', '#A25BFF'],
  [Hospital, '医院', '#2AD8A0'],
  [Landmark, '银行', '#FFA033'],
  [ShoppingCart, '购物', '#FF9674'],
];

/** Where a house is, and the way to what lies around it. */
export function SurroundingSection({ residentialQuarterNo, aroundDeviceInfo, house }: SurroundingSectionProps) {
  const navigation = useNavigation<Navigation>();
  const { areaCodeName, residentialQuartersName, longitude, latitude } = house;
  // Coordinates may come as text or numbers. A missing one turns into NaN and a zero stays 0, and
  // both count as not placed, as in `gaodeText`.
  const isPlaced = Boolean(Number(longitude) && Number(latitude));
  const nearest = nearestPlace(aroundDeviceInfo);
  const open = () => {
    // The link stays visible when the map is hidden, so this can be reached without a position. A
    // placed house without a community number ends here too, from the map as well as from the
    // link.
    if (!isPlaced || !residentialQuarterNo) return Toast.show('数据异常，无法跳转');
    navigation.push('Surrounding', { residentialQuartersName, residentialQuarterNo, longitude, latitude });
  };

  // The sign leaves out a missing area or community name together with its comma, so a lone name
  // stands by itself.
  return (
    <DetailCard title="周边配套" right={<MoreLink label="查看更多" onPress={open} />}>
      {isPlaced && (
        <Touch accessibilityLabel="周边配套地图" style={styles.box} onPress={open}>
          <View style={styles.map}>
            <MapPreview x={longitude} y={latitude} zoom={16} height={mapHeight} marginTop={0} />
          </View>
          <View style={styles.place}>
            <View style={styles.sign}>
              <FitTxt size={12} bold>
                {[areaCodeName, residentialQuartersName].filter(Boolean).join('，')}
              </FitTxt>
              {nearest && (
                <FitTxt size={10} color="c9">
                  {nearest}
                </FitTxt>
              )}
            </View>
          </View>
          <View style={styles.legend}>
            {legend.map(([Icon, label, color]) => (
              <View key={label} style={styles.kind}>
                <Icon size={14} color={color} />
                <Txt size={12} color="c6">
                  {label}
                </Txt>
              </View>
            ))}
          </View>
        </Touch>
      )}
    </DetailCard>
  );
}

/**
 * The preview and the box around it share this height, so the map fills the box exactly.
 */
const mapHeight = 190;

/**
 * `map` ignores touches so that a tap reaches the surrounding `Touch` and doesn't move the map.
 * `place` is fixed by its lower edge, 112 above the bottom of 190, so a second line makes the sign
 * grow upwards, away from the pin. The legend covers the lowest 40, and `overflow` on the box cuts
 * it to the rounded corners.
 */
const styles = StyleSheet.create({
  box: { height: mapHeight, borderRadius: radii.card, overflow: 'hidden' },
  map: { pointerEvents: 'none' },
  // Above the pin.
  place: { position: 'absolute', left: 20, right: 20, bottom: 112, alignItems: 'center' },
  sign: {
    maxWidth: '100%',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  legend: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    backgroundColor: 'rgba(255, 255, 255, 0.77)',
  },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
