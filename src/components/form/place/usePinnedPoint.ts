import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { findAddress, findPoint, type PointAddress, rounded } from '@/api/mapService';
import { getDistance } from '@/api/value/getDistance';
import type { MapPoint, VisibleMap } from '@/platform/map/types';
import type { MapAddress } from './AddressSearch';

interface Pinned {
  point: MapPoint;
  /** Nothing while it is looked up, empty when it can't be had. */
  address?: string;
}

export interface PinStart {
  initValue?: Partial<MapAddress>;
  initCity: string;
  cutAddress?: boolean;
}

const fallback: MapPoint = { latitude: 31.298886, longitude: 120.585315 };
const restFor = 500;

/** The point under the pin of a map, with its address. */
export function usePinnedPoint({ initValue, initCity, cutAddress }: PinStart) {
  const [pinned, setPinned] = useState(() => pinnedBefore(initValue));
  const [moving, setMoving] = useState(false);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const asked = useRef<MapPoint>(undefined);

  const pin = async (at: MapPoint) => {
    const point = { latitude: rounded(at.latitude), longitude: rounded(at.longitude) };
    asked.current = point;
    setPinned({ point });
    const found = await findAddress(point);
    if (asked.current !== point) return;
    const address = cutAddress && found ? afterDistrict(found) : found?.address;
    setPinned({ point, address: address ?? '' });
  };
  const start = useEffectEvent(async () => {
    if (pinned?.address) return;
    const point = pinned?.point ?? (await findPoint(initCity)) ?? fallback;
    // By now a place may have been chosen.
    if (!asked.current) pin(point);
  });
  useEffect(() => {
    start();
    return () => clearTimeout(resting.current);
  }, []);

  const onMove = () => {
    clearTimeout(resting.current);
    setMoving(true);
  };
  const onRest = ({ target }: VisibleMap) => {
    clearTimeout(resting.current);
    resting.current = setTimeout(() => {
      setMoving(false);
      // Maps report the place at which they open too, to the next pixel.
      if (!pinned || distance(pinned.point, target) > 1) pin(target);
    }, restFor);
  };
  return { pinned, isKnown: !moving && pinned?.address !== undefined, pin, onMove, onRest };
}

const distance = (a: MapPoint, b: MapPoint) => getDistance(a.latitude, a.longitude, b.latitude, b.longitude);

function pinnedBefore({ latitude, longitude, address }: Partial<MapAddress> = {}): Pinned | undefined {
  if (!latitude || !longitude) return;
  return { point: { latitude: Number(latitude), longitude: Number(longitude) }, address: address || undefined };
}

const afterDistrict = ({ address, district, city }: PointAddress) =>
  district || city ? (address.split(district || city).at(-1) ?? '') : address;
