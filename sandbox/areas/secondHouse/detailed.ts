/*
 * Fills a sandbox listing with the facts its own page shows: people, settings, albums, texts and
 * the terms of sale or rent. Each helper returns a partial record, and detailed copies them all
 * onto the listing itself, so every later reader of that object sees them. One random source,
 * seeded with the listing's number, runs through the helpers in turn, so their order and the
 * number of draws in each decide what comes out. A set entryTime marks a listing as done.
 */
import type { AlbumGroup, AlbumMedia } from '@/api/record/house/album';
import { layoutPhotos, secondHouseType } from '@/api/record/house/albumMediaTypes';
import {
  type RentFacility,
  type RentTerms,
  rentFacilities,
  type SaleState,
} from '@/api/record/secondHouse/listingParts';
import { attributeTypes, type SecondHouseDetail } from '@/api/record/secondHouse/secondHouseDetail';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { unknownEmployee } from '../community/buildings';
import { exampleFlat } from '../house/estates';
import { entryOf } from '../setting/dictionary';
import type { Listing } from './listings';

type Details = Partial<SecondHouseDetail>;

/** Makes up the facts of one listing; only the example has all of them. */
interface Chances {
  /**
   * Shared by all helpers of one listing; one more draw shifts all values drawn after it.
   */
  random(): number;
  /** An entry of a dictionary. */
  id(pid: string): string;
  /**
   * The value is worked out before the call, so draws made for it are used up even when it is then
   * left out.
   */
  known<Value>(value: Value): Value | undefined;
}

/** What only a listing's own page tells; it is made when somebody first asks for it. */
export function detailed(listing: Listing, firm: Firm): Listing {
  // people sets entryTime, so a second call changes nothing and later edits are not overwritten. A
  // listing added through a form has it from the start and gets no made-up facts.
  if (listing.entryTime) return listing;
  const { secondHouseNo, companyId } = listing;
  const isExample = secondHouseNo === exampleFlat;
  const random = randomBy(`detail ${secondHouseNo}`);
  const chances: Chances = {
    random,
    // An empty text stands in when the dictionary gives no entry, so the field stays a string.
    id: (pid) => entryOf(firm, pid, random) ?? '',
    // The example skips the draw altogether; other listings keep a value in about six cases of
    // ten.
    known: (value) => (isExample || random() < 0.6 ? value : undefined),
  };
  // Only colleagues from the listing's own company may appear as its people, key owner or
  // photographers.
  const staff = firm.firstEmployees.filter((one) => one.companyId === companyId);
  // All parts are made before the first is copied, so an error in one leaves the listing without
  // entryTime and the next call starts again. Type 1 gets only the sale part, type 2 only the rent
  // part and type 3 both; a false part adds nothing.
  return Object.assign(
    listing,
    people(listing, staff, chances),
    settings(listing, staff, firm.openedAt, chances),
    albums(listing, staff, chances, firm),
    texts(listing, chances),
    listing.transactionType !== 2 && sale(listing, firm.openedAt, chances),
    listing.transactionType !== 1 && rent(listing, firm.openedAt, chances),
  );
}

/**
 * Cuts a time down to midnight of its day: "2024-05-01 13:45:10" becomes "2024-05-01 00:00:00".
 */
const dayText = (time: number) => timeText(time).replace(/ .*/, ' 00:00:00');

/** The second of `others` has left the firm, and the backend no longer knows the name. */
function people({ transactionType, createTime }: Listing, staff: Employee[], { random, known }: Chances): Details {
  // Four separate draws, so one employee can hold several of these roles.
  const [seller, tenantsAgent, other, writer] = Array.from({ length: 4 }, () => pick(staff, random));
  const others = [
    { employeeId: other?.employeeId, departmentId: other?.departmentId, index: 0 },
    { employeeId: unknownEmployee, departmentId: other?.departmentId, index: 2 },
  ];
  // User and department of a role pass through one known call, so they are there together or not
  // at all.
  return {
    createId: writer?.employeeId,
    updateId: seller?.employeeId,
    entryId: writer?.employeeId,
    entryTime: createTime,
    ...(transactionType !== 2 &&
      known({ validSaleUser: seller?.employeeId, validSaleDepartment: seller?.departmentId })),
    ...(transactionType !== 1 &&
      known({ validRentUser: tenantsAgent?.employeeId, validRentDepartment: tenantsAgent?.departmentId })),
    ascriptionManJson: known(JSON.stringify(others)),
  };
}

function settings(
  { keyFlag, floorTotal = 0 }: Listing,
  staff: Employee[],
  now: number,
  { random, id, known }: Chances,
): Details {
  // Made even when the listing has no key, so that keyFlag doesn't shift the draws that follow.
  // The number runs from A-100 to A-999.
  const key = {
    keyType: id('KV64636712049757388817'),
    keyName: '入户门',
    keyNo: `A-${100 + Math.floor(random() * 900)}`,
    keyOwner: pick(staff, random)?.employeeId,
  };
  // liftFlag replaces the one taken from the building: 18 floors give 1, while 6 floors or an
  // unknown height give 0. The key's text and the remark follow keyFlag, so flag and details
  // agree.
  return {
    liftFlag: floorTotal > 6 ? 1 : 0,
    quickSaleFlag: random() < 0.2 ? 1 : 0,
    fineFlag: random() < 0.2 ? 1 : 0,
    recommendSaleFlag: random() < 0.2 ? 1 : 0,
    followUpRemindTime: known(dayText(now + 7 * day)),
    houseLevel: known(id('KV601795394594144256508')),
    attributeType: pick(Object.values(attributeTypes), random),
    entrustMode: known(id('KV601782527312527360682')),
    entrustState: known('业主同意签独家，等合同寄回；价格可以在看房后当面再谈'),
    keyJson: keyFlag ? JSON.stringify(key) : undefined,
    remark: keyFlag ? '钥匙在门店前台，借出请登记' : undefined,
    houseSunriseId: known(id('KV601780669110026240960')),
    sourceId: id('KV601793399946739712963'),
    ownershipCode: known(id('KV602186689808433152664')),
    thirdUrl: known('https://example.com/ershoufang/1'),
  };
}

/** As many photos as lists tell, the cover and the layout among them. */
function albums(listing: Listing, staff: Employee[], { random, known }: Chances, firm: Firm): Details {
  const { secondHouseNo, homePage, roomLayoutOne, photoNum = 0 } = listing;
  // Each medium gets its own uid, a creator from the staff and a time within the 100 days before
  // the firm opened. The empty object keeps the destructuring from failing when there is nobody to
  // pick.
  const medium = (about: Pick<AlbumMedia, 'src' | 'cover' | 'duration'>): AlbumMedia => {
    const { employeeId, name } = pick(staff, random) ?? {};
    const createTime = firm.openedAt - Math.floor(random() * 100 * day);
    return { ...about, uid: firm.newId('MD'), createTime, creator: employeeId, creatorName: name };
  };
  // A group without media is left out, as flatMap drops the empty array.
  const group = (id: string, name: string, imageInfo: AlbumMedia[]): AlbumGroup[] =>
    imageInfo.length ? [{ id, name, imageInfo }] : [];

  // Cover and layout count towards photoNum: with both present, a photoNum of 9 leaves 7 further
  // photos. Start data with pictures has a photoNum of at least 2, so the length can't fall below
  // zero.
  const first = [homePage, roomLayoutOne].filter(Boolean).length;
  const further = Array.from({ length: photoNum - first }, (_, n) => `oss://room/${secondHouseNo}-${n}.webp`);
  const rooms = secondHouseType.imageTypes.filter(({ key }) => key !== layoutPhotos);
  const photos = secondHouseType.imageTypes.flatMap(({ key, label }) => {
    // The layout group holds nothing but the floor plan; the other photos are shared out among the
    // remaining groups.
    if (key === layoutPhotos) return group(key, label, roomLayoutOne ? [medium({ src: roomLayoutOne })] : []);
    const place = rooms.findIndex((one) => one.key === key);
    // Deals the photos out in turn. With 3 room groups and 7 photos, the first gets numbers 0, 3
    // and 6, the second 1 and 4, the third 2 and 5.
    const sources = further.filter((_, n) => n % rooms.length === place);
    // The cover goes to the front of the first room group only, so it is counted once.
    if (homePage && !place) sources.unshift(homePage);
    return group(
      key,
      label,
      sources.map((src) => medium({ src })),
    );
  });
  const tour = { src: 'oss://media/tour.mp4', cover: `oss://room/${secondHouseNo}-tour.webp`, duration: 12 };
  const videos = secondHouseType.videoTypes.flatMap(({ key, label }) => {
    const first = medium(tour);
    // Shares creator, time and length with the first video but needs a uid of its own, because
    // media are moved and deleted by uid.
    const second = {
      ...first,
      uid: firm.newId('MD'),
      src: 'oss://media/portrait.mp4',
      cover: `oss://room/${secondHouseNo}-portrait.webp`,
    };
    // From 13 photos on, each video group has both films.
    return group(key, label, photoNum > 12 ? [first, second] : [first]);
  });
  return {
    photoInfo: photos.length ? JSON.stringify(photos) : undefined,
    videoInfo: known(JSON.stringify(videos)),
  };
}

function texts({ ownerTitle }: Listing, { id, known }: Chances): Details {
  const parking = {
    stallType: id('KV609054941293576192112'),
    garageType: id('KV60905508970063462439'),
    remark: '车位可以随房一起出售，价格另谈',
  };
  const review = { title: ownerTitle, desc: '客厅连着南阳台，三个房间都有窗；楼下就是菜场和公交站，晚上安静。' };
  const owner = { info: '住了六年，邻居都很好相处。因为孩子上学要换到园区，家具家电都可以留下。' };
  // The review depends on the owner's title alone, not on chance: without a title there is none.
  return {
    parkJson: known(JSON.stringify(parking)),
    reviewJson: ownerTitle && JSON.stringify(review),
    ownerRecommendJson: known(JSON.stringify(owner)),
  };
}

function sale({ salePriceSum = 0, salePriceAvg = 0 }: Listing, now: number, { random, id, known }: Chances): Details {
  // The whole state is drawn first and then kept or dropped as one text, so saleJson is never half
  // filled.
  const state: SaleState = {
    houseSituation: id('KV620981479056343040492'),
    watchSituation: id('KV601782374501449728838'),
    furniture: id('KV62097591123941785650'),
    remark: '看房请提前半小时联系',
    isPublic: random() < 0.3 ? 1 : 0,
    pattern: id('KV6209744864301547522'),
    loans: id('KV601786478929903616169'),
    leftPrice: '45.5',
    isMortgage: id('KV620936560308649984431'),
    isAdvanceFund: id('KV620937792960069632168'),
    commission: id('KV62098217854461542466'),
    hasSchool: id('KV620974660552491008292'),
    schoolTime: timeText(now + 500 * day).slice(0, 10),
    handInTime: id('KV641288119231971328322'),
    accountInfo: id('KV620975232454230016984'),
    isSign: random() < 0.5 ? 1 : 0,
    saleCycle: id('KV620975498578624512721'),
  };
  // The floor prices lie 3% below the asking price, rounded down: 250 gives 242. The two look
  // times share one known call, as a start without an end would tell nothing; spreading undefined
  // adds no field.
  return {
    saleFloorPriceSum: known(Math.floor(salePriceSum * 0.97)),
    saleFloorPriceAvg: known(Math.floor(salePriceAvg * 0.97)),
    buyPrice: known(Math.round(salePriceSum * 0.6)),
    saleUniqueFlag: random() < 0.5 ? 1 : 0,
    buyPriceKv: known(id('KV620719639499898880489')),
    payRequireKv: known(id('KV601793809277255680551')),
    saleReason: known(id('KV1650691997331099650')),
    ...known({ lookStartTime: dayText(now), lookEndTime: dayText(now + 30 * day) }),
    decoratePrice: known(18.5),
    decorateTime: known(dayText(now - 1500 * day)),
    saleJson: known(JSON.stringify(state)),
  };
}

function rent({ rentPriceSum = 0 }: Listing, now: number, { random, id, known }: Chances): Details {
  // One draw for each facility, so the list can hold all of them or be empty.
  const services = (Object.keys(rentFacilities) as RentFacility[]).filter(() => random() < 0.5);
  const terms: RentTerms = {
    rentDuration: id('KV1651469038222909441'),
    rentType: id('KV620719988310802432627'),
    rentSituation: id('KV60179040594349260899'),
    rentTime: id('KV62093730058652876845'),
    remark: '不接受短租',
    checkTime: timeText(now + 20 * day).slice(0, 10),
    rentLimit: pick([1, 2, ''] as const, random),
    remould: random() < 0.5 ? 1 : 0,
    commission: id('KV62098217854461542466'),
    rate: 50,
    property: id('KV62098217854461542466'),
    propertyFee: 2.4,
    services,
  };
  // The lowest rent is 95% of the asked one, rounded down, and the lease in place ends 200 days
  // after the firm opened.
  return {
    rentFloorPriceSum: known(Math.floor(rentPriceSum * 0.95)),
    rentExpireTime: known(dayText(now + 200 * day)),
    rentJson: known(JSON.stringify(terms)),
  };
}
