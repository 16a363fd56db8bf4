/*
 * Keeps the questions offered on sites: a library, and copies of its entries at certain places.
 * Both lie in one list, told apart by type, and a copy points to its origin by parentId. That link
 * keeps an entry from standing twice at a place, and rank gives the copies their order.
 */
import { type ComQuestion, libraryType, questionPlaces } from '@/api/record/setting/question';
import { type Operations, Refusal } from '../../backend/operation';
import { page } from '../../backend/paging';
import { records } from '../../backend/records';

const library = [
  '这个楼盘现在什么价格？',
  '近期有优惠活动吗？',
  '首付最低多少？',
  '什么时候交房？',
  '周边有哪些学校？',
  '离地铁站有多远？',
  '车位怎么卖？配比多少？',
  '物业费每平米多少？',
  '得房率是多少？',
  '有没有样板间可以看？',
  '这个户型采光怎么样？',
  '可以用公积金贷款吗？',
  '精装交付还是毛坯交付？',
  '小区里有哪些配套？',
  '附近的二手房卖多少钱？',
  '开发商口碑怎么样？',
  '最近成交了几套？',
  '需要摇号吗？',
  '外地户籍能买吗？',
  '能帮我约个时间看房吗？',
];

/**
 * Computed from the position, so that the copies can name their origin without a search.
 */
const libraryId = (i: number) => `QS17000000000000${String(i + 1).padStart(3, '0')}`;

/** The library, and at most places some copies of it. */
const questions = records((): ComQuestion[] => [
  ...library.map((content, i) => ({ id: libraryId(i), content, type: libraryType })),
  ...questionPlaces.flatMap(({ key }, place) =>
    library.slice(place, place + (key % 4)).map((content, i) => ({
      id: `QS1700000000${String(key * 100 + i).padStart(7, '0')}`,
      content,
      type: key,
      parentId: libraryId(place + i),
      rank: i + 1,
    })),
  ),
]);

export const siteQuestions: Operations = {
  /** Entries that a place has already aren't offered to it again. */
  quickQuestionList({ params, firm }) {
    const all = questions(firm);
    // Collects the origins of all copies at the excluded place. Without excludeType nothing is
    // taken, as every question has a type.
    const taken = all.flatMap(({ type, parentId }) => (type === params.excludeType && parentId ? parentId : []));
    const found = all.filter(({ id, type }) => type === params.type && !taken.includes(id));
    return page(found, params, { text: { content: ['content'] } });
  },
  addQuickQuestion({ params, firm }) {
    const before = questions(firm).filter(({ type }) => type === params.type);
    // The presence of the key decides, not its value.
    const isCopy = 'parentId' in params;
    if (isCopy && before.some(({ parentId }) => parentId === params.parentId))
      throw new Refusal(40045, '该位置已有此问题');
    // One past the highest rank at the place: 1 when it is empty, 4 after ranks 1 and 3. Gaps
    // aren't filled.
    const rank = isCopy ? Math.max(0, ...before.map((one) => one.rank ?? 0)) + 1 : undefined;
    questions(firm).push({ ...params, id: firm.newId('QS'), rank });
  },
  deleteQuickQuestion({ params, firm }) {
    const at = questions(firm).findIndex(({ id }) => id === params.id);
    // Needed before the splice, which at -1 would remove the last question.
    if (at < 0) throw new Refusal(40040, '问题不存在');
    questions(firm).splice(at, 1);
  },
  // Ranks are stored as sent. Ids that aren't found are passed over, and questions not in the list
  // keep their rank.
  sortQuickQuestion({ params, firm }) {
    for (const { id, rank } of params.list) {
      const found = questions(firm).find((one) => one.id === id);
      if (found) found.rank = rank;
    }
  },
};
