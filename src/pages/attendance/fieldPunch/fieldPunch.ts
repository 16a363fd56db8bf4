/*
 * Holds the rules of a field punch: which kinds there are, what each must be linked to, and how
 * the form's values become a record. The table fieldPunchKinds is the source of these rules;
 * canLink, mustLink, missingLink and fieldPunchRecord all read it through linkOf, so a change to a
 * kind's link reaches them together. linkedHouse stands apart and reduces a new or second-hand
 * house to what a row shows.
 */
import { fieldKinds } from '@/api/record/attendance/attendance';
import type { CustomerRecord } from '@/api/record/customer/customer';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import type { SecondHouseRecord } from '@/api/record/secondHouse/secondHouse';
import type { TakeLookRecord } from '@/api/record/viewing/takeLook';
import { knownAmount, measured } from '@/api/value/knownAmount';
import type { PictureEntry } from '@/components/form/upload/ListUploader';
import { areaRange, roomDigits } from '@/components/record/house/houseFacts';

type Link = 'viewings' | 'houses' | 'customers';

interface FieldPunchKind {
  key: string;
  label: string;
  /** What must be linked to the punch; to punches of other kinds anything can be linked. */
  link?: Link;
}

/** What an employee can clock in for outside. */
export const fieldPunchKinds: FieldPunchKind[] = [
  { key: fieldKinds.viewing, label: '带看', link: 'viewings' },
  { key: fieldKinds.survey, label: '实勘', link: 'houses' },
  { key: fieldKinds.canvassing, label: '跑盘', link: 'houses' },
  { key: fieldKinds.visit, label: '拜访', link: 'customers' },
  { key: fieldKinds.other, label: '其他' },
];

/**
 * Gives undefined both for a kind without a link and for one that isn't in the table, so the
 * functions below treat the two alike.
 */
const linkOf = (kind: string) => fieldPunchKinds.find(({ key }) => key === kind)?.link;

/**
 * A kind without a link falls back to the link asked about and so allows all three; survey allows
 * houses and refuses viewings and customers.
 */
export const canLink = (kind: string, link: Link) => (linkOf(kind) ?? link) === link;
export const mustLink = (kind: string, link: Link) => linkOf(kind) === link;

export interface LinkedHouse {
  houseNo: string;
  homePage?: string;
  houseName?: string;
  /** Yuan for a square metre. */
  price?: number | string;
  tips: string;
}

export interface FieldPunchValues {
  viewings: TakeLookRecord[];
  houses: LinkedHouse[];
  customers: CustomerRecord[];
  attachment: readonly PictureEntry[];
  remarks: string;
}

/**
 * Both parts of the parameter are partial because a record has the fields of one kind or the
 * other. secondHouseNo goes before newHouseNo, and with neither houseNo is empty.
 */
export function linkedHouse(house: Partial<NewHouseRecord> & Partial<SecondHouseRecord>): LinkedHouse {
  const { areaCodeName, businessCodeName, houseArea, decorateTypeName } = house;
  const range = areaRange(house);
  const rooms = roomDigits(house);
  // The order here is the order in the tips. Unknown facts are falsy and get filtered out, so no
  // stray separators remain; the place needs both of its names.
  const facts = [
    areaCodeName && businessCodeName && `${areaCodeName}-${businessCodeName}`,
    measured(houseArea, '㎡'),
    range && `${range}㎡`,
    rooms && `${rooms}室`,
    decorateTypeName,
  ];
  return {
    houseNo: house.secondHouseNo ?? house.newHouseNo ?? '',
    homePage: house.homePage,
    houseName: house.residentialQuartersName,
    price: knownAmount(house.averagePrice) ?? house.salePriceAvg,
    tips: facts.filter(Boolean).join('|'),
  };
}

const missing = { viewings: '请关联带看单', houses: '请关联房源', customers: '请关联客户' };

/** Asks for the link that a punch of this kind needs; empty when it is there. */
export function missingLink(kind: string, values: FieldPunchValues): string {
  const link = linkOf(kind);
  return link && !values[link].length ? missing[link] : '';
}

/** The punch as a backend could take it. */
export function fieldPunchRecord(kind: string, { viewings, houses, customers, attachment, remarks }: FieldPunchValues) {
  // Numbers are joined by a bar in the order of the list, as in BNH1|SH1. All three are built, but
  // the kind's link picks the one that is sent.
  const links = {
    viewings: { lookIds: viewings.map(({ lookId }) => lookId).join('|') },
    houses: { houseNos: houses.map(({ houseNo }) => houseNo).join('|') },
    customers: { customerNos: customers.map(({ myCustomerNo }) => myCustomerNo).join('|') },
  };
  const link = linkOf(kind);
  // Without attachments the field is an empty string, not the text of an empty array. Spreading an
  // undefined link adds no field.
  return {
    workType: kind,
    remarks,
    attachment: attachment.length ? JSON.stringify(attachment) : '',
    ...(link && links[link]),
  };
}
