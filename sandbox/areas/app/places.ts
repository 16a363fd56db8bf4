import type { CityGroup, PlaceCode } from '@/api/record/app/place';
import type { Operations } from '../../backend/operation';
import { communities } from '../house/estates';
import { areaCodes, cityCodes } from './placeCodes';
import { cityPoints } from './placePoints';

const split = (text: string): PlaceCode => ({ codeId: text.slice(-6), name: text.slice(0, -6) });

const cities: CityGroup[] = Object.entries(cityCodes).map(([initials, list]) => ({
  initials,
  data: list.split(' ').map(split),
}));

const below = new Map<string, PlaceCode[]>();
for (const city of cities.flatMap(({ data }) => data)) {
  // Where no areas are listed, the registry's own "urban districts" entry and one circle stand in.
  const areas = areaCodes[city.codeId] ?? { [`市辖区${Number(city.codeId) + 1}`]: '市中心' };
  below.set(String(city.codeId), Object.keys(areas).map(split));
  for (const [area, circles] of Object.entries(areas)) {
    const { codeId } = split(area);
    const named = circles.split(' ').map((name, i) => ({ codeId: `${codeId}${String(i + 1).padStart(2, '0')}`, name }));
    below.set(String(codeId), named);
  }
}

/** How the consumer site's addresses name the cities in which there are houses. */
const firstLetters: Record<string, string> = { 320500: 'sz', 310100: 'sh', 320200: 'wx', 320100: 'nj', 330100: 'hz' };

/** An area or a business circle lies where its communities are. */
function middleOf(code: string): [longitude?: number, latitude?: number] {
  const there = communities.filter(({ areaCode, businessCode }) => areaCode === code || businessCode === code);
  const mean = (field: 'longitude' | 'latitude') =>
    Number((there.reduce((sum, one) => sum + one[field], 0) / there.length).toFixed(6));
  return there.length ? [mean('longitude'), mean('latitude')] : [];
}

const names = new Map(
  [...cities.flatMap(({ data }) => data), ...[...below.values()].flat()].map(({ codeId, name }) => {
    const code = String(codeId);
    const [xAxis, yAxis] = cityPoints[code] ?? middleOf(code);
    return [code, { name, firstLetters: firstLetters[code], xAxis, yAxis }];
  }),
);

export const placeName = (id: string) => names.get(id);

/** The registry of places writes its coordinates as text. */
function placeOf(codeId: string) {
  const { name, xAxis, yAxis } = placeName(codeId) ?? {};
  return name ? { codeId, name, xaxis: xAxis && String(xAxis), yaxis: yAxis && String(yAxis) } : undefined;
}

export const places: Operations = {
  getCitys: () => cities,
  getSubCodes: ({ params }) => below.get(String(params.pid)) ?? [],
  translateCode: ({ params }) => Object.fromEntries(params.map((code) => [code, placeOf(String(code))])),
  /** The client leaves "市", "区" and "镇" out of the names that its position service tells. */
  getPositionCode: {
    public: true,
    run: ({ params }) => {
      const short = (name: string) => name.replace(/[市区镇]/g, '');
      const city = cities.flatMap(({ data }) => data).find(({ name }) => name === short(params.cityName));
      const area = below.get(String(city?.codeId))?.find(({ name }) => short(name) === short(params.areaName));
      return { ...(city && { cityCode: String(city.codeId) }), ...(area && { areaCode: String(area.codeId) }) };
    },
  },
};
