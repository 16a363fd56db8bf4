/*
 * Tells the general history code how to treat a community: what its fields are called in the log,
 * which belong together, how stored text breaks into single items, and who counts as the writer of
 * a field. Edits pass through changeCommunity, which hands over these rules with the record, while
 * work on buildings and layouts just adds a line to the same log. A new field that is to be logged
 * by name needs a label here, and one that holds several things in one text needs an entry under
 * items.
 */
import type { AroundPlaces } from '@/api/record/community/aroundPlace';
import type { BuildingPicture } from '@/api/record/community/buildingPicture';
import type { ExplainVideo } from '@/api/record/community/explainVideo';
import type { PresaleCertificate } from '@/api/record/community/presaleCertificate';
import type { AlbumGroup } from '@/api/record/house/album';
import { readJson, readList } from '@/api/value/readJson';
import type { Employee, Firm } from '../../firm';
import { pick } from '../../pictures/randomBy';
import { mediaIn } from '../house/albums';
import { change, type HistoryRules, historyOf, itemsBy, logOf } from '../house/history';
import { suzhou, wuxi } from '../organization/companies';
import { type Community, keepers } from './communities';

const address = ['cityCode', 'areaCode', 'businessCode', 'longitude', 'latitude', 'address'] as const;
/** Fields that the Wuxi branch has entered, so that the firm in Suzhou finds them locked. */
const neighbours: (keyof Community)[] = [
  'residentialQuartersName',
  'propertyType',
  'ownershipCode',
  'level',
  'averagePrice',
];
export const schoolKinds = ['kindergarten', 'primarySchool', 'highSchool'] as const;

/**
 * Reduces an album, stored as JSON groups, to the uids of its media, so an item is known by uid
 * and not by its place in a group.
 */
const media = (content: string) => mediaIn(readList<AlbumGroup>(content)).map(({ uid }) => uid);

export const communityRules: HistoryRules<Community> = {
  labels: {
    residentialQuartersName: '小区名称',
    alias: '小区别名',
    customerTag: '标签',
    level: '小区等级',
    averagePrice: '参考均价',
    buildNum: '楼栋总数',
    houseNum: '房屋总数',
    propertyType: '物业类型',
    ownershipCode: '小区权属',
    cityCode: '城市',
    areaCode: '区域',
    businessCode: '商圈',
    address: '详细地址',
    longitude: '经度',
    latitude: '纬度',
    developers: '开发商',
    propertyCompany: '物业公司',
    developersPhone: '开发商电话',
    propertyPhone: '物业电话',
    propertyFee: '物业费用',
    briefDescription: '楼盘简介',
    decorateType: '装修情况',
    decorateDetailInfo: '装修明细',
    buildHeight: '建筑高度',
    buildPropertyRight: '建筑产权',
    buildStructure: '建筑结构',
    constructionYear: '建造年份',
    landNum: '土地地号',
    buildArea: '建筑面积',
    coveredArea: '占地面积',
    exteriorWall: '建筑外墙',
    electricType: '用电类型',
    volumeRate: '容积率',
    greenRate: '绿化率',
    parkingNum: '车位个数',
    parkingFeeUpper: '地上停车费用',
    parkingFeeUnder: '地下停车费用',
    bathroomWaterFee: '中水费用',
    hotWaterFee: '热水费用',
    supplyType: '供暖类型',
    supplyFee: '供暖费用',
    gasFee: '燃气费用',
    facilities: '小区设施',
    photoInfo: '小区图片',
    videoInfo: '小区视频',
    homePage: '封面图',
    explainInfo: '小区解读',
    buildingPicInfo: '楼栋图',
    advanceSaleNumInfo: '预售证号',
    aroundDeviceInfo: '学区信息',
  },
  together: address,
  items: {
    // Stays whole as a single item, as does the description, because a bar or comma in free text
    // separates nothing.
    address: (content) => [content],
    briefDescription: (content) => [content],
    facilities: (content) => content.split('|'),
    // Keeps just the values that are dictionary ids. Empty text and plain true, as for wallpaper
    // or a gym, are left out.
    decorateDetailInfo: (content) => Object.values(readJson<Record<string, unknown>>(content)).filter(isId),
    photoInfo: media,
    videoInfo: media,
    explainInfo: itemsBy<ExplainVideo>(({ uid }) => uid),
    // Gives exactly one item, which is empty text if the picture has no url.
    buildingPicInfo: (content) => [readJson<BuildingPicture>(content).url ?? ''],
    advanceSaleNumInfo: itemsBy<PresaleCertificate>(({ num }) => num),
    // Follows the order of schoolKinds, whatever the order in the stored text. A kind without
    // schools adds nothing, and a school without a name counts as empty text.
    aroundDeviceInfo: (content) => {
      const places = readJson<AroundPlaces>(content);
      return schoolKinds.flatMap((kind) => places[kind]?.map(({ name = '' }) => name) ?? []);
    },
  },
  // Address fields go to the Suzhou store manager, the neighbours' fields to the one in Wuxi, and
  // the rest to a drawn keeper. So longitude leads to Suzhou, level to Wuxi and landNum to a draw.
  // The result is undefined if nobody fits.
  writerOf: (field, _, firm, random) => {
    // Wuxi is only provisional here: a field that isn't in neighbours falls through to the draw
    // below. The cast is needed because includes on the constant tuple would accept its own six
    // names alone.
    const company = (address as readonly (keyof Community)[]).includes(field) ? suzhou : wuxi;
    if (company === suzhou || neighbours.includes(field))
      return firm.employees.find(({ companyId, job }) => companyId === company && job === '店长')?.employeeId;
    return pick(keepers(firm), random)?.employeeId;
  },
};

/**
 * May stand below the rules that use it, since they call it only after the module has loaded.
 */
const isId = (value: unknown): value is string => typeof value === 'string' && value.startsWith('KV');

export const historyOfCommunity = (community: Community, firm: Firm) =>
  historyOf(community.residentialQuarterNo, community, communityRules, firm);

/**
 * Passes the record itself as row, together with the number its history is kept under.
 */
export const changeCommunity = (community: Community, given: Partial<Community>, user: Employee, firm: Firm) =>
  change({ no: community.residentialQuarterNo, row: community, rules: communityRules }, given, user, firm);

/** What was done to the buildings and layouts of a community stands in its log too. */
export const noteInCommunity = (community: Community, remarks: string, user: Employee, firm: Firm) =>
  void historyOfCommunity(community, firm).log.unshift(logOf(remarks, user, firm));
