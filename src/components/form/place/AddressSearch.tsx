/*
 * Lets the user settle on a point, either by moving the map under a fixed pin or by choosing a
 * search result, and hands that point back with its address. `usePinnedPoint` holds the point:
 * movements of the map reach it through `onMove` and `onRest`, search results through `go`, which
 * also moves the map. Until `isKnown` is true, a dash stands in for the address and the bottom
 * actions are disabled. Confirming only calls `onChange`; closing the sheet afterwards is up to
 * the caller.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { InteractiveMap } from '@/components/media/InteractiveMap';
import { TallSheet } from '@/components/ui/dialog/TallSheet';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import type { MapHandle, MapPoint } from '@/platform/map/types';
import { PlaceSearch } from './PlaceSearch';
import { usePinnedPoint } from './usePinnedPoint';

export interface MapAddress extends MapPoint {
  address: string;
}

interface SheetProps {
  initValue?: Partial<MapAddress>;
  /** The city in which places are searched, and where the map opens without a point. */
  initCity?: string;
  searchText?: string;
  /** Keeps only the part of an address after the district. */
  cutAddress?: boolean;
  onChange(place: MapAddress): void;
  onClose(): void;
}

/** Finds an address: the map moves under a pin. */
export function AddressSearch({ visible, ...sheet }: SheetProps & { visible: boolean }) {
  return (
    <TallSheet visible={visible} onClose={sheet.onClose}>
      <Sheet {...sheet} />
    </TallSheet>
  );
}

const zoom = 16;

function Sheet({ initValue, searchText = '', cutAddress, onChange, onClose, ...props }: SheetProps) {
  // With `||` an empty string falls back too, not just a missing city.
  const initCity = props.initCity || '苏州';
  const map = useRef<MapHandle>(null);
  const { pinned, isKnown, pin, onMove, onRest } = usePinnedPoint({ initValue, initCity, cutAddress });
  const go = (target: MapPoint) => {
    // The pin is set before the map starts to move, so that the centres reported on the way count
    // as travel to this target and not as the user's choice. If no map is shown yet, the second
    // step does nothing, and the map later opens at the pinned point.
    pin(target);
    map.current?.moveTo({ target, zoom });
  };
  // Without a pinned point nothing is reported. A point whose address wasn't found can still be
  // confirmed, with an empty address.
  const confirm = () => pinned && onChange({ ...pinned.point, address: pinned.address ?? '' });
  return (
    <>
      <View style={styles.map}>
        {pinned && <InteractiveMap ref={map} camera={{ target: pinned.point, zoom }} onMove={onMove} onRest={onRest} />}
        <View style={styles.pin}>
          <Pin />
        </View>
        {/* The map service knows no smaller places as cities. */}
        <PlaceSearch city={initCity.split(' ')[0] ?? ''} searchText={searchText} onChoose={go} />
      </View>
      <View style={styles.current}>
        <Txt size={12} color="c9">
          当前位置
        </Txt>
        <Txt style={styles.address}>{(isKnown && pinned?.address) || '—'}</Txt>
      </View>
      <BottomActions disabled={!isKnown} onLeft={onClose} onRight={confirm} />
    </>
  );
}

/** Its lower end stands on the middle of the map. */
const Pin = () => (
  <Svg width={22} height={40} viewBox="0 0 22 40">
    <Path d="M11 39V20" stroke={colors.c3} strokeWidth={2} />
    <Circle cx={11} cy={11} r={10} fill={colors.primary} stroke={colors.cf} strokeWidth={2} />
    <Circle cx={11} cy={11} r={4} fill={colors.cf} />
  </Svg>
);

const styles = StyleSheet.create({
  map: { flex: 1, backgroundColor: colors.cf6 },
  pin: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 40,
  },
  current: { paddingHorizontal: spacings.page, paddingVertical: 12, gap: 4 },
  address: { lineHeight: 20, minHeight: 20 },
});
