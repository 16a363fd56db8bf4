import dayjs from 'dayjs';
import type { DomainAccounts, FigureOrder, PromotionQuery, PromotionRegion } from '@/api/record/marketing/promotion';
import type { UnitArea } from '@/api/record/marketing/unit';
import type { Names } from '@/api/record/names';
import { none } from '@/components/filter/definitionParts';
import type { FilterOption, OptionId, TreeOption } from '@/components/filter/FilterDefinition';
import { endOfDay, startOfDay } from '@/components/filter/filterQuery';
import type { DateRange } from '@/components/picker/date/DateRangePicker';

/** What the filters of plans, units, keywords and creatives have in common. */

/** The states of plans and units, for filters. "-1" is for those that are shared with other firms. */
export const stateOptions: readonly FilterOption[] = [
  none,
  { id: '-1', name: '共享计划' },
  { id: '0', name: '成功' },
  { id: '2', name: '暂停' },
  { id: '1', name: '失败' },
  { id: '3', name: '推广中' },
  { id: '4', name: '余额不足，自动暂停' },
  { id: '5', name: '到达日预算上限，自动暂停' },
];

/** Periods up to today; the id is the number of days. */
export const recentDays: readonly FilterOption[] = [
  { id: 1, name: '今日' },
  { id: 3, name: '近3日' },
  { id: 7, name: '近7日' },
  { id: 15, name: '近15日' },
  { id: 30, name: '近30日' },
];

export const figureSorts: readonly FilterOption[] = [
  { id: 'none', name: '默认排序' },
  { id: 'descCost:1', name: '消费金额从高到低' },
  { id: 'descCost:0', name: '消费金额从低到高' },
  { id: 'descClick:1', name: '点击数从高到低' },
  { id: 'descClick:0', name: '点击数从低到高' },
];

/** Converts the id of a `figureSorts` option: "descCost:1" asks for the highest cost first. */
export function figureOrder(sort?: readonly OptionId[]): FigureOrder {
  const [key, isDescending] = String(sort?.[0] ?? '').split(':');
  return isDescending ? { [key as keyof FigureOrder]: isDescending === '1' } : {};
}

/** Converts what was chosen in the `domainTree`: a domain, one of its accounts, and one of the account's plans. */
export const planPath = (path?: readonly TreeOption[]): PromotionQuery => ({
  domain: idAt(path, 0),
  account: idAt(path, 1),
  campaignName: idAt(path, 2),
});

export const idAt = (path: readonly TreeOption[] | undefined, depth: number) => {
  const id = path?.at(depth)?.id;
  return id === undefined ? undefined : String(id);
};

type Span = Pick<PromotionQuery, 'startTime' | 'endTime'>;

export const daysSpan = (days?: DateRange): Span =>
  days ? { startTime: startOfDay(days[0]), endTime: endOfDay(days[1]) } : {};

export const dayText = (back = 0) => dayjs().subtract(back, 'day').format('YYYY-MM-DD');

/** The last `count` days, today included. */
export const lastDays = (count: OptionId = 1): Span => daysSpan([dayText(Number(count) - 1), dayText()]);

/** Moves the period to end today. If it does already, the object stays the same, and the list doesn't load again. */
export function upToToday<Params extends Span>(params: Params): Params {
  const { startTime, endTime } = params;
  if (!endTime || endTime.startsWith(dayText())) return params;
  const count = dayjs(endTime).diff(startTime, 'day') + 1;
  return { ...params, ...lastDays(count) };
}

const named = (name: string, children?: TreeOption[]): TreeOption => ({ id: name, name, children });

export const domainTree = (domains: readonly DomainAccounts[] = []): TreeOption[] =>
  domains.map(({ domain, accountCampaignNames = [] }) =>
    named(
      domain,
      accountCampaignNames.map(({ account, campaignName = [] }) =>
        named(
          account,
          campaignName.map((name) => named(name)),
        ),
      ),
    ),
  );

export const regionTree = (regions: readonly PromotionRegion[] = []): TreeOption[] =>
  regions.map(({ city, cityCode, children }) => ({
    id: String(cityCode),
    name: city,
    children: regionTree(children),
  }));

/** The places of the promoted houses as options: cities with their areas and business circles. */
export const areaTree = (areas: readonly UnitArea[] = [], names: Names): TreeOption[] => {
  const option = (code: unknown, children?: TreeOption[]): TreeOption => ({
    id: String(code),
    name: names[String(code)]?.name ?? '—',
    children,
  });
  return areas.map(({ cityCode, children = [] }) =>
    option(
      cityCode,
      children.map((area) =>
        option(
          area.areaCode,
          area.children?.map(({ businessCode }) => option(businessCode)),
        ),
      ),
    ),
  );
};
