/*
 * Searches places by text within a city and lists them under the input. The text given at the
 * start and each text from the input go through `search`, which drops answers that come too late.
 * Choosing a place passes its point to `onChoose`, empties the list and replaces the input by a
 * fresh one.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type MapPlace, searchPlaces } from '@/api/mapService';
import { FilterSearchInput } from '@/components/filter/FilterSearchInput';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { MapPoint } from '@/platform/map/types';

interface PlaceSearchProps {
  city: string;
  /** Searched for as soon as it opens. */
  searchText: string;
  onChoose(point: MapPoint): void;
}

/** Finds places by name; choosing one empties the search. */
export function PlaceSearch({ city, searchText, onChoose }: PlaceSearchProps) {
  const [places, setPlaces] = useState<readonly MapPlace[]>([]);
  const [sought, setSought] = useKeptState('sought', searchText);
  // Serves as the key of the input. Raising it mounts a new input, which takes the emptied text as
  // its `initValue`.
  const [round, setRound] = useState(0);
  // The text searched for last. It is a ref because `search` must read the newest text after its
  // wait, not that of its own render.
  const latest = useRef('');

  const search = async (text: string) => {
    latest.current = text;
    setSought(text);
    // An empty text needs no request. As `latest` is already empty here, an answer still on its
    // way can't fill the list again.
    if (!text) return setPlaces([]);
    const found = await searchPlaces(text, city);
    // If "平" is asked for and then "平江", a late answer for "平" no longer matches `latest` and is
    // dropped. A search that returns nothing usable leaves the earlier list standing.
    if (found && latest.current === text) setPlaces(found);
  };
  const start = useEffectEvent(() => search(sought));
  // Runs on mounting only; later changes of `searchText` start no search.
  useEffect(() => void start(), []);

  const choose = ({ location }: MapPlace) => {
    // A place without a location can't be pinned, so tapping it merely empties the search.
    if (location) onChoose(location);
    search('');
    setRound(round + 1);
  };
  return (
    <View style={styles.search}>
      <FilterSearchInput
        key={round}
        initValue={sought}
        placeholder="请搜索"
        delay={200}
        handleChange={search}
        style={styles.box}
      />
      {places.length > 0 && (
        <View style={styles.places}>
          {places.map((place) => (
            <Touch key={place.id} style={styles.place} onPress={() => choose(place)}>
              <MapPin size={16} color={colors.caf} />
              <View style={styles.texts}>
                <Txt numberOfLines={1}>{place.name}</Txt>
                <Txt size={12} color="c9" numberOfLines={1}>
                  {[place.cityname, place.adname, place.address].filter(Boolean).join('-')}
                </Txt>
              </View>
            </Touch>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  search: { position: 'absolute', top: 16, left: 16, right: 16 },
  box: { backgroundColor: colors.cf },
  places: { marginTop: 8, borderRadius: radii.card, backgroundColor: colors.cf, overflow: 'hidden' },
  place: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
});
