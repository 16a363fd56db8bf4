/*
 * Makes up the part of a project's start record that is kept as JSON texts, together with its
 * commission. The example project gets all of the texts in full, while another gets each by chance
 * and in a plainer form. Chance comes solely from the caller's random function, so the order of
 * the draws matters: one added or moved here changes the values drawn after it.
 */
import type { SaleTerms } from '@/api/record/newHouse/commission';
import type { NewHouseDetail, Superiority, TimeLineEntry } from '@/api/record/newHouse/newHouseDetail';
import { day } from '../../durations';
import { pick } from '../../pictures/randomBy';
import { timeText } from '../../timeText';

type Parts = Pick<
  NewHouseDetail,
  'openTimeLine' | 'superiority' | 'ecCompanyInfo' | 'commissionMin' | 'commissionMax' | 'commissionRateMin'
>;

const superiority: Superiority = {
  advantage:
    '距轨道交通三号线步行八分钟，小区自带下沉会所与泳池；得房率约八成，全部南北通透。\n开发商自持商业街，交付即开业，周边学校已签约。',
  matching: '首次改善的三口之家、在园区上班的双职工家庭。',
  weaknesses: '东侧临主干道，低楼层白天有车声；车位比仅一比零点九。',
};

const terms: SaleTerms = {
  groupPurchasePrice: 20_000,
  isFullPayment: 0,
  isSignContract: 1,
  isHelpPay: 1,
  reportType: '2',
  commissionDescribe: '签约后三十天内结佣，认购满五套另奖一万元。报备后四十八小时内带看有效，重复报备以先到访者为准。',
  isReception: 1,
  takeNotice: '带看请提前两小时报备，进入示范区须佩戴访客证；样板间内请勿拍照。',
};

/** The parts of a project's record that are JSON texts, and the commission that it pays. */
export function newHouseParts(
  { averagePrice, houseAreaMin, houseAreaMax }: NewHouseDetail,
  isExample: boolean,
  start: number,
  random: () => number,
): Parts {
  // For the example no number is drawn here, as the first condition already decides.
  const some = (share: number) => isExample || random() < share;
  // Half of them pay a share of the price, the others an amount.
  const rate = isExample || (houseAreaMin && random() < 0.5) ? 1.5 : 0;
  // The rate is a percentage and the result is in units of ten thousand yuan with two decimals:
  // 100 square metres at 20,000 yuan and 1.5 give 300 after the rounding, then 3. A missing area
  // or price makes NaN, which ends as undefined.
  const cost = (area: unknown) => Math.round((Number(area) * Number(averagePrice) * rate) / 10_000) / 100 || undefined;
  return {
    openTimeLine: some(0.7) ? JSON.stringify(timeLine(isExample, start, random)) : undefined,
    superiority: some(0.6) ? JSON.stringify(isExample ? superiority : { advantage: superiority.advantage }) : undefined,
    ecCompanyInfo: some(0.6)
      ? JSON.stringify(isExample ? terms : { ...terms, takeNotice: '', reportType: '0' })
      : undefined,
    commissionMin: rate ? cost(houseAreaMin) : pick([1, 1.5, 2], random),
    commissionMax: rate ? cost(houseAreaMax) : pick([undefined, 3, 4.5], random),
    commissionRateMin: rate,
  };
}

/** Out of order, as they were entered; the permit comes from the registry. */
function timeLine(isExample: boolean, start: number, random: () => number): TimeLineEntry[] {
  // Days count from the start, negative ones lying before it; the first ten characters of the time
  // text are the date.
  const entry = (id: number, days: number, info: string, lineFlag?: number): TimeLineEntry => ({
    id: String(id),
    lineTime: timeText(start + days * day).slice(0, 10),
    info,
    lineFlag,
  });
  // The opening lies 0 to 199 days back and the permit 20 days before it. With -50 drawn, the
  // entries are at -50 and -70, the later one first.
  const opened = -Math.floor(random() * 200);
  const usual = [entry(1, opened, '首次开盘'), entry(2, opened - 20, '取得预售许可证', 1)];
  if (!isExample) return usual;
  return [
    ...usual,
    entry(3, 0, '二期加推88套，当天认购享九八折，现场抽取家电礼包'),
    entry(4, 0, '业主答谢会'),
    entry(5, 160, '一期交付'),
  ];
}
