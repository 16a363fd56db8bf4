import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { findAddress, findPoint, type PointAddress, rounded } from '@/api/mapService';
import { getDistance } from '@/api/value/getDistance';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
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
/**
 * Metres from where the map was sent within which it counts as arrived. The first position that it reports when the
 * user drags it is as close.
 */
const near = 200;

/** The point under the pin of a map, with its address. */
export function usePinnedPoint({ initValue, initCity, cutAddress }: PinStart) {
  const [pinned, setPinned] = useKeptState('pinned', () => pinnedBefore(initValue));
  const [moving, setMoving] = useState(false);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The pinned point, also between two renders. */
  const newest = useRef(pinned?.point);
  /** Until the map gets to where it was sent, it reports places that nobody has chosen. */
  const hasArrived = useRef(false);

  const pin = async (at: MapPoint, isUnderPin = false) => {
    clearTimeout(resting.current);
    setMoving(false);
    hasArrived.current = isUnderPin;
    const point = { latitude: rounded(at.latitude), longitude: rounded(at.longitude) };
    newest.current = point;
    setPinned({ point });
    const found = await findAddress(point);
    if (newest.current !== point) return;
    const address = cutAddress && found ? afterDistrict(found) : found?.address;
    setPinned({ point, address: address ?? '' });
  };
  const start = useEffectEvent(async () => {
    if (pinned?.address) return;
    const point = pinned?.point ?? (await findPoint(initCity.replaceAll(' ', ''))) ?? fallback;
    // By now a place may have been chosen.
    if (newest.current === pinned?.point) pin(point);
  });
  useEffect(() => {
    start();
    return () => clearTimeout(resting.current);
  }, []);

  /** Returns whether the pin is at another point now: maps also report a move while they open, and when they zoom. */
  const onMove = (centre: MapPoint) => {
    clearTimeout(resting.current);
    const moved = newest.current ? distance(newest.current, centre) : 0;
    if (moved < near) hasArrived.current = true;
    // A map is centred on a point only to the nearest pixel.
    const isOther = hasArrived.current && moved > 1;
    setMoving(isOther);
    return isOther;
  };
  const onRest = ({ target }: VisibleMap) => {
    if (onMove(target)) resting.current = setTimeout(() => pin(target, true), restFor);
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
