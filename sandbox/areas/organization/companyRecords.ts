/*
 * Builds the start list of company records: the firm's own companies first, then fourteen others,
 * four of them still in onboarding. Both groups are brought to one short form, which firstRecord
 * fills up to a whole record. Some values follow from the position in the list, others are drawn
 * from a generator seeded with the company id. Facts that belong to an onboarding step are present
 * once that step is reached, and grouped facts are JSON texts.
 */
import { soloCompanyId } from '@/api/appConfig';
import { featureGroups, onboardingSteps, terminals } from '@/api/record/organization/company';
import type { BusinessOpening, ClientOpening, CompanyDetail } from '@/api/record/organization/companyDetail';
import { getParityBit } from '@/api/value/idCardValidator';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Firm } from '../../firm';
import { places } from '../../map/places';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { companyPages } from '../setting/companyPages';
import { entryOf } from '../setting/dictionary';
import { suzhou } from './companies';

export type Company = CompanyDetail & { updateTime: string };

interface Start {
  companyId: string;
  name: string;
  /**
   * Without one, four characters of the name serve as the alias.
   */
  alias?: string;
  cityCode: string;
  /** The step reached, while its onboarding is unfinished. */
  settleNode?: number;
}

/** Firms beside those whose staff can sign in. */
const others: [name: string, cityCode: string, settleNode?: number][] = [
  ['昆山玉峰不动产经纪有限公司', '320500', 3],
  ['上海申浦房地产经纪事务所（普通合伙）浦东新区分所', '310100'],
  ['南京石城置业顾问有限公司', '320100'],
  ['杭州钱塘居房产经纪有限公司', '330100', 1],
  ['常州龙城安居房产经纪有限公司', '320400'],
  ['南通江海房产中介服务有限公司', '320600'],
  ['嘉兴南湖之家房产经纪有限公司', '330400', 4],
  ['宁波甬居房地产经纪有限公司', '330200'],
  ['合肥庐阳置换房产经纪有限公司', '340100'],
  ['扬州瘦西湖房产经纪有限公司', '321000'],
  ['镇江金山房产经纪有限公司', '321100'],
  ['绍兴稽山房产经纪有限公司', '330600'],
  ['湖州太湖居房产经纪有限公司', '330500', 2],
  ['芜湖鸠兹房产经纪有限公司', '340200'],
];

/**
 * The position runs on through both groups, so values made from it, such as phone and licence
 * numbers, differ between all start records. Adding a company in the middle shifts those of the
 * companies after it.
 */
export const companyRecords = records((firm): Company[] =>
  [
    ...firm.companies,
    ...others.map(([name, cityCode, settleNode], i) => ({
      companyId: `AC7326859440747970562${String(i + 1).padStart(2, '0')}`,
      name,
      cityCode,
      settleNode,
    })),
  ].map((start, i) => firstRecord(start, i, firm)),
);

/**
 * A missing step becomes 0, which counts as finished: `has` is then true for all steps. At step 3
 * it is true up to 3 and false for 4.
 */
function firstRecord({ companyId, name, alias, cityCode, settleNode = 0 }: Start, i: number, firm: Firm): Company {
  // Seeded with the id and not the position, so these draws stay the same if the list is
  // reordered.
  const random = randomBy(`company ${companyId}`);
  /** Whether a step of the onboarding has been saved. */
  const has = (step: number) => !settleNode || settleNode >= step;
  // Cuts off the time of day and sets midnight. The first company opened 300 days before the
  // firm's start and closes 400 days after it; the eighth, at position 7, has 293 and 407.
  const opened = timeText(firm.openedAt - (300 - i) * day).replace(/ .*/, ' 00:00:00');
  const closes = timeText(firm.openedAt + (400 + i) * day).replace(/ .*/, ' 00:00:00');
  const place = pick(places, random);
  // Skips the two characters of the city that the names begin with: 南京石城置业顾问有限公司 gives 石城置业.
  const short = alias ?? name.slice(2, 6);
  // Seventeen digits, to which the check digit is added below. Month and day follow from the
  // position and stay valid: position 10 gives month 02 and day 11, and the day runs from 10 to
  // 18. The padding keeps the length fixed.
  const legalDigits = `3205011975${String(1 + (i % 9)).padStart(2, '0')}1${i % 9}247`;
  const scan = (paper: 'licence' | 'idFront' | 'idBack') => `oss://${paper}/${i}.webp`;
  // The company for individuals has no scans of a legal person's papers.
  const isSmall = companyId === soloCompanyId;
  // An unfinished company has neither start nor end time. The end is the last second of the
  // closing day, so that day still counts in full. The city code may hold a path of areas joined
  // by bars, while mainCityCode stays a plain city, which companyList needs for the name of the
  // place. The pages of one branch are spread last and win over the fields above.
  return {
    id: companyId.replace('AC', 'GS'),
    companyId,
    name,
    settleNode,
    updateTime: timeText(firm.openedAt - (i + 1) * day),
    companyAlias: short,
    companyPromotionAlias: short.slice(0, 4),
    sourceKv: entryOf(firm, 'KV623200617799614464456', random),
    businessLicenceNo: `91320500MA1W${String(100001 + i)}`,
    businessLicenceImgJson: JSON.stringify({ front: scan('licence') }),
    legalPersonName: pick(['周明远', '顾卫东', '沈建明', '陆秀英'], random),
    legalPersonPhone: `138621${String(20001 + i)}`,
    legalPersonId: legalDigits + getParityBit(legalDigits),
    legalPersonIdImg: isSmall ? undefined : JSON.stringify({ front: scan('idFront'), backend: scan('idBack') }),
    cityCode: cityCode === '320500' ? '320500|320571|32057102' : cityCode,
    mainCityCode: cityCode,
    secondaryCityCodes: i % 3 ? undefined : JSON.stringify(secondaryCities),
    firstContactAvatar: `oss://avatar/contact-${i}-man.webp`,
    firstContactName: pick(['周明远', '顾卫东', '沈建明'], random),
    firstContactPosition: '总经理',
    firstContactPhone: `138621${String(20001 + i)}`,
    secondContactName: i % 2 ? '何静' : undefined,
    secondContactPosition: i % 2 ? '人事主管' : undefined,
    secondContactPhone: i % 2 ? '13862100014' : undefined,
    address: place && `苏州市${place.district}${place.address}`,
    latitude: place?.latitude,
    longitude: place?.longitude,
    groupTypes: has(onboardingSteps.permission) ? featureGroups.map(({ key }) => key).join('|') : undefined,
    authorizedOpening: has(onboardingSteps.business) ? JSON.stringify(businessOpening(opened, closes)) : undefined,
    cauthorizedOpening: has(onboardingSteps.client)
      ? JSON.stringify(clientOpening(opened, closes, cityCode))
      : undefined,
    startTime: settleNode ? undefined : opened,
    endTime: settleNode ? undefined : closes.replace('00:00:00', '23:59:59'),
    validStatus: i === 6 ? 1 : 0,
    ...(companyId === suzhou && companyPages),
  };
}

/** An area of one city, and another city as a whole. */
const secondaryCities = [{ cityCode: '320200', areaCode: '320211' }, { cityCode: '310100' }];

/**
 * Declared below firstRecord, which uses it; that works because records are made when a firm is
 * given, after the module has loaded.
 */
const businessOpening = (opened: string, closes: string): BusinessOpening => ({
  accountCount: '60',
  authorityOpenTime: opened,
  authorityCloseTime: closes,
  authorizedQuantity: '80',
  didquantity: '20',
  extQuantity: '10',
  smallQuantity: '0',
  smallFreeStartTime: '',
  smallFreeEndTime: '',
  seatQuantity: '5',
  seatFreeStartTime: opened,
  seatFreeEndTime: closes,
  accountQuantity: '30',
  // A free period of which only the end was set.
  accountFreeStartTime: '',
  accountFreeEndTime: closes,
  smallDisplaySettings: { callIn: 1, callOut: 2 },
  seat: 20,
  ai: 4,
  fj: 10,
  zj: 2,
});

/**
 * Gives each chosen terminal an entry under its own key, all with the same period: `mobile` holds
 * the two times and terminal 'mobile'. Terminals that are not chosen have no key at all, so a
 * reader must expect them to be missing.
 */
const clientOpening = (opened: string, closes: string, cityCode: string): ClientOpening => {
  const times = { authorityOpenTime: opened, authorityCloseTime: closes };
  const chosen = terminals.filter(({ key }) => key === 'mobile' || key === 'wechat');
  return { region: [{ cityCode }], ...Object.fromEntries(chosen.map(({ key }) => [key, { ...times, terminal: key }])) };
};
