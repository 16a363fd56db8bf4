/**
 * Gives the fourteen categories of courses with their ids, names and pictures, in a fixed order.
 * The pictures are required one by one because Metro resolves only literal paths when it bundles,
 * so a path can't be put together from the id.
 */
interface CourseType {
  /**
   * A text, not a number: compare it with '1', not with 1.
   */
  id: string;
  name: string;
  /** The levels of brokers have none. */
  img?: number;
}

/** The categories of courses. */
export const courseTypes: readonly CourseType[] = [
  { id: '1', name: '平台专享', img: require('@/asset/img/course/1.svg') },
  { id: '2', name: '运动区', img: require('@/asset/img/course/2.svg') },
  { id: '3', name: '系统教程', img: require('@/asset/img/course/3.svg') },
  { id: '4', name: '共享区', img: require('@/asset/img/course/4.svg') },
  { id: '5', name: '核查要求', img: require('@/asset/img/course/5.svg') },
  { id: '6', name: '老板必修课', img: require('@/asset/img/course/6.svg') },
  { id: '7', name: '抖音运营', img: require('@/asset/img/course/7.svg') },
  { id: '8', name: 'SEO技巧', img: require('@/asset/img/course/8.svg') },
  { id: '9', name: '超级店长', img: require('@/asset/img/course/9.svg') },
  { id: '10', name: '系统逻辑', img: require('@/asset/img/course/10.svg') },
  { id: '11', name: '初级经纪人' },
  { id: '12', name: '中级经纪人' },
  { id: '13', name: '高级经纪人' },
  { id: '14', name: '百万经纪人' },
];
