import { platformCompanyId } from '@/api/appConfig';
import type { LeadDetail, LeadHouse } from '@/api/record/resource/lead';
import { leadMarks } from '@/api/record/resource/leadKinds';
import { knownAmount, measured } from '@/api/value/knownAmount';
import { areaRange, inTenThousands, roomsOf } from '@/components/record/house/houseFacts';

type HouseLine = LeadHouse & Pick<LeadDetail, 'areaCodeName' | 'businessCodeName'>;

const joined = (parts: (string | false | undefined)[]) => parts.filter(Boolean).join(' | ') || '—';

/** Place, size and the total price that follows from the average one. */
function factsOf({ areaCodeName, businessCodeName, ...house }: HouseLine): string[] {
  const { houseAreaMin, houseAreaMax, houseArea, averagePrice } = house;
  const range = areaRange(house);
  const area = range || knownAmount(houseArea);
  const prices = [houseAreaMin, houseAreaMax].map((size) => inTenThousands(Number(size) * Number(averagePrice)));
  return [
    ...(areaCodeName && businessCodeName ? [`${areaCodeName}-${businessCodeName}`] : []),
    ...(area ? [`${area}㎡`] : []),
    ...(range && Number(averagePrice) ? [`${[...new Set(prices)].join('-')}万`] : []),
  ];
}

/** The house of a lead in one line: "工业园区-湖东 | 89-120㎡ | 133.5-180万 | 210万", the price that is asked at the end. */
export const leadHouseLine = (house: HouseLine) => joined([...factsOf(house), measured(house.salePriceSum, '万')]);

/** `leadHouseLine` with the rooms in place of the price, for cards that show the price elsewhere. */
export function leadHouseRooms(house: HouseLine): string {
  const counts = roomsOf(house.roomlayoutRoom);
  const [rooms, halls] = house.roomlayout?.split('-') ?? [];
  const layout = [rooms && `${rooms}室`, halls && `${halls}厅`].filter(Boolean).join('');
  return joined([...factsOf(house), counts.length > 0 && `${counts.join('/')}室`, layout]);
}

/** Keeps figures and their units together when the line breaks. */
export const unbroken = (line: string) => line.replace(/[\d./-]+[㎡万室]/g, (figure) => [...figure].join('\u2060'));

/** The company whose agents got the lead; only the platform's staff are told. */
export const issuedTo = ({ companyId, companyIdName }: Pick<LeadDetail, 'companyId' | 'companyIdName'>) =>
  companyId === platformCompanyId ? '平台' : companyIdName || '未知公司';

/** "1-2万", or the one end that is known. */
export function commissionText({ commissionMin, commissionMax }: LeadHouse = {}): string {
  const ends = [commissionMin, commissionMax].flatMap((end) => knownAmount(end) ?? []);
  return ends.length ? `${ends.join('-')}万` : '';
}

/** What a card tells of a visitor: a mark, or that nobody has spoken with them. */
export const markName = (level: LeadDetail['markLevel']) =>
  Number(level) ? (leadMarks[Number(level)] ?? '未知') : '未联系';

/** "2027-01-05 10:00:00--10:00:35 35秒"; of a call that nobody answered only when it began. */
export function callTimes({ startTime = '', endTime = '', callTime }: LeadDetail): string {
  if (!Number(callTime)) return startTime;
  return `${startTime}--${endTime.split(' ')[1] ?? ''} ${callTime}秒`;
}
