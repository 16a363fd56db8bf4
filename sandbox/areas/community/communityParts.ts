/*
 * Makes up the albums, videos, certificates and surroundings of a community and returns them
 * mostly as JSON texts. `partsOf` takes its chances from the `random` it is given, one draw after
 * another, so adding, dropping or reordering a draw changes everything drawn later. The example
 * community skips the chances in `some` and thus gets every category. The surroundings use no
 * draws: they come from the map and are kept in a module-wide store by community.
 */
import type { AroundKind, AroundPlace, AroundPlaces } from '@/api/record/community/aroundPlace';
import type { BuildingPicture } from '@/api/record/community/buildingPicture';
import type { CommunityParts } from '@/api/record/community/communityDetail';
import type { ExplainVideo } from '@/api/record/community/explainVideo';
import type { PresaleCertificate } from '@/api/record/community/presaleCertificate';
import type { AlbumGroup, AlbumMedia } from '@/api/record/house/album';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { placesAround } from '../../map/placesAround';
import { pick } from '../../pictures/randomBy';
import { type Estate, exampleCommunity } from '../house/estates';
import { dictionaryName } from '../setting/dictionary';

type Random = () => number;

/**
 * The second entry is the folder of the sample pictures. The ids are also keys of the rules in
 * `scores.ts`, so an id changed here alone would earn no points there.
 */
const photoCategories: [category: string, picture: string][] = [
  ['KV601832603946844160273', 'house'],
  ['KV601832303148138496964', 'house'],
  ['KV601832585298968576116', 'plan'],
  ['KV601832796368928768291', 'house'],
  ['KV601832665368231936820', 'house'],
  ['KV601832620392710144660', 'room'],
  ['KV601832721794203648450', 'plan'],
];
const videoCategories = [
  'KV1582621734328262658',
  'KV1565153306733113346',
  'KV1565153379747557378',
  'KV1565153541777715201',
];
const facilities =
  'fitnessFacilities garage fairground supermarket sportField healthServices deliveryLockers activityCenter elevator swimmingPool gym club track'.split(
    ' ',
  );
const around: AroundKind[] = [
  'subway',
  'bus',
  'hospital',
  'bank',
  'shopping',
  'fitness',
  'leisure',
  'repast',
  'kindergarten',
  'primarySchool',
  'highSchool',
];

/** The albums, videos, certificates and so on, which a community's record holds as JSON texts, and its facilities. */
export function partsOf(
  estate: Estate,
  i: number,
  built: number,
  staff: Employee[],
  firm: Firm,
  random: Random,
): CommunityParts {
  const isExample = estate.houseNo === exampleCommunity;
  const someone = () => pick(staff, random);
  // Falls within the 300 days before the firm opened, and not after it.
  const time = () => firm.openedAt - Math.floor(random() * 300 * day);
  // `about` is spread last so that its `src` replaces the default. The creator may be missing, in
  // which case the medium simply names nobody.
  const medium = (about: Partial<AlbumMedia>): AlbumMedia => {
    const creator = someone();
    return {
      uid: firm.newId('MD'),
      src: '',
      createTime: time(),
      creator: creator?.employeeId,
      creatorName: creator?.name,
      ...about,
    };
  };
  const group = (id: string, imageInfo: AlbumMedia[]): AlbumGroup => ({
    id,
    name: dictionaryName(id, firm)?.name,
    imageInfo,
  });
  // For the example `random` is not called at all, because `||` stops at the first true value.
  const some = (share: number) => isExample || random() < share;
  // Gives 1 up to and including `most`: with 5, a draw of 0.99 makes 1 + 4 = 5.
  const upTo = (most: number) => 1 + Math.floor(random() * most);

  const photos = photoCategories
    .filter(() => some(0.35))
    .map(([id, kind]) =>
      group(
        id,
        Array.from({ length: upTo(5) }, (_, n) =>
          medium({ src: `oss://${kind}/album-${i}-${id.slice(-3)}-${n}.webp` }),
        ),
      ),
    );
  const videos = videoCategories
    .filter(() => some(0.2))
    .map((id) =>
      group(
        id,
        Array.from({ length: upTo(2) }, (_, n) =>
          medium({
            src: 'oss://media/tour.mp4',
            cover: `oss://house/video-${i}-${id.slice(-3)}-${n}.webp`,
            duration: 12,
          }),
        ),
      ),
    );
  // The example gets three videos, other communities none or one. The first runs 320 and the rest
  // 45, so just the first reaches the 300 that the score asks for. Only a second video lacks a
  // cover.
  const explained = Array.from({ length: isExample ? 3 : Math.floor(random() * 2) }, (_, n): ExplainVideo => {
    const creator = someone();
    return {
      uid: firm.newId('MD'),
      cover: n === 1 ? '' : `oss://room/explain-${i}-${n}.webp`,
      src: 'oss://media/tour.mp4',
      duration: n ? 45 : 320,
      creator: creator?.employeeId,
      companyId: creator?.companyId,
    };
  });
  // Made even if the record below leaves it out, so its draws are used up either way.
  const building: BuildingPicture = {
    url: `oss://house/buildings-${i}.webp`,
    operateId: someone()?.employeeId,
    operateTime: time(),
  };

  // The fields are evaluated from top to bottom and several of them draw, so their order is part
  // of what makes the data repeatable.
  return {
    photoInfo: textOf(photos),
    videoInfo: textOf(videos),
    explainInfo: textOf(explained),
    buildingPicInfo: some(0.5) ? JSON.stringify(building) : undefined,
    advanceSaleNumInfo: textOf(certificates(isExample ? 3 : Math.floor(random() * 3), i, built, firm, random)),
    aroundDeviceInfo: surroundings(estate, isExample),
    facilities: facilities.filter(() => some(0.4)).join('|'),
  };
}

/**
 * An empty list becomes undefined and not `[]`, so the record shows the part as missing.
 */
const textOf = (list: object[]) => (list.length ? JSON.stringify(list) : undefined);

/** Each covers a building; the last of several covers none yet, and lacks a date and a photo. */
function certificates(count: number, i: number, built: number, firm: Firm, random: Random): PresaleCertificate[] {
  // Built in 2010, the first certificate is of 2009 with the date `2009-03-18` and covers `001`; a
  // second one that is not bare is of 2008 with `2008-04-18` and `002`. The single-digit month
  // holds because callers ask for three at most.
  return Array.from({ length: count }, (_, n) => {
    // A sole certificate is not bare, thanks to `n > 0`; of three, the third is.
    const isBare = n > 0 && n === count - 1;
    return {
      advanceSaleNo: firm.newId('AS'),
      num: `苏房预售〔${built - 1 - n}〕${100 + Math.floor(random() * 800)}号`,
      bind: isBare ? '' : `00${n + 1}`,
      date: isBare ? '' : `${built - 1 - n}-0${3 + n}-18`,
      img: isBare ? '' : `oss://plan/presale-${i}-${n}.webp`,
    };
  });
}

/** Kept for all sandboxes: the places are the same in each and slow to find, and tests start many. */
const found = new Map<string, string>();

/** By the example community there are buses, but no underground. */
function surroundings({ houseNo, longitude, latitude }: Estate, isExample: boolean): string {
  // The number alone is enough as a key, because `isExample` follows from it. Sharing between
  // firms does no harm, as the stored value is a text that nobody can change in place.
  const known = found.get(houseNo);
  if (known) return known;
  // Every kind gets a key, even with an empty list, and at most eight places. The score checks the
  // length of the list, so an empty one earns nothing.
  const places = around.map((kind) => {
    const near = isExample && kind === 'subway' ? [] : placesAround(longitude, latitude, kind, 1200);
    return [kind, near.slice(0, 8).map(placeOf)];
  });
  const text = JSON.stringify(Object.fromEntries(places) satisfies AroundPlaces);
  found.set(houseNo, text);
  return text;
}

/**
 * Takes the coordinates and the photo out of the place to store them in the shape of the record;
 * the other fields pass through. A missing photo stays missing and gets no prefix.
 */
const placeOf = ({ longitude, latitude, photo, ...place }: ReturnType<typeof placesAround>[number]): AroundPlace => ({
  ...place,
  photos: photo && `oss://${photo}`,
  location: { lng: longitude, lat: latitude },
});
