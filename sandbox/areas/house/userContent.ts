/*
 * Keeps what people write about houses, and their replies, and answers the operations on it.
 * Content of all kinds lies in one list for a firm, and `contentKinds` supplies the names under
 * which each kind is asked for and told. `operationsOn` builds the same handlers for each kind,
 * and the results are merged into one object. Handlers change the stored records directly, after
 * `find` or `own` has refused what is missing or belongs to someone else.
 */
import type { CommentRecord } from '@/api/record/house/comment';
import { type ContentKind, contentKinds } from '@/api/record/house/contentKinds';
import type { BuyerShowRecord, DynamicRecord, WatchExperienceRecord } from '@/api/record/newHouse/userContent';
import { type Call, type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { firstContents } from './firstContents';

/** What people enter, whatever the kind. */
const entered = [
  'identity',
  'anonymity',
  'content',
  'photo',
  'score',
  'label',
  'cityCode',
  'areaCode',
  'purpose',
  'budget',
  'title',
  'dynamicTime',
  'avatar',
  'name',
  'buyTime',
  'lookTime',
  'roomLayoutNo',
] as const;

type AnyRecord = CommentRecord & DynamicRecord & BuyerShowRecord & WatchExperienceRecord;
/**
 * Derived from the list above, so a field added there is accepted by the type and by `factsIn`
 * together.
 */
export type Entered = Partial<Pick<AnyRecord, (typeof entered)[number]>>;

/** An item or a reply to one: the operations don't tell them apart. */
interface Content {
  kind: ContentKind;
  no: string;
  houseNo: string;
  /** Of a reply. */
  parentNo?: string;
  facts: Entered;
  createId: string;
  createTime: string;
  updateTime: string;
  isTop?: 1 | 2;
  shield?: 1 | 2;
  /**
   * Ids in a set, so an employee counts once however often the praise is toggled.
   */
  praisedBy: Set<string>;
}

type New = Pick<Content, 'kind' | 'houseNo' | 'parentNo' | 'facts' | 'createId'>;

/**
 * Without a time the content is dated now; the starting contents pass their own. Both times begin
 * equal.
 */
function newContent(about: New, firm: Firm, time = Date.now()): Content {
  const at = timeText(time);
  return { ...about, no: firm.newId('CM'), createTime: at, updateTime: at, praisedBy: new Set() };
}

/** The newest first. */
export const contents = records((firm) =>
  firstContents(firm).flatMap(({ time, reply, ...about }) => {
    // The item is made first because its reply needs the new number as `parentNo`. The reply takes
    // the kind and the house from the item, but has its own facts, author and time.
    const item = newContent(about, firm, time);
    if (!reply) return [item];
    const { facts, createId } = reply;
    return [item, newContent({ ...about, facts, createId, parentNo: item.no }, firm, reply.time)];
  }),
);

const repliesTo = (firm: Firm, no: string) => contents(firm).filter(({ parentNo }) => parentNo === no);

function find(firm: Firm, no: unknown): Content {
  const found = contents(firm).find((one) => one.no === no);
  if (!found) throw new Refusal(40040, '内容不存在或已删除');
  return found;
}

/**
 * Looks the content up first, so a missing number is refused as missing and not as someone else's.
 */
function own(firm: Firm, no: unknown, user: Employee): Content {
  const found = find(firm, no);
  if (found.createId !== user.employeeId) throw new Refusal(40300, '只能修改自己发布的内容');
  return found;
}

/** As one employee sees it, under the names of its kind. */
function seen({ kind, no, houseNo, facts, praisedBy, ...content }: Content, user: Employee, firm: Firm) {
  // The names of the number and house fields depend on the kind. `id` is the same number without
  // its first two characters.
  const { numberField, houseParam } = contentKinds[kind];
  return {
    ...facts,
    ...content,
    id: no.slice(2),
    [numberField]: no,
    [houseParam]: houseNo,
    likeFlag: praisedBy.has(user.employeeId),
    otherVo: { praiseCount: praisedBy.size, replyCount: repliesTo(firm, no).length },
  };
}

/**
 * Keeps just the listed fields, so a request can't set the author or the number: `content` and
 * `createId` sent together leave `content`. A field that wasn't sent stays absent.
 */
const factsIn = (sent: object): Entered =>
  Object.fromEntries(entered.flatMap((field) => (field in sent ? [[field, sent[field as keyof typeof sent]]] : [])));

type Sent = Call<Record<string, unknown>>;

/** The operations of one kind, under the names that the client has for them. */
function operationsOn(kind: ContentKind) {
  const { numberField, itemParam, parentParam, houseParam, ...names } = contentKinds[kind];
  return {
    [names.list]: ({ params, user, firm }: Sent) => {
      // `signFlag` chooses between the two sorts of content: set, it lists replies with the text
      // they answer; unset, it lists the items themselves.
      const rows = contents(firm)
        .filter((one) => one.kind === kind && one.houseNo === params[houseParam])
        .filter(({ parentNo }) => Boolean(parentNo) === Boolean(params.signFlag))
        .map((one) => ({
          ...seen(one, user, firm),
          original: one.parentNo && find(firm, one.parentNo).facts.content,
        }));
      const { orders = [] } = params as { orders?: object[] };
      // The pin comes before the client's own orders, which therefore sort within equal pins.
      return page(rows, { ...params, orders: [{ asc: false, column: 'is_top' }, ...orders] });
    },
    [names.replies]: ({ params, user, firm }: Sent) =>
      repliesTo(firm, String(params[parentParam])).map((one) => seen(one, user, firm)),
    [names.detail]: ({ params, user, firm }: Sent) => seen(find(firm, params[itemParam]), user, firm),
    [names.add]: ({ params, user, firm }: Sent) => {
      const { employeeId: createId } = user;
      // Added at the front, which keeps the newest first.
      contents(firm).unshift(
        newContent({ kind, houseNo: String(params[houseParam]), facts: factsIn(params), createId }, firm),
      );
    },
    [names.reply]: ({ params, user, firm }: Sent) => {
      // The house comes from the content replied to, not from the request, and a missing parent is
      // refused before anything is added.
      const { no: parentNo, houseNo } = find(firm, params.parentNo);
      const { employeeId: createId } = user;
      contents(firm).unshift(newContent({ kind, houseNo, parentNo, facts: factsIn(params), createId }, firm));
    },
    [names.edit]: ({ params, user, firm }: Sent) => {
      const content = own(firm, params[numberField], user);
      // Replaces the facts as a whole, so the client has to send again what should stay.
      content.facts = factsIn(params);
      content.updateTime = timeText();
    },
    [names.remove]: ({ params, user, firm }: Sent) => {
      const { no } = own(firm, params[itemParam], user);
      const kept = contents(firm).filter((one) => one.no !== no && one.parentNo !== no);
      // Empties and refills the same array, since the other handlers read the list through
      // `contents`. Replies to the removed content go with it.
      contents(firm).splice(0, Number.POSITIVE_INFINITY, ...kept);
    },
    [names.top]: ({ params, user, firm }: Sent) => {
      const content = own(firm, params[itemParam], user);
      // Switches between 2 and 1. Content that has no value yet gets 2 first.
      content.isTop = content.isTop === 2 ? 1 : 2;
    },
    [names.shield]: ({ params, user, firm }: Sent) => {
      const content = own(firm, params[itemParam], user);
      content.shield = content.shield === 2 ? 1 : 2;
    },
  };
}

const kinds = Object.keys(contentKinds) as ContentKind[];

export const contentOperations = Object.assign({}, ...kinds.map(operationsOn), {
  togglePraise: ({ params, user, firm }: Call<{ commentNo: string }>) => {
    const { praisedBy } = find(firm, params.commentNo);
    // `delete` tells whether the praise was there, so one call either withdraws it or adds it.
    // Anyone may praise, so this uses `find` and not `own`.
    if (!praisedBy.delete(user.employeeId)) praisedBy.add(user.employeeId);
  },
}) as Operations;
