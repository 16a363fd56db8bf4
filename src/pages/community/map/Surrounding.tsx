/*
 * Shows the places around a community on a map, with a sheet at the foot that lists the same
 * places. The chosen kind and the active place are kept here and passed to both, so a choice in
 * one shows in the other. The sheet also reports how much its open list covers, and the map is
 * shortened by that much.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AroundKind, AroundPlace } from '@/api/record/community/aroundPlace';
import { FitTxt } from '@/components/ui/FitTxt';
import { FloatingBack } from '@/components/ui/screen/leave/FloatingBack';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { MapHandle } from '@/platform/map/types';
import { AroundMap } from './AroundMap';
import { distanceText, placePoint, placesOf, useAroundPlaces } from './aroundPlaces';
import { PlaceMarker } from './PlaceMarker';
import { SurroundingSheet } from './SurroundingSheet';
import { surroundingCategories } from './surroundingCategories';

/** What lies around a community, kind by kind. */
export function Surrounding({ route, navigation }: ScreenProps<'Surrounding'>) {
  const { residentialQuarterNo, residentialQuartersName, ...place } = route.params;
  // Missing coordinates become NaN. If either is NaN or 0, the map gets no center below, and so
  // shows neither the pin nor the circle.
  const center = { longitude: Number(place.longitude), latitude: Number(place.latitude) };
  const map = useRef<MapHandle>(null);
  const record = useAroundPlaces(residentialQuarterNo);
  const [kind, setKind] = useState<AroundKind>('subway');
  // Not cleared when the kind changes: the id usually matches nothing in the new list, and on
  // return to the earlier kind the same place is marked again.
  const [activeId, setActiveId] = useState<string>();
  const [covered, setCovered] = useState(0);

  const places = placesOf(record.data?.aroundDeviceInfo, kind);
  // Simply the first entry, so the sign is right only as long as placesOf puts the nearest place
  // first.
  const [nearest] = places;
  const Icon = surroundingCategories.find(({ key }) => key === kind)?.Icon;
  // Used for a choice in the list, where the place may lie outside the view, so the map moves to
  // it. A press on a marker only sets the id, since that place is in view already. A place without
  // a point is still marked in the list.
  const visit = (chosen: AroundPlace) => {
    setActiveId(chosen.id);
    const target = placePoint(chosen);
    if (target) map.current?.moveTo({ target, zoom: 16 });
  };

  // The sign's state joins the name of the community with the name and distance of the nearest
  // place, the very data the sign shows, so a change in any of them has it drawn again.
  return (
    <Page immersion>
      {/* The map ends above the open list, so that the chosen place stays in view. */}
      <View style={[styles.map, { marginBottom: covered }]}>
        <AroundMap
          ref={map}
          center={center.longitude && center.latitude ? center : undefined}
          sign={<CommunitySign name={residentialQuartersName} nearest={nearest} />}
          signState={[residentialQuartersName, nearest?.name, nearest?.distance].join(' ')}
        >
          {places.map((one) => {
            // Places without a point are left off the map but stay in the sheet.
            const at = placePoint(one);
            const isActive = one.id === activeId;
            return (
              at && (
                <PlaceMarker
                  key={one.id}
                  place={one}
                  at={at}
                  isActive={isActive}
                  picture={Icon && <Icon size={14} color={isActive ? colors.cf : colors.primary} />}
                  select={() => setActiveId(one.id)}
                />
              )
            );
          })}
        </AroundMap>
      </View>
      <FloatingBack goBack={navigation.goBack} />
      <SurroundingSheet
        record={record}
        active={kind}
        changeActive={setKind}
        places={places}
        activeId={activeId}
        changeActiveItem={visit}
        changeHeight={setCovered}
      />
    </Page>
  );
}

/** A sign above the community's pin: its name, and the nearest place of the shown kind. */
const CommunitySign = ({ name, nearest }: { name?: string; nearest?: AroundPlace }) => (
  <View style={styles.sign}>
    <Txt size={12} bold numberOfLines={2}>
      {name || '—'}
    </Txt>
    {nearest && (
      <FitTxt size={10} color="c9">
        距离{nearest.name || '—'}
        {distanceText(nearest)}
      </FitTxt>
    )}
  </View>
);

const styles = StyleSheet.create({
  map: { flex: 1 },
  sign: {
    maxWidth: 220,
    alignItems: 'center',
    gap: 2,
    marginBottom: 4,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
});
