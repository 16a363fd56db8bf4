/*
 * Holds the courses and sections with which a firm starts. The short entries of `start` become
 * full courses in `courses`, and `sections` then walks those courses and takes the section names
 * from the entry at the same index. Numbers are built from positions, so that other modules can
 * name a course or section without searching for it. The order of `start` therefore carries
 * meaning: moving an entry changes which course the exported constants point to.
 */
import { platformCompanyId } from '@/api/appConfig';
import {
  coursePrices,
  courseScopes,
  courseTags,
  freePeriods,
  type TrainCourse,
  type TrainVideo,
} from '@/api/record/training/train';
import { records } from '../../backend/records';
import { day } from '../../durations';
import type { Employee, Firm } from '../../firm';
import { randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import { suzhou } from '../organization/companies';
import { dictionaryOf } from '../setting/dictionary';

/** A course as the sandbox keeps it; figures about its sections and learners are worked out on request. */
export interface Course extends TrainCourse {
  id: string;
  createId: string;
  companyId: string;
  /** When its newest section came. */
  courseLatestTime: string;
  updateTime: string;
  /** How many have begun it, including those from before the firm's records. */
  attendNum: number;
}

/**
 * Makes required what the sandbox relies on: sorting needs `videoSort`, and counting learners adds
 * to `attendNum`.
 */
interface Section extends TrainVideo {
  id: string;
  videoSort: number;
  attendNum: number;
}

interface Start {
  name: string;
  type: number;
  /** Indexes in the dictionary of tags. */
  tags: number[];
  /** Who made it: the store manager of the example firm, or the platform. */
  own?: true;
  sections: string[];
  /**
   * Spread last over the finished course, so anything here replaces the defaults set in `courses`.
   */
  more?: Partial<Course>;
}

/**
 * Counts from the moment the module loads, not from the firm's opening. With 20 the period runs to
 * the last second of the day twenty days ahead; with -3 it is already over, which gives the list a
 * course whose free period has ended.
 */
const endOfDay = (days: number) => `${timeText(Date.now() + days * day).slice(0, 10)} 23:59:59`;
const paid = { payFlag: coursePrices.paid, freeWatchDuration: 60 };

/** Four sections, the first with transcoded copies, and an exam after the second; its bank holds five questions. */
export const exampleCourse = courseNo(1);
/** Begun, with its exam failed. */
export const begunCourse = courseNo(2);
export const platformCourse = courseNo(3);

/**
 * The first three entries must stay in place, because the constants above refer to them by
 * position. New entries belong at the end.
 */
const start: Start[] = [
  {
    name: '从录入到成交：客户管理全流程',
    type: 11,
    tags: [0, 1],
    own: true,
    sections: ['录入客户时先问清三件事', '第一次通话说什么', '带看前的准备清单', '成交后还要做的事'],
  },
  {
    name: '房源核查：这些细节决定能不能上架',
    type: 5,
    tags: [1, 3],
    own: true,
    sections: ['产证和抵押怎么看', '实地核查拍哪些照片', '核查不通过怎么补'],
    more: { showFlag: courseScopes.company },
  },
  {
    name: '公司入驻与开通',
    type: 3,
    tags: [5],
    sections: ['提交入驻资料', '开通员工账号', '设置权限'],
  },
  {
    name: '抖音同城获客：从拍第一条视频到每天十个咨询，店长和新人都能照着做',
    type: 7,
    tags: [0, 2, 4],
    sections: ['账号定位', '脚本怎么写', '评论区怎么接', '直播带看', '复盘'],
    more: {
      ...paid,
      payAmount: 1299,
      tempFreeFlag: freePeriods.limited,
      tempFreeEndTime: endOfDay(20),
      cityCode: '320500|320200',
    },
  },
  {
    name: '店长的一天：晨会、盯盘与辅导',
    type: 9,
    tags: [1],
    sections: ['晨会只讲三件事', '盯盘表'],
    more: { ...paid, payAmount: '0.5', tempFreeFlag: freePeriods.limited, tempFreeEndTime: endOfDay(-3) },
  },
  { name: 'SEO基础：让楼盘页被搜到', type: 8, tags: [5, 2], sections: ['标题与描述', '内链'], more: paid },
  { name: '老板必修：门店成本怎么算', type: 6, tags: [], sections: ['固定成本', '单店模型'] },
  { name: '平台专享：新功能速览', type: 1, tags: [5], sections: ['本月更新'] },
  { name: '门店运动会怎么办', type: 2, tags: [0], sections: ['场地', '分组'] },
  { name: '优秀带看录音分享', type: 4, tags: [2, 4], sections: ['湖东公馆三看成交'] },
  { name: '聚宝盆的分配逻辑', type: 10, tags: [5, 1], sections: ['线索从哪来', '谁能领取'] },
  { name: '中级经纪人：谈判与守价', type: 12, tags: [2, 4], sections: ['先谈条件再谈价', '守价三步'] },
  { name: '高级经纪人：商圈深耕', type: 13, tags: [2], sections: ['画出你的商圈图'] },
  { name: '百万经纪人的日常', type: 14, tags: [2], sections: ['时间都花在哪', '老客户维护'] },
  { name: '二手房交易法规要点', type: 11, tags: [1, 3], sections: ['定金与订金', '资金监管', '户口与学位'] },
  { name: '电话话术五十句', type: 11, tags: [0, 4], sections: ['开场', '邀约', '异议处理'] },
  { name: '贷款与税费速算', type: 12, tags: [3], sections: ['契税', '个税'] },
  { name: '新课筹备中', type: 4, tags: [0], own: true, sections: [] },
];

/**
 * Pads to three digits, so 1 ends in 001 and 18 in 018. `sectionNo` relies on this width when it
 * cuts off the last three characters.
 */
function courseNo(number: number) {
  return `TC1700000000000000${String(number).padStart(3, '0')}`;
}

/**
 * Joins the last three digits of the course with a number of two digits: section 2 of the first
 * course ends in 00102. Section numbers count from 1, not from 0.
 */
export const sectionNo = (course: string, number: number) =>
  `TV17000000000000${course.slice(-3)}${String(number).padStart(2, '0')}`;

export const courses = records((firm) => {
  // The places in an entry's `tags` are indexes into this filtered list, so they depend on the
  // order of the dictionary.
  const tags = dictionaryOf(firm).filter(({ pid }) => pid === courseTags);
  const [author, platform] = authors(firm);
  return start.map((one, i): Course => {
    // Each course is four days older than the one before it: the first was made 2 days before the
    // firm opened, the second 6 and the eighteenth 70.
    const time = timeText(firm.openedAt - (i * 4 + 2) * day);
    // If the firm lacks the employee looked for, both ids become empty strings instead of the
    // start failing.
    const { employeeId = '', companyId = '' } = (one.own ? author : platform) ?? {};
    // `one.more` stands last for a reason: the second course is first given the platform scope and
    // then limited to its company by it.
    return {
      id: String(900_001 + i),
      courseNo: courseNo(i + 1),
      courseName: one.name,
      homePage: `oss://house/course-${i + 1}.webp`,
      courseType: String(one.type),
      courseTag: one.tags.map((place) => tags[place]?.id).join('|'),
      showFlag: courseScopes.platform,
      payFlag: coursePrices.free,
      tempFreeFlag: freePeriods.none,
      freeWatchDuration: 0,
      courseIntro: introduction(one),
      attendNum: Math.floor(randomBy(one.name)() * 400),
      createId: employeeId,
      companyId,
      createTime: time,
      updateTime: time,
      courseLatestTime: time,
      ...one.more,
    };
  });
});

/**
 * The order is fixed by the caller, which takes the first as the author of `own` courses and the
 * second as the platform's.
 */
const authors = (firm: Firm): (Employee | undefined)[] => [
  firm.employees.find((one) => one.companyId === suzhou && one.loginName === '100201'),
  firm.employees.find((one) => one.companyId === platformCompanyId),
];

function introduction({ name, sections }: Start) {
  // A course without sections gets no introduction, because the table below would have only its
  // heading.
  if (!sections.length) return undefined;
  const rows = sections.map((section, i) => `<tr><td>第${i + 1}课</td><td>${section}</td></tr>`).join('');
  return [
    `<h2>${name}</h2>`,
    '<p>学完这门课，你能<strong>独立完成</strong>每一步，<span style="color: rgb(225, 60, 57);">不再问别人</span>。</p>',
    '<p><img src="oss://house/course-intro.webp" alt="课程大纲" style="width: 50%;"></p>',
    `<table style="width: 100%;"><tbody><tr><th>课次</th><th>内容</th></tr>${rows}</tbody></table>`,
    '<p>配套资料见<a href="https://www.example.com/train" target="_blank">学员手册</a>。</p>',
  ].join('');
}

/**
 * Sections take these in turn, so the first and third of a course last 12 and the second and
 * fourth 8.
 */
const videos = [
  { videoUrl: 'oss://media/tour.mp4', videoLength: 12 },
  { videoUrl: 'oss://media/portrait.mp4', videoLength: 8 },
];

/**
 * Relies on the courses standing in the order of `start`. A course added before this first runs
 * lies past the end of `start` and gets no sections here.
 */
export const sections = records((firm) =>
  courses(firm).flatMap(({ courseNo, createId, createTime }, i) =>
    (start[i]?.sections ?? []).map((videoName, n): Section => {
      // `n` counts from 0, so this is the second section. The questions are tied to the same one
      // through `sectionNo(course, 2)`, and the two places must agree.
      const hasExam = n === 1 && [exampleCourse, begunCourse].includes(courseNo);
      // Ids leave room for twenty sections a course: the third section of the second course is
      // 910000 + 20 + 2 = 910022. With more than twenty, they would run into those of the next
      // course.
      return {
        id: String(910_000 + i * 20 + n),
        videoNo: sectionNo(courseNo, n + 1),
        courseNo,
        videoName,
        videoSort: n + 1,
        homePage: `oss://house/section-${i + 1}-${n + 1}.webp`,
        ...videos[n % videos.length],
        payFlag: 1,
        attendNum: Math.floor(randomBy(videoName)() * 200),
        createId,
        updateId: createId,
        createTime,
        videoLatestTime: createTime,
        ...(hasExam && { examFlag: 1, questionNum: 5 }),
      };
    }),
  ),
);
