/*
 * Keeps comments on houses and the replies to them in one list for each firm, which starts with
 * samples. A reply differs from a comment only by its parentNo, which holds the commonNo of the
 * record it answers. Operations fetch a record with find, or with own where only its writer may
 * act, and lists and details go out through seen.
 */
import type { CommentRecord } from '@/api/record/house/comment';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { timeText } from '../../timeText';
import { communities, projects } from './estates';

interface Comment extends CommentRecord {
  /**
   * Ids of the employees who praise it; seen replaces the set with a count and a flag for the
   * viewer.
   */
  praisedBy: Set<string>;
}

/**
 * Defaults for what a writer leaves out; made spreads the given fields over them.
 */
const empty = { houseId: '', identity: '1', anonymity: 1, score: 0, content: '', photo: '' };

const purpose = 'KV60179416720238182499';
const labels = 'KV1560106136173789186';
const texts: Partial<CommentRecord>[] = [
  {
    content:
      '小区绿化维护得很好，南门出去就是地铁口，早高峰步行五分钟。物业响应快，夜里有巡逻。唯一的不足是访客车位偏少，周末来客要停到路边；东侧几幢楼临着主干道，低楼层白天能听见车声，看房时记得开窗听一听。',
    score: 4.5,
    label: `${labels}01|${labels}04|${labels}03`,
    cityCode: '320500',
    areaCode: '320571',
    purpose: `${purpose}02`,
    budget: '450',
    photo: [1, 2, 3, 4, 5].map((i) => `oss://room/comment-${i}.webp`).join('|'),
  },
  { content: '住了三年的业主，冬天采光充足，邻里都很和气。', score: 4, identity: '2', anonymity: 2, budget: '300' },
  {
    content: '户型方正，得房率高，适合首次置业的年轻人。',
    score: 5,
    photo: 'oss://plan/comment-1.webp|oss://house/comment-2.webp',
  },
];

/** Comments and replies together, as the operations on them don't tell them apart. */
const comments = records((firm) =>
  [...projects, ...communities].flatMap(({ houseNo }, i) =>
    texts.flatMap((text, j) => {
      // The first house's comments are 1, 6 and 11 days old, the second's 2, 7 and 12. The reply
      // to a house's first comment follows eight hours after it.
      const at = (back: number) => Date.now() - (i + j * 5 + 1) * day + back;
      // The remainder wraps the index around the staff, and an offset of 1 gives the reply the
      // next employee as its writer.
      const writer = (offset: number) => firm.employees[(i + j + offset) % firm.employees.length]?.employeeId ?? '';
      const comment = made(firm, { ...text, houseId: houseNo }, writer(0), at(0));
      if (j) return [comment];
      const reply = {
        content: '说得很实在，车位情况我也和物业核实过了。',
        parentNo: comment.commonNo,
        houseId: houseNo,
      };
      return [comment, made(firm, reply, writer(1), at(day / 3))];
    }),
  ),
);

function made(firm: Firm, given: Partial<CommentRecord>, createId: string, time = Date.now()): Comment {
  const id = firm.newId('CM');
  // The id, writer and time come after the given fields, so params can't override them. Each
  // record needs a praise set of its own.
  return { ...empty, ...given, id, commonNo: id, createId, updateTime: timeText(time), praisedBy: new Set() };
}

const repliesTo = (firm: Firm, commonNo: string) => comments(firm).filter(({ parentNo }) => parentNo === commonNo);

/** As one employee sees it. */
function seen({ praisedBy, ...comment }: Comment, firm: Firm, user: Employee): CommentRecord {
  const otherVo = { praiseCount: praisedBy.size, replyCount: repliesTo(firm, comment.commonNo).length };
  return { ...comment, likeFlag: praisedBy.has(user.employeeId), otherVo };
}

function find(firm: Firm, commonNo: string | undefined) {
  const found = comments(firm).find((one) => one.commonNo === commonNo);
  if (!found) throw new Refusal(40040, '评论不存在');
  return found;
}

function own(firm: Firm, commonNo: string | undefined, user: Employee) {
  const found = find(firm, commonNo);
  if (found.createId !== user.employeeId) throw new Refusal(40300, '只能修改自己的评论');
  return found;
}

export const commentOperations: Operations = {
  commentList: ({ params, user, firm }) => {
    const { houseId, signFlag } = params;
    // A truthy signFlag lists the replies under a house, otherwise the comments.
    const rows = comments(firm)
      .filter((one) => one.houseId === houseId && Boolean(one.parentNo) === Boolean(signFlag))
      .map((one) => ({ ...seen(one, firm, user), original: one.parentNo && find(firm, one.parentNo).content }));
    const { orders = [] } = params as { orders?: object[] };
    // Pinning goes ahead of the requested orders, which then decide only among records with equal
    // pins.
    return page(rows, { ...params, orders: [{ asc: false, column: 'is_top' }, ...orders] });
  },
  replyList: ({ params, user, firm }) => repliesTo(firm, params.parentId).map((one) => seen(one, firm, user)),
  commentDetail: ({ params, user, firm }) => seen(find(firm, params.commentNo), firm, user),
  addComment: ({ params, user, firm }) => void comments(firm).unshift(made(firm, params, user.employeeId)),
  addReply: ({ params, user, firm }) => {
    // Taken from the parent, whatever params say, because commentList finds replies by their house
    // too.
    const { houseId } = find(firm, params.parentNo);
    // Appended, so that repliesTo lists the replies to a comment in the order of writing.
    comments(firm).push(made(firm, { ...params, houseId }, user.employeeId));
  },
  editComment: ({ params, user, firm }) => {
    const { identity, anonymity, content, photo, score, label, cityCode, areaCode, purpose, budget } = params;
    // Only these fields can be edited. One that is missing from params is overwritten with
    // undefined, so the client has to send them all.
    const changed = { identity, anonymity, content, photo, score, label, cityCode, areaCode, purpose, budget };
    Object.assign(own(firm, params.commonNo, user), changed, { updateTime: timeText() });
  },
  deleteComment: ({ params, user, firm }) => {
    const gone = own(firm, params.commentNo, user).commonNo;
    // Replies go with their comment, since commentList looks up the parent of each reply and find
    // throws if it is gone.
    const kept = comments(firm).filter(({ commonNo, parentNo }) => commonNo !== gone && parentNo !== gone);
    // Refills the same array, as this is the one that the firm's records hold.
    comments(firm).splice(0, Number.POSITIVE_INFINITY, ...kept);
  },
  toggleCommentTop: ({ params, user, firm }) => {
    const comment = own(firm, params.commentNo, user);
    // Anything but 2, even undefined, becomes 2, and 2 becomes 1.
    comment.isTop = comment.isTop === 2 ? 1 : 2;
  },
  shieldComment: ({ params, user, firm }) => {
    const comment = own(firm, params.commentNo, user);
    comment.shield = comment.shield === 2 ? 1 : 2;
  },
  togglePraise: ({ params, user, firm }) => {
    const { praisedBy } = find(firm, params.commentNo);
    // delete returns false if the employee hadn't praised it yet, and only then is the praise
    // added.
    if (!praisedBy.delete(user.employeeId)) praisedBy.add(user.employeeId);
  },
};
