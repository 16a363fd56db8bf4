/*
 * Works out how complete a community's record is, as points by key, as single contributions and as
 * one total. `foundUnder` collects what counts under a key, and `rules` turns the amount into
 * points up to a limit. `scoreOf` and `contributionsUnder` read the history to tell who gave what,
 * whereas `perfectPointOf` needs just the sum and does without. That sum is kept for each firm
 * until `forgetPoints` drops it, so a change to anything that scores has to be followed by that
 * call.
 */
import type { BuildingPicture } from '@/api/record/community/buildingPicture';
import type { CommunityScore, ScoreContribution } from '@/api/record/community/communityScore';
import type { ExplainVideo } from '@/api/record/community/explainVideo';
import type { AlbumGroup } from '@/api/record/house/album';
import { readJson, readList } from '@/api/value/readJson';
import { records } from '../../backend/records';
import type { Firm } from '../../firm';
import { timeText } from '../../timeText';
import { mediaIn } from '../house/albums';
import { type Contribution, valuesIn } from '../house/history';
import { buildings } from './buildings';
import { type Community, communities } from './communities';
import { communityRules, historyOfCommunity, schoolKinds } from './communityHistory';

/** How many things earn how many points, and the most that there are. */
type Rule = [things: number, points: number, most: number];

const one: Rule = [1, 1, 1];
const half: Rule = [1, 0.5, 0.5];
/**
 * Two pictures earn a point, up to three points: five pictures give 2, and six or more give 3.
 */
const album: Rule = [2, 1, 3];

/**
 * The rules by field, by the category of an album, or by a key of the score's own: `ldtsc` counts the picture of the
 * buildings, `ldxx` the buildings on record, and `ldt` those that the picture shows.
 */
const rules: Record<string, Rule> = {
  alias: [1, 1, 8],
  KV601832585298968576116: [1, 3, 12],
  KV601832603946844160273: album,
  KV601832303148138496964: album,
  KV601832620392710144660: album,
  KV601832796368928768291: album,
  KV601832665368231936820: album,
  KV601832721794203648450: album,
  decorateType: one,
  propertyType: one,
  buildHeight: half,
  ownershipCode: half,
  buildNum: half,
  houseNum: half,
  developers: one,
  propertyCompany: one,
  buildArea: one,
  coveredArea: one,
  buildPropertyRight: one,
  constructionYear: one,
  propertyFee: one,
  parkingNum: one,
  parkingFeeUnder: half,
  parkingFeeUpper: half,
  briefDescription: one,
  ldtsc: [1, 2, 2],
  ldxx: [2, 1, 10],
  explainInfo: [1, 10, 10],
  ldt: [2, 1, 10],
  advanceSaleNumInfo: [1, 1, 6],
  aroundDeviceInfo: [1, 1, 3],
};

/** A video must explain for five minutes to count. */
const longEnough = 300;

/**
 * What was given, by whom and when. Author and time may be missing, as they are for values without
 * a known contribution.
 */
type Found = Pick<ScoreContribution, 'createId' | 'currentValue' | 'createTime'>;

/** What counts under a key of the rules, with who gave it. */
function foundUnder(key: string, community: Community, given: Contribution[], firm: Firm): Found[] {
  // A function, so that the buildings are searched just for the keys that need them.
  const own = () => buildings(firm).filter((it) => it.residentialQuarterNo === community.residentialQuarterNo);
  // The managers are joined by `|` and the first one gets the credit. The time is that of the
  // community's last update.
  const told = (it: ReturnType<typeof own>[number]): Found => ({
    createId: it.manager?.split('|')[0],
    currentValue: it.buildingName,
    createTime: community.updateTime,
  });
  const picture = readJson<BuildingPicture>(community.buildingPicInfo);
  if (key === 'ldtsc') {
    const { url, operateId, operateTime } = picture;
    return url ? [{ createId: operateId, currentValue: '楼栋图', createTime: timeText(operateTime) }] : [];
  }
  if (key === 'ldxx') return own().map(told);
  // Nothing counts without a picture of the buildings. With one, each building counts unless its
  // `picShow` is 1.
  if (key === 'ldt') return picture.url ? own().flatMap((it) => (it.picShow === 1 ? [] : [told(it)])) : [];
  // A video of 320 counts and one of 45 does not; a missing duration is taken as 0.
  if (key === 'explainInfo')
    return readList<ExplainVideo>(community.explainInfo)
      .filter(({ duration = 0 }) => duration >= longEnough)
      .map(({ creator }) => ({ createId: creator, currentValue: '解读视频', createTime: community.updateTime }));
  // Such keys are categories of the photo album. The video albums are not searched.
  if (key.startsWith('KV')) {
    const groups = readList<AlbumGroup>(community.photoInfo).filter(({ id }) => id === key);
    return mediaIn(groups).map(({ creator, src, createTime }) => ({
      createId: creator,
      currentValue: src,
      createTime: timeText(createTime),
    }));
  }
  // Every other key is a field of the community, cut into values by the same rules as its history.
  // That is what lets the values be matched with contributions below.
  const values = valuesIn(community, key as keyof Community, communityRules);
  return values.map((value) => {
    // Without a matching contribution the value still counts, but with no author or time.
    const { createId, createTime } = given.find((it) => it.field === key && it.value === value) ?? {};
    return { createId, currentValue: value, createTime };
  });
}

/** One point for each kind of school that is known. */
const countOf = (key: string, found: Found[], { aroundDeviceInfo }: Community) =>
  key === 'aroundDeviceInfo'
    ? schoolKinds.filter((kind) => readJson<Record<string, unknown[]>>(aroundDeviceInfo)[kind]?.length).length
    : found.length;

export const scoreOf = (community: Community, firm: Firm): CommunityScore =>
  score(community, historyOfCommunity(community, firm).contributions, firm);

function score(community: Community, given: Contribution[], firm: Firm): CommunityScore {
  return Object.fromEntries(
    Object.entries(rules).flatMap(([key, [things, points, most]]) => {
      const found = foundUnder(key, community, given, firm);
      // Full sets are counted first and the limit comes last. With `[2, 1, 10]`, seven buildings
      // make three sets and 3 points; with `[1, 1, 8]`, ten aliases make 8.
      const fraction = Math.min(most, Math.floor(countOf(key, found, community) / things) * points);
      // Keys without points are left out of the score instead of being listed with 0.
      if (!fraction) return [];
      // Counts different authors, so one person with five pictures is 1. All things of unknown
      // origin together count as one author.
      return [[key, { fraction, empCount: new Set(found.map(({ createId }) => createId)).size }]];
    }),
  );
}

export function contributionsUnder(keys: string[], community: Community, firm: Firm): ScoreContribution[] {
  const { contributions } = historyOfCommunity(community, firm);
  return keys.flatMap((key) => {
    // The score of one thing is its share of a set, neither rounded nor limited: an album picture
    // shows 1 / 2 = 0.5. A key without a rule scores 0.
    const [things = 1, points = 0] = rules[key] ?? [];
    const found = foundUnder(key, community, contributions, firm);
    return found.map((one, i) => ({ id: `${key}${i}`, score: points / things, ...one }));
  });
}

const totals = records(() => new Map<string, number>());

/** How complete a community's record is: kept until something of it changes. */
export function perfectPointOf(residentialQuarterNo: string, firm: Firm): number {
  const known = totals(firm).get(residentialQuarterNo);
  // Compared with undefined because a total of 0 is a valid result that should not be worked out
  // again.
  if (known !== undefined) return known;
  const community = communities(firm).find((it) => it.residentialQuarterNo === residentialQuarterNo);
  // The contributions settle who gave a value but not how many points it earns, so an empty list
  // gives the same total and spares reading the history. An unknown community gets 0.
  const points = community ? score(community, [], firm) : {};
  const total = Object.values(points).reduce((sum, it) => sum + (it?.fraction ?? 0), 0);
  totals(firm).set(residentialQuarterNo, total);
  return total;
}

/**
 * Deletes the kept total, and the next `perfectPointOf` works it out anew. `void` hides the
 * boolean that `delete` returns.
 */
export const forgetPoints = (residentialQuarterNo: string, firm: Firm) =>
  void totals(firm).delete(residentialQuarterNo);
