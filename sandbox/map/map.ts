/*
 * Answers place searches, geocoding, static maps, tiles and the position request over HTTP, from
 * the known places and those generated around a point. Coordinates travel as text with the
 * longitude first, and pairOf turns them into the order that positionAt, placesAround and viewAt
 * take. Search answers carry the number of places found before paging, so a client can tell
 * whether more pages follow.
 */
import { Hono } from 'hono';
import type { SchoolKind } from '@/api/record/community/aroundPlace';
import { cityCodes } from '../areas/app/placeCodes';
import { cityPoints } from '../areas/app/placePoints';
import { drawMap, tileView, viewAt } from './drawMap';
import { home, places } from './places';
import { placesAround } from './placesAround';
import { positionAt } from './positionAt';

/**
 * The tip of the pin is at x and y, and its round head is centred 23 above. For `pin(14, 38)` the
 * shape spans 2 to 26 across and 3 to 38 down, which leaves room for the outline in a picture of
 * 28 by 40.
 */
const pin = (x: number, y: number) =>
  `<path d="M${x} ${y}c-3-9-12-13-12-23a12 12 0 0 1 24 0c0 10-9 14-12 23z" fill="#0090ff" stroke="#fff" stroke-width="1.5"/><circle cx="${x}" cy="${y - 23}" r="4.5" fill="#fff"/>`;
const svg = { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' };
/** The map service's codes for kinds of schools. */
const schoolTypes: Record<string, SchoolKind | undefined> = {
  141202: 'highSchool',
  141203: 'primarySchool',
  141204: 'kindergarten',
};
const pageSize = 20;
const pairOf = (text = '') => text.split(',').map(Number) as [longitude: number, latitude: number];

/** Finds an address in a district: at the place named after its quarter, or else at the district's best-known place. */
function districtPoint(asked: string): string | undefined {
  const near = places.filter(({ district }) => asked.includes(district));
  // What follows the district is the quarter: 苏州市工业园区湖东 leaves 湖东 if the district is 工业园区. An
  // address that ends with the district leaves an empty text, which must not be looked up because
  // every name includes it.
  const quarter = asked.split(near[0]?.district ?? '').at(-1);
  const found = near.find(({ name }) => quarter && name.includes(quarter)) ?? near[0];
  return found && `${found.longitude},${found.latitude}`;
}

/** Names followed by their codes, such as 苏州320500. */
const cities = Object.values(cityCodes).flatMap((list) => list.split(' '));

/** Finds the middle of a city. */
function cityPoint(asked: string): string | undefined {
  // The last six characters are the code, so 苏州320500 gives 苏州, and the address has to begin with
  // that name.
  const city = cities.find((one) => asked.startsWith(one.slice(0, -6)));
  return city && cityPoints[city.slice(-6)]?.join();
}

/** The map web service, tiles for the interactive map, and the position of a browser that has none. */
export function map() {
  const routes = new Hono();

  routes.get('/v3/place/text', (c) => {
    const { keywords = '', offset = '20', page = '1' } = c.req.query();
    const found = places.filter(({ name, address }) => `${name}${address}`.includes(keywords.trim()));
    const shown = found.slice((Number(page) - 1) * Number(offset), Number(page) * Number(offset));
    const pois = shown.map(({ name, address, district, longitude, latitude }) => ({
      id: `B0${Math.round(longitude * 1e4)}${Math.round(latitude * 1e4)}`,
      name,
      cityname: '苏州市',
      adname: district,
      address,
      location: `${longitude},${latitude}`,
    }));
    return c.json({ status: '1', info: 'OK', count: String(found.length), pois });
  });

  routes.get('/v3/place/around', (c) => {
    const { location, types = '', page = '1', radius = '3000' } = c.req.query();
    // A code that isn't listed, or several codes in one text, gives no kind and so an empty
    // result.
    const kind = schoolTypes[types];
    const [longitude, latitude] = pairOf(location);
    const found = kind ? placesAround(longitude, latitude, kind, Number(radius)) : [];
    // Places from placesAround have no district, so they all get that of the asked point.
    const { district } = positionAt(longitude, latitude);
    const shown = found.slice((Number(page) - 1) * pageSize, Number(page) * pageSize);
    const pois = shown.map(({ id, name, address, distance, photo, ...at }) => ({
      id,
      name,
      distance: String(distance),
      cityname: '苏州市',
      adname: district,
      address,
      location: `${at.longitude},${at.latitude}`,
      photos: photo ? [{ url: `${new URL(c.req.url).origin}/oss/${photo}` }] : [],
    }));
    return c.json({ status: '1', info: 'OK', count: String(found.length), pois });
  });

  routes.get('/v3/geocode/geo', (c) => {
    const asked = c.req.query('address') ?? '';
    const location = districtPoint(asked) ?? cityPoint(asked);
    return c.json({ status: '1', info: 'OK', geocodes: location ? [{ location }] : [] });
  });

  routes.get('/v3/geocode/regeo', (c) => {
    const { address, province, city, district, street, streetNumber } = positionAt(...pairOf(c.req.query('location')));
    const addressComponent = { province, city, district, streetNumber: { street, number: streetNumber } };
    return c.json({ status: '1', info: 'OK', regeocode: { formatted_address: address, addressComponent } });
  });

  routes.get('/v3/staticmap', (c) => {
    const { location, zoom = '15', size = '400*200', markers } = c.req.query();
    const [width = 400, height = 200] = size.split('*').map(Number);
    const view = viewAt(...pairOf(location), Number(zoom), width, height);
    if (!markers) return c.body(drawMap(view), 200, svg);
    // Whatever precedes the last colon is dropped, which leaves the coordinates.
    const marked = viewAt(...pairOf(markers.split(':').at(-1)), Number(zoom), width, height);
    // Differences between views count one to one at zoom 16. At zoom 15 the scale is 0.5, so a
    // marker 100 units right of the middle of a picture 400 wide is drawn at 200 + 50 = 250.
    const scale = 2 ** (Number(zoom) - 16);
    const mark = pin(width / 2 + (marked.x - view.x) * scale, height / 2 + (marked.y - view.y) * scale);
    return c.body(drawMap(view, mark), 200, svg);
  });

  routes.get('/tiles/:z/:x/:y', (c) => {
    // Parsing stops at the first character that isn't a digit, so a last part like 12.svg gives
    // 12.
    const [z = 0, x = 0, y = 0] = ['z', 'x', 'y'].map((name) => Number.parseInt(c.req.param(name) ?? '', 10));
    return c.body(drawMap(tileView(z, x, y)), 200, svg);
  });

  routes.get('/marker.svg', (c) =>
    c.body(`<svg xmlns="http://www.w3.org/2000/svg" width="28" height="40">${pin(14, 38)}</svg>`, 200, svg),
  );
  routes.get('/position', (c) => c.json(positionAt(home.longitude, home.latitude)));
  return routes;
}
