import type { HouseFacts, PromoIdea } from '@/api/record/marketing/campaign';

const allowed = /[A-Za-z\d\u4e00-\u9fa5%#!?(){}[\]*/\-_.,:;！（）【】「」、’”。，：；—㎡·]/;
const region = '{投放地域}';

const least = 9;

/** The fields of a creative that its editor writes. */
export const writtenIdea = (idea: Partial<PromoIdea> = {}): PromoIdea => ({
  title: idea.title ?? '',
  description1: idea.description1 ?? '',
  description2: idea.description2 ?? '',
  showPhone: Boolean(idea.showPhone),
  ...(idea.id && { id: idea.id }),
});

/** The length as search engines count it: Chinese characters are two, and the braces of wildcards none. */
export const creativeLength = (text: string): number =>
  text
    .replace(/[{}]/g, '')
    .split('')
    .reduce((length, unit) => length + (unit > 'ÿ' ? 2 : 1), 0);

export const fitsLength = (text: string, most: number) => creativeLength(text) >= least && creativeLength(text) <= most;

/** The message for the first mistake in a text of a creative. */
export function ideaProblem(label: string, text: string, most: number): string | undefined {
  const length = creativeLength(text);
  if (!length) return `${label}不得为空`;
  if (length < least) return `${label}不得少于${least}个字符`;
  if (length > most) return `${label}不得大于${most}个字符`;
  if (text.includes('{}')) return `${label}存在空关键词`;
  if (text.split('').some((unit) => !allowed.test(unit))) return `${label}存在非法字符`;
}

/** A text that a button puts into a creative; a `leading` one always goes to the start. */
export interface IdeaVariable {
  label: string;
  text: string;
  leading?: boolean;
}

export function ideaVariables(facts: HouseFacts = {}): IdeaVariable[] {
  const rooms = facts.roomlayoutRoom?.replaceAll('|', '/');
  const known: [label: string, fact: unknown, text: string][] = [
    ['楼盘名', facts.name, `{${facts.name}}`],
    ['价格', facts.averagePrice, `在售价格为{${facts.averagePrice}}元/平方米`],
    ['面积区间', facts.houseArea, `在售面积{${facts.houseArea}}平米`],
    ['户型', rooms, `户型{${rooms}}室`],
    ['楼盘城市', facts.cityCodeName, `{${facts.cityCodeName}}`],
    ['楼盘区域', facts.areaCodeName, `{${facts.areaCodeName}}`],
    ['楼盘商圈', facts.businessCodeName, `{${facts.businessCodeName}}`],
    ['楼盘详细地址', facts.detailedAddress, `{${facts.detailedAddress}}`],
  ];
  return [
    { label: '投放地域', text: region, leading: true },
    ...known.flatMap(([label, fact, text]) => (fact ? [{ label: `+${label}{}`, text }] : [])),
  ];
}

interface IdeaSegment {
  text: string;
  isWildcard: boolean;
}

/** Splits a text for the preview: wildcards are marked, and the wildcard for the region is left out at the start. */
export function ideaSegments(text = ''): IdeaSegment[] {
  const shown = text
    .split('')
    .filter((unit) => allowed.test(unit))
    .join('');
  const [first = '', ...others] = (shown.startsWith(region) ? shown.slice(region.length) : shown).split('{');
  const plain = (part: string): IdeaSegment => ({ text: part, isWildcard: false });
  const segments = others.flatMap((part) => {
    const end = part.indexOf('}');
    return end < 0 ? [plain(part)] : [{ text: part.slice(0, end), isWildcard: true }, plain(part.slice(end + 1))];
  });
  return [plain(first), ...segments].filter((segment) => segment.text);
}

/** The text for lists and cards, which show wildcards without their braces. */
export const withoutBraces = (text = '') => text.replace(/[{}]/g, '');
