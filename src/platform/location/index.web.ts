/*
 * Finds the position through the browser and its address through the map service, and joins both
 * into one result. Where the browser gives no position, the whole answer comes from the service's
 * `/position` instead. Nothing is kept between calls, and the calls for preparing and for
 * background updates do nothing here.
 */
import { setting } from '@/platform/settings';
import type { Location, PositionInfo } from './types';

interface Address {
  regeocode?: {
    formatted_address?: string;
    addressComponent?: Record<'province' | 'city' | 'district', string> & {
      streetNumber?: { street?: string; number?: string };
    };
  };
}

const fixedWithin = 5000;

async function ask<Answer>(path: string): Promise<Answer> {
  const response = await fetch(`${setting('MAP_SERVICE_URL')}${path}`, { signal: AbortSignal.timeout(fixedWithin) });
  // `fetch` rejects only when no response comes; a 404 or 500 has to be turned into a failure
  // here.
  if (!response.ok) throw new Error(`map ${response.status}`);
  return response.json();
}

/** Nothing where the browser has no position to give: then the sandbox plays one. */
const fix = () =>
  new Promise<GeolocationCoordinates | undefined>((resolve) => {
    // Browsers give positions only to secure pages, so others go straight to the fallback.
    if (!isSecureContext) return resolve(undefined);
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(coords),
      () => resolve(undefined),
      { timeout: fixedWithin, maximumAge: 60_000 },
    );
  });

/** Texts that the map service doesn't know arrive as empty lists. */
const known = (text: unknown) => (typeof text === 'string' && text ? text : undefined);

async function addressOf({ longitude, latitude }: { longitude: number; latitude: number }) {
  const query = new URLSearchParams({
    location: `${longitude},${latitude}`,
    key: setting('MAP_SERVICE_KEY'),
    radius: '1000',
    extensions: 'all',
  });
  const { regeocode } = await ask<Address>(`/v3/geocode/regeo?${query}`);
  // An answer without an address leaves all these undefined, and so each text below.
  const { province, city, district, streetNumber } = regeocode?.addressComponent ?? {};
  return {
    province: known(province),
    // Cities that are provinces themselves have no name at this level.
    city: known(city) ?? known(province),
    district: known(district),
    street: known(streetNumber?.street),
    streetNumber: known(streetNumber?.number),
    address: known(regeocode?.formatted_address),
  };
}

export const location: Location = {
  init: async () => {},
  keepAwake: async () => {},
  rest: async () => {},
  async current() {
    const coords = await fix();
    // Unlike a failed address lookup, a failure here reaches the caller, as there is no position
    // to return.
    if (!coords) return ask<PositionInfo>('/position');
    const { longitude, latitude, accuracy } = coords;
    // The position is worth having without its address: after a failure this is undefined, and
    // spreading it adds no fields.
    const address = await addressOf(coords).catch((error) => console.log('address', error));
    return { longitude, latitude, accuracy, ...address };
  },
};
