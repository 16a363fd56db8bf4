/*
 * Runs the map screen: it holds the zoom and the selected house, and draws the bubbles that the
 * search yields. Each view that the map reports through `onRest` is stored and searched, and a
 * change of the filters searches again. Tapping a group of houses zooms in by one level; tapping a
 * house opens its card, in place on the map of customers and as a popup otherwise. State and map
 * have to move together, which is what `go` is for.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mapLevels } from '@/api/record/house/mapSearch';
import { InteractiveMap, MapMarker } from '@/components/media/InteractiveMap';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { spacings } from '@/components/ui/theme';
import type { MapHandle, MapPoint, VisibleMap } from '@/platform/map/types';
import { useAppState } from '@/store/store';
import { AreaBubble } from './AreaBubble';
import { CustomerHouseBubble, HouseBubble } from './HouseBubble';
import { CustomerHouseCard, HouseMapPopup } from './HouseMapPopup';
import { MapFilterBar } from './MapFilterBar';
import { MapSearchHeader } from './MapSearchHeader';
import { MapZoomControl } from './MapZoomControl';
import { circlesFrom, housesFrom, type MapBubble, mapViewOf } from './mapView';
import { useMapCity } from './useMapCity';
import { useMapSearch } from './useMapSearch';

/**
 * The zoom buttons stay between these two. This one is also the least zoom of the map itself and
 * the one that a newly chosen city is shown at.
 */
const wholeCity = 10;
const closest = 19;

/** The houses of a city on its map: counted by area from afar, one by one from near. */
export function MapSearch({ route, navigation }: ScreenProps<'MapSearch'>) {
  const { type, customer, initHouse } = route.params;
  const { latitude = 0, longitude = 0 } = route.params.position ?? {};
  // A coordinate that is missing or 0 counts as no position at all.
  const position = latitude && longitude ? { latitude, longitude } : undefined;
  const currentCity = useAppState((state) => state.currentCity);
  const { city, changeCity, retry } = useMapCity(String(route.params.city || currentCity));
  const { bubbles, search } = useMapSearch(type, city?.code);
  const map = useRef<MapHandle>(null);
  // The centre that the map last reported, around which the buttons zoom. It is a ref because
  // nothing drawn depends on it.
  const target = useRef(position);
  const [zoom, setZoom] = useState(position ? housesFrom : wholeCity);
  // The number outlives the closing of the card: the popup keeps its content while `isOpen` turns
  // false, and on the map of customers the bubble stays marked.
  const [houseNo, setHouseNo] = useState(initHouse);
  const [isOpen, setOpen] = useState(Boolean(initHouse));

  // The state is set at once rather than when the map rests, so that another press of a button
  // counts on from the new zoom.
  const go = (to: MapPoint, nextZoom: number) => {
    setZoom(nextZoom);
    map.current?.moveTo({ target: to, zoom: nextZoom });
  };
  // Only a city marked as chosen moves the map; the first one is reached through `camera`.
  useEffect(() => {
    if (city?.isChosen && city.at) map.current?.moveTo({ target: city.at, zoom: wholeCity });
  }, [city]);
  // At 19 a step of 1 stays at 19, and at 10 a step of −1 stays at 10. While no centre is known
  // only the state changes, and it reaches the map through `camera`.
  const zoomBy = (step: 1 | -1) => {
    const next = Math.max(wholeCity, Math.min(closest, zoom + step));
    if (target.current) go(target.current, next);
    else setZoom(next);
  };
  const onRest = (view: VisibleMap) => {
    target.current = view.target;
    setZoom(view.zoom);
    search({ view: mapViewOf(view) });
  };
  const select = (bubble: MapBubble) => {
    // A circle leads to the zoom from which houses are shown, any other group to the one from
    // which circles are.
    if (bubble.levelType !== mapLevels.house)
      return go(bubble, bubble.levelType === mapLevels.circle ? housesFrom : circlesFrom);
    setHouseNo(bubble.id);
    setOpen(true);
  };
  const close = () => setOpen(false);
  // The position from the route holds until a city is chosen; from then on the city's own centre
  // counts, as the position may lie in another one.
  const start = (!city?.isChosen && position) || city?.at;

  // `box-none` lets touches on the empty parts of the foot through to the map below it.
  return (
    <Page>
      <MapSearchHeader city={city} changeCity={changeCity} goBack={navigation.goBack} />
      <View style={styles.map}>
        {city && (
          <InteractiveMap ref={map} minZoom={wholeCity} camera={start && { target: start, zoom }} onRest={onRest}>
            {bubbles.map((bubble) => {
              const isActive = customer && bubble.id === houseNo;
              return (
                <MapMarker
                  key={`${bubble.levelType} ${bubble.id}`}
                  at={bubble}
                  anchor={bubble.levelType === mapLevels.house ? 'bottom' : 'center'}
                  level={isActive ? 1 : 0}
                  look={lookOf(bubble, Boolean(isActive))}
                  onPress={() => select(bubble)}
                >
                  <Bubble bubble={bubble} customer={customer} isActive={Boolean(isActive)} />
                </MapMarker>
              );
            })}
          </InteractiveMap>
        )}
        {retry && <View style={styles.failed}>{retryLine(retry)}</View>}
        <View pointerEvents="box-none" style={styles.foot}>
          <MapZoomControl zoomBy={zoomBy} />
          <View pointerEvents="box-none" style={customer && styles.card}>
            {customer && isOpen && houseNo && <CustomerHouseCard houseNo={houseNo} position={position} close={close} />}
          </View>
        </View>
        <MapFilterBar change={(filter) => search({ filter })} />
      </View>
      {!customer && houseNo && <HouseMapPopup visible={isOpen} houseNo={houseNo} close={close} />}
    </Page>
  );
}

/** All that a bubble shows. */
const lookOf = (bubble: MapBubble, isActive: boolean) =>
  [bubble.id, bubble.name, bubble.levelType === mapLevels.house ? bubble.price : bubble.count, isActive].join(' ');

interface BubbleProps {
  bubble: MapBubble;
  customer?: boolean;
  isActive: boolean;
}

/**
 * Comparing the level also narrows the type, so that the bubbles of houses get a price and those
 * of areas a count.
 */
function Bubble({ bubble, customer, isActive }: BubbleProps) {
  if (bubble.levelType !== mapLevels.house) return <AreaBubble {...bubble} />;
  return customer ? <CustomerHouseBubble {...bubble} isActive={isActive} /> : <HouseBubble {...bubble} />;
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  failed: { flex: 1, justifyContent: 'center' },
  foot: { position: 'absolute', left: spacings.page, right: spacings.page, bottom: 20, gap: 20 },
  /** Has room for most cards, so that the buttons above it stay where they are when one opens. */
  card: { minHeight: 132, justifyContent: 'flex-end' },
});
