/*
 * Handles the writes to a community's own record, from single form fields to albums, videos,
 * presale certificates and schools. Handlers work out the new content of a field and pass it to
 * one shared function, which changes the record through its history and then brings points, new
 * houses and listings into line. Writing to the record directly would skip those steps. Fields
 * that hold lists are stored as JSON text, so they are read, changed as a whole and written back.
 */
import { emptied } from '@/api/record/community/communityDetail';
import type { ExplainVideo } from '@/api/record/community/explainVideo';
import type { PresaleCertificate } from '@/api/record/community/presaleCertificate';
import { readJson, readList } from '@/api/value/readJson';
import { type Operations, Refusal } from '../../backend/operation';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { changedAlbum } from '../house/albums';
import { followCommunity } from '../newHouse/newHouses';
import { listings } from '../secondHouse/listings';
import { type Community, communities } from './communities';
import { changeCommunity } from './communityHistory';
import { communityOf } from './communityOperations';
import { forgetPoints } from './scores';

/** Typed as text, stored as numbers. */
const numbers = new Set([
  'averagePrice',
  'buildNum',
  'houseNum',
  'longitude',
  'latitude',
  'propertyFee',
  'buildArea',
  'coveredArea',
  'volumeRate',
  'greenRate',
  'parkingNum',
  'parkingFeeUpper',
  'parkingFeeUnder',
  'bathroomWaterFee',
  'hotWaterFee',
  'supplyFee',
  'gasFee',
]);

/** Turns what a form sends into what the record holds. */
function asStored(given: object): Partial<Community> {
  // Returning no pair leaves a field out of the change, while a pair with undefined clears it.
  // That difference is why this is a flatMap.
  const fields = Object.entries(given).flatMap(([field, value]): [string, unknown][] => {
    // Empty text means the alias wasn't touched; the emptied marker is what removes it.
    if (field === 'alias') return value ? [[field, value === emptied ? undefined : value]] : [];
    // Empty pieces are dropped, so 2019|2021 becomes two years, 2019| one, and empty text an empty
    // list.
    if (field === 'constructionYear') return [[field, String(value).split('|').filter(Boolean)]];
    // Text of 2.5 becomes the number 2.5. Empty text, zero and text that is no number all become
    // undefined, which unsets the field.
    if (numbers.has(field)) return [[field, Number(value) || undefined]];
    return [[field, value]];
  });
  return Object.fromEntries(fields);
}

/**
 * Single way into the record for the operations below. The given fields must already be in stored
 * form, and only those present are passed on. The community is looked up by number first, so it
 * has to be on record.
 */
function write(residentialQuarterNo: string, given: Partial<Community>, user: Employee, firm: Firm) {
  const community = communityOf(firm, residentialQuarterNo);
  changeCommunity(community, given, user, firm);
  forgetPoints(residentialQuarterNo, firm);
  followCommunity(residentialQuarterNo, given, firm);
  // Without a name among the given fields, or with an empty one, the listings stay as they are.
  const { residentialQuartersName } = given;
  // Listings carry the name of their community.
  if (residentialQuartersName)
    for (const house of listings(firm))
      if (house.residentialQuarterNo === residentialQuarterNo) Object.assign(house, { residentialQuartersName });
}

/** Writes the fields that were sent. */
const edit = ({ params, user, firm }: { params: { residentialQuarterNo: string }; user: Employee; firm: Firm }) => {
  // The number says which community is meant and is taken out, so it isn't treated as a changed
  // field.
  const { residentialQuarterNo, ...given } = params;
  write(residentialQuarterNo, asStored(given), user, firm);
};

export const communityEdits: Operations = {
  addCommunity: ({ params, user, firm }) => {
    const { residentialQuartersName } = params;
    if (!residentialQuartersName) throw new Refusal(40030, '小区名称不能为空');
    // Names are compared exactly, so one that differs by a single character counts as another
    // community.
    if (communities(firm).some((one) => one.residentialQuartersName === residentialQuartersName))
      throw new Refusal(40043, '该小区已存在');
    const residentialQuarterNo = firm.newId('RD');
    const now = timeText();
    // The record goes in with an empty name before write is called, because write looks it up by
    // number. The name and other sent facts then arrive as changes, like those of a later edit.
    communities(firm).unshift({
      id: residentialQuarterNo.slice(2),
      residentialQuarterNo,
      residentialQuartersName: '',
      constructionYear: [],
      phonetic: `xiaoqu${residentialQuarterNo.slice(-6)}`,
      newHouseFlag: 0,
      isTop: 0,
      createTime: now,
      updateTime: now,
    });
    write(residentialQuarterNo, asStored(params), user, firm);
    return residentialQuarterNo;
  },

  // The type belongs to the request and is kept out of the record.
  editCommunityHeader: ({ params: { type, ...params }, user, firm }) => edit({ params, user, firm }),
  editCommunityAddress: edit,
  editCommunityHouse: edit,
  editCommunityBuild: edit,
  editCommunityParking: edit,
  editCommunityFee: edit,
  editCommunityFacilities: edit,
  setBuildInfo: edit,

  communityHomePage: ({ params: { residentialQuarterNo, src }, user, firm }) =>
    write(residentialQuarterNo, { homePage: src[0] }, user, firm),
  uploadCommunityPhoto: ({ params: { residentialQuarterNo, ...change }, user, firm }) => {
    const { photoInfo } = communityOf(firm, residentialQuarterNo);
    write(residentialQuarterNo, { photoInfo: changedAlbum(photoInfo, change, user, firm) }, user, firm);
  },
  uploadCommunityVideo: ({ params: { residentialQuarterNo, ...change }, user, firm }) => {
    const { videoInfo } = communityOf(firm, residentialQuarterNo);
    write(residentialQuarterNo, { videoInfo: changedAlbum(videoInfo, change, user, firm) }, user, firm);
  },

  communityExpalinInfo: ({ params, user, firm }) => {
    const known = readList<ExplainVideo>(communityOf(firm, params.residentialQuarterNo).explainInfo);
    const { employeeId, companyId } = user;
    // Type 3 removes the videos whose uid was sent; other types append. The new uid, creator and
    // company are set after the sent fields and so replace any values sent for them.
    const videos =
      params.operationType === 3
        ? known.filter(({ uid = '' }) => !params.uids.includes(uid))
        : [
            ...known,
            ...params.videos.map((one) => ({ ...one, uid: firm.newId('MD'), creator: employeeId, companyId })),
          ];
    write(params.residentialQuarterNo, { explainInfo: JSON.stringify(videos) }, user, firm);
  },

  communityPersale: ({ params: { residentialQuarterNo, advanceSaleNumDTOList, type }, user, firm }) => {
    const known = readList<PresaleCertificate>(communityOf(firm, residentialQuarterNo).advanceSaleNumInfo);
    const [sent] = advanceSaleNumDTOList;
    const isThis = ({ advanceSaleNo }: PresaleCertificate) => advanceSaleNo === sent.advanceSaleNo;
    // Adding needs no existing certificate, but changing and deleting do, and are refused before
    // anything is written.
    if (type !== 1 && !known.some(isThis)) throw new Refusal(40040, '预售证号不存在');
    // Holds functions, so that only the chosen one runs and newId isn't called for a change or a
    // deletion. Changing lays the sent fields over the known ones: a certificate with fields a and
    // b that is sent b alone keeps its a.
    const changed = {
      1: () => [...known, { ...sent, advanceSaleNo: firm.newId('AS') }],
      2: () => known.map((one) => (isThis(one) ? { ...one, ...sent } : one)),
      3: () => known.filter((one) => !isThis(one)),
    }[type]();
    write(residentialQuarterNo, { advanceSaleNumInfo: JSON.stringify(changed) }, user, firm);
  },

  addSchoolInfo: ({ params: { residentialQuarterNo, type, ...school }, user, firm }) => {
    const { aroundDeviceInfo } = communityOf(firm, residentialQuarterNo);
    const places = readJson<Record<string, unknown[]>>(aroundDeviceInfo);
    // Adds the school to the list of its type, starting one if there is none, and leaves the other
    // types as they were.
    const changed = { ...places, [type]: [...(places[type] ?? []), { ...school, type }] };
    write(residentialQuarterNo, { aroundDeviceInfo: JSON.stringify(changed) }, user, firm);
  },
};
