import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import MapPin from 'lucide-react-native/icons/map-pin';
import { Fragment, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InteractiveMap, MapLine, MapMarker } from '@/components/media/InteractiveMap';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import type { MapHandle } from '@/platform/map/types';
import { useAppInfo } from '@/store/useAppInfo';
import { type FootprintStop, footprintStops } from './footprintStops';
import { TrackStopList } from './TrackStopList';

/** Where a customer's visits to the firm's sites came from. */
export function TrackMap({ route, navigation }: ScreenProps<'TrackMap'>) {
  const { id } = route.params;
  const barHeight = useAppInfo((info) => info.barHeight);
  const map = useRef<MapHandle>(null);
  const record = useRecord({
    fetchName: id ? 'trackMapList' : undefined,
    params: { myCustomerNo: id, sort: 'createTime:desc', pageSize: 9999 },
  });
  const stops = footprintStops(record.data?.data ?? []);
  const [chosen, setActiveId] = useState<string>();
  const active = stops.find((stop) => stop.id === chosen) ?? stops[0];

  const visit = (stop: FootprintStop) => {
    setActiveId(stop.id);
    map.current?.moveTo({ target: stop.at });
  };

  return (
    <Page immersion>
      {/* The map opens where the chosen stop is, at first the newest, so it waits for it. */}
      <WhenLoaded record={record}>
        <InteractiveMap ref={map} style={styles.map} camera={active && { target: active.at, zoom: 15 }}>
          {stops.length > 0 && <TrackMapMarkers infos={stops} activeId={active?.id} setActiveId={setActiveId} />}
        </InteractiveMap>
        <TrackStopList infos={stops} activeId={active?.id} handleClick={visit} />
      </WhenLoaded>
      <Touch style={[styles.back, { top: barHeight }]} accessibilityLabel="返回" onPress={navigation.goBack}>
        <ArrowLeft size={22} color={colors.c3} />
      </Touch>
    </Page>
  );
}

interface TrackMapMarkersProps {
  infos: FootprintStop[];
  activeId?: string;
  setActiveId(id: string): void;
}

const purple = '#A900FF';

/** The stops and the way between them. */
function TrackMapMarkers({ infos, activeId, setActiveId }: TrackMapMarkersProps) {
  return (
    <>
      <MapLine points={infos.map(({ at }) => at)} width={5} color={purple} />
      {infos.map(({ id, at }) => {
        const isActive = id === activeId;
        const select = isActive ? undefined : () => setActiveId(id);
        return (
          <Fragment key={id}>
            <MapMarker at={at} level={isActive ? 99 : 0} onPress={select}>
              <MapPin
                size={isActive ? 50 : 30}
                strokeWidth={1}
                color={colors.cf}
                fill={isActive ? colors.primary : colors.bg1}
              />
              {isActive && <Avatar size={30} style={styles.avatar} />}
            </MapMarker>
            <MapMarker at={at} anchor="center" level={isActive ? 8 : 1} onPress={select}>
              <View style={styles.ring}>
                <View style={styles.dot} />
              </View>
            </MapMarker>
          </Fragment>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  back: { position: 'absolute', left: 0, width: 60, height: 40, alignItems: 'center', justifyContent: 'center' },
  avatar: { position: 'absolute', top: 6, left: 10 },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(169, 0, 255, 0.3)',
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: purple },
});
