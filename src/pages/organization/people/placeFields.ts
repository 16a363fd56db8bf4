import { rounded } from '@/api/mapService';
import type { MapAddress } from '@/components/form/place/AddressSearch';

interface PlaceRecord {
  address?: string;
  latitude?: number | string;
  longitude?: number | string;
}

/** A record's place as the form edits it; nothing where there is no address. */
export const placeIn = ({ address, latitude, longitude }: PlaceRecord): Partial<MapAddress> | undefined =>
  address ? { address, latitude: degrees(latitude), longitude: degrees(longitude) } : undefined;

/** And back again. A missing coordinate stays missing, or the place would move to 0, 0. */
export const placeFields = ({ address, latitude, longitude }: Partial<MapAddress>) => ({
  address,
  latitude: degrees(latitude),
  longitude: degrees(longitude),
});

const degrees = (value?: number | string) => (value === undefined || value === '' ? undefined : rounded(Number(value)));
