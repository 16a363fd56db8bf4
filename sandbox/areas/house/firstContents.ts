/*
 * Makes the texts with which a firm's estates start out. For each estate, written combines the
 * fixed texts above with a writer and a time, and dated adds the day of the event where a kind has
 * one. Writers, times and amounts follow from the estate's place in the list and from the firm's
 * opening, not from chance, so the same firm gets the same contents.
 */
import type { ContentKind } from '@/api/record/house/contentKinds';
import { dynamicLabels } from '@/api/record/newHouse/userContent';
import { day, hour } from '../../durations';
import type { Firm } from '../../firm';
import { timeText } from '../../timeText';
import { roomLayouts } from '../community/roomLayouts';
import { communities, exampleProject, projects } from './estates';
import type { Entered } from './userContent';

interface Writing {
  kind: ContentKind;
  houseNo: string;
  facts: Entered;
  createId: string;
  time: number;
  /**
   * Only the first text of each kind on an estate gets one.
   */
  reply?: { facts: Entered; createId: string; time: number };
}

/**
 * Spread first, so that a text's own fields win, as identity 2 and anonymity 2 do in the second
 * comment.
 */
const named: Entered = { identity: '1', anonymity: 1, photo: '' };
/**
 * A count of 3 and the name buyer give three paths, ending in buyer-1.webp to buyer-3.webp, joined
 * by "|".
 */
const pictures = (kind: string, name: string, count: number) =>
  Array.from({ length: count }, (_, i) => `oss://${kind}/${name}-${i + 1}.webp`).join('|');

const purpose = 'KV60179416720238182499';
const labels = 'KV1560106136173789186';
const comments: Entered[] = [
  {
    ...named,
    content:
      '小区绿化维护得很好，南门出去就是地铁口，早高峰步行五分钟。物业响应快，夜里有巡逻。唯一的不足是访客车位偏少，周末来客要停到路边；东侧几幢楼临着主干道，低楼层白天能听见车声，看房时记得开窗听一听。',
    score: 4.5,
    label: `${labels}01|${labels}04|${labels}03`,
    cityCode: '320500',
    areaCode: '320571',
    purpose: `${purpose}02`,
    budget: '450',
    photo: pictures('room', 'comment', 5),
  },
  {
    ...named,
    content: '住了三年的业主，冬天采光充足，邻里都很和气。',
    score: 4,
    identity: '2',
    anonymity: 2,
    budget: '300',
  },
  {
    ...named,
    content: '户型方正，得房率高，适合首次置业的年轻人。',
    score: 5,
    photo: 'oss://plan/comment-1.webp|oss://house/comment-2.webp',
  },
];

/**
 * Taken from the front, so their order matters: an ordinary project gets three at most, and the
 * last text appears only on the example project.
 */
const dynamics: Entered[] = [
  {
    title: '二期加推88套高层，建面89至143平方米，本周六上午九点半开放认筹',
    label: dynamicLabels.opening,
    content:
      '二期加推3幢、5幢共88套，首付三成，认筹金两万元可退。样板间同步开放，停车请走东门，现场提供班车往返地铁站；当天认购享九八折，另送两年物业费。',
    photo: pictures('house', 'dynamic', 4),
  },
  {
    title: '示范区樱花已开',
    label: dynamicLabels.daily,
    content: '示范区南侧的樱花本周进入盛花期，欢迎带客户来走走，售楼处提供下午茶和儿童看护。',
    photo: pictures('room', 'dynamic', 1),
  },
  {
    title: '5幢取得预售许可证',
    label: dynamicLabels.presale,
    content: '5幢已取得预售许可证，共44套，均价与一期持平，预计下月开盘，可提前登记意向。',
    photo: pictures('plan', 'dynamic', 2),
  },
  { title: '工程进度播报', label: '4', content: '主体结构已封顶，外立面施工过半，园林同步进场，预计按期交付。' },
];

const buyers: Entered[] = [
  {
    avatar: 'oss://avatar/buyer-1-woman.webp',
    name: '沈女士',
    content: '看了大半年，最后因为学校和地铁定了这里。经纪人把每一套的采光都说得很清楚，签约那天还陪到晚上九点。',
    photo: pictures('room', 'buyer', 3),
  },
  { content: '总价合适，首付压力不大，等交付。', photo: pictures('house', 'buyer', 1) },
];

const visitors: Entered[] = [
  {
    avatar: 'oss://avatar/visitor-1-man.webp',
    name: '陆先生',
    content: '样板间的客厅比想象中宽，主卧飘窗很实用；厨房略窄，双开门冰箱要放在餐厅。销售没有催单，体验不错。',
    photo: pictures('room', 'visitor', 2),
  },
  {
    avatar: 'oss://avatar/visitor-2-woman.webp',
    name: '欧阳女士',
    content: '周末人多，建议工作日去。',
    photo: pictures('plan', 'visitor', 1),
  },
];

/**
 * Typed by ContentKind, so a new kind won't compile without an answer here.
 */
const answers: Record<ContentKind, string> = {
  comment: '说得很实在，车位情况我也和物业核实过了。',
  dynamic: '周六我带两组客户过去，请留两个车位。',
  buyshow: '恭喜安家！交付时记得叫上我一起验房。',
  watchexp: '谢谢反馈，厨房尺寸图我稍后发给您。',
};

/** Indexes of employees: the store manager, somebody from the Wuxi branch, an agent. */
const exampleWriters = [1, 14, 2];

/** Comments on each project and community; most projects also have news, and texts by buyers and visitors. */
export function firstContents(firm: Firm): Writing[] {
  // Grouped once beforehand, which spares a search through all layouts for each project.
  const layoutsOf = new Map<string, string[]>();
  for (const { residentialQuarterNo: no, roomLayoutNo } of roomLayouts(firm))
    layoutsOf.set(no, [...(layoutsOf.get(no) ?? []), roomLayoutNo]);

  return [...projects, ...communities].flatMap(({ houseNo, residentialQuarterNo }, i) => {
    const isExample = houseNo === exampleProject;
    const writer = (offset: number) => {
      // On the example project offsets 0, 1 and 2 give employees 1, 14 and 2, and offset 3 gives
      // employee 3. Elsewhere the index wraps around the staff, so neighbouring estates start with
      // different writers.
      const number = isExample ? (exampleWriters[offset] ?? offset) : (i + offset) % firm.employees.length;
      return firm.employees[number]?.employeeId ?? '';
    };
    const written = (kind: ContentKind, given: Entered[], firstAfter: number) =>
      given.map((facts, j): Writing => {
        // Texts of one kind lie five days apart, the newest first: a firstAfter of two days puts
        // them 2, 7 and 12 days before the opening.
        const time = firm.openedAt - firstAfter - j * 5 * day;
        const answer = { facts: { ...named, content: answers[kind] }, createId: writer(j + 1), time: time + hour };
        return { kind, houseNo, facts, createId: writer(j), time, reply: j ? undefined : answer };
      });
    // Each estate's comments are a day older than those of the one before.
    const comment = written('comment', comments, (i + 1) * day);
    // Communities are done here; what follows applies to projects only.
    if (!houseNo.startsWith('BNH')) return comment;

    const [layout] = layoutsOf.get(residentialQuarterNo) ?? [];
    // The second text of each kind has no layout, or a deleted one.
    const atHome = (given: Entered[], lost?: string) =>
      given.map((facts, j) => ({ ...facts, roomLayoutNo: j ? lost : layout }));
    // Index 43 gives 3 days and 2 hours. The least is two hours, so a reply one hour after its
    // text still falls before the opening.
    const age = isExample ? 3 * hour : (i % 40) * day + 2 * hour;
    // A project whose index is divisible by 4 has no news, unless it is the example.
    const news = dynamics.slice(0, isExample ? 4 : i % 4);
    return [
      ...comment,
      ...written('dynamic', news, age).map((one) => dated(one, 'dynamicTime', one.time)),
      ...written('buyshow', atHome(buyers.slice(0, isExample ? 2 : i % 3)), age + day).map((one) =>
        dated(one, 'buyTime', one.time - 20 * day),
      ),
      ...written('watchexp', atHome(visitors.slice(0, isExample ? 2 : i % 3), 'HX0'), age + 2 * day).map((one) =>
        dated(one, 'lookTime', one.time - 2 * day),
      ),
    ];
  });
}

/** Adds when the event took place that the text is about: to the second for news, to the day for the others. */
function dated(writing: Writing, field: 'dynamicTime' | 'buyTime' | 'lookTime', time: number): Writing {
  const told = timeText(time);
  // Copies the facts instead of writing into them, because the news objects are shared by all
  // projects and would otherwise take on the last one's time.
  return { ...writing, facts: { ...writing.facts, [field]: field === 'dynamicTime' ? told : told.slice(0, 10) } };
}
