import type { ImMessage } from '@/platform/im/types';
import { exampleCommunity, exampleFlat, exampleProject } from '../areas/house/estates';
import { employeeId } from '../areas/organization/employees';
import { day, hour, minute } from '../durations';
import type { Firm } from '../firm';

/** A message as the service keeps it, once for sender and receiver. */
export interface KeptMessage extends Omit<ImMessage, 'isSelf'> {
  to: string;
  isRead: boolean;
}

type Said = Pick<KeptMessage, 'text' | 'data' | 'description' | 'cloudCustomData'>;
type Line = [ago: number, isOwn: boolean, said: string | Said];

/** People who write to agents from the firm's site. */
export const consumers: Record<string, string> = {
  C1700000000000000001: '湖边看房的李女士',
  C1700000000000000002: '',
  C1700000000000000003: '小周（急租，两房，带一只猫，预算可以再谈）',
};
const [buyer = '', nameless = '', tenant = ''] = Object.keys(consumers);

/** Has left the firm: the service no longer knows the account, while what was said stays. */
const formerColleague = 'EP1600000000000000001';

const houseCard = (houseNo: unknown, description: string): Said => ({
  data: JSON.stringify({ type: 1001, houseNo }),
  description,
});

const longTalk = [
  '湖东公馆那套三房还在吗？',
  '在的，业主昨天刚降了五万。',
  '客户周末想带父母一起看',
  '好，我先约业主',
  '钥匙在门店，找前台登记就行',
  '收到，谢谢',
];

/** What an employee finds at their first sign-in. */
const examples: Record<string, Line[]> = {
  [employeeId(3)]: [
    ...Array.from({ length: 48 }, (_, i): Line => {
      const turn = 48 - i;
      return [2 * day + turn * 7 * minute, i % 2 === 1, `${longTalk[i % longTalk.length]}`];
    }),
    [50 * minute, false, '客户到店了，你在哪？'],
    [48 * minute, false, '先带他去看样板间，合同模板我发你邮箱，记得核对一下付款方式和交房时间再给客户签字'],
  ],
  [buyer]: [
    [5 * hour, false, { text: '你好，想了解一下这几套', cloudCustomData: '官网咨询 · 工业园区' }],
    [5 * hour - minute, false, houseCard(exampleCommunity, '[小区]')],
    [5 * hour - 2 * minute, false, houseCard(exampleProject, '[新房]')],
    [4 * hour, true, '您好，这几套都可以看，您什么时候方便？'],
    [3 * hour, false, { data: '{"type":1001,', description: '[卡片]' }],
    [3 * hour - minute, false, houseCard(8053, '[房源]')],
    [2 * hour, false, houseCard(exampleFlat, '[二手房]')],
  ],
  [nameless]: [[26 * hour, false, '请问还能便宜吗']],
  [tenant]: [[3 * day, true, '好的，有合适的第一时间联系您']],
  [formerColleague]: [[6 * day, false, '我今天最后一天，客户资料都转给你了']],
};
const greetings = ['晚上一起吃饭吗？', '钥匙放前台了', '明天的带看改到下午三点', '好的', '客户说再考虑一下', '收到！'];

/** Example chats for an employee's first sign-in. New employees get none, and no existing chat is added to. */
export function firstChats(firm: Firm, user: string, hasTalkedTo: (partner: string) => boolean): KeptMessage[] {
  const { companyId: company, joinedAt } = firm.employees.find((one) => one.employeeId === user) ?? {};
  if (joinedAt) return [];
  const colleagues = firm.employees.filter((one) => one.companyId === company && one.employeeId !== user).slice(0, 14);
  const greeted = colleagues.map(({ employeeId }, i): [string, Line[]] => [
    employeeId,
    [[(i + 1) * 20 * hour, i % 3 === 0, greetings[i % greetings.length] ?? '']],
  ]);
  const chats = Object.entries({ ...Object.fromEntries(greeted), ...examples });
  return chats.flatMap(([partner, lines]) =>
    partner === user || hasTalkedTo(partner)
      ? []
      : lines.map(([ago, isOwn, said]) => {
          const content = typeof said === 'string' ? { text: said } : said;
          return {
            msgID: firm.newId('IM'),
            sender: isOwn ? user : partner,
            to: isOwn ? partner : user,
            time: Math.floor((Date.now() - ago) / 1000),
            kind: content.data ? ('custom' as const) : ('text' as const),
            // Only messages of the last hour are unread.
            isRead: isOwn || ago > hour,
            ...content,
          };
        }),
  );
}
