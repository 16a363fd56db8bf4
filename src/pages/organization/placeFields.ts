import { rounded } from '@/api/mapService';
import type { Amount } from '@/api/record/amount';
import type { MapAddress } from '@/components/form/place/AddressSearch';

interface StoredPlace {
  address?: string;
  latitude?: Amount;
  longitude?: Amount;
}

/** A missing coordinate stays missing, or the place would move to 0, 0. */
const degrees = (stored?: Amount) => (stored ? rounded(Number(stored)) : undefined);

/** What a form's map field reports, as a record keeps it. */
export const placeFields = ({ address, latitude, longitude }: StoredPlace): Partial<MapAddress> => ({
  address,
  latitude: degrees(latitude),
  longitude: degrees(longitude),
});

/** A record's place as the field takes it; nothing where there is none. */
export const placeIn = (record: StoredPlace) =>
  record.address || (record.latitude && record.longitude) ? placeFields(record) : undefined;
