/** A ready-made question for the visitors of a site. */
export interface ComQuestion {
  id: string;
  content: string;
  /** `libraryType`, or the place at which it is offered. */
  type: number;
  /** The entry of the library from which it was copied. */
  parentId?: string;
  /** Its place among those of its type, from 1. */
  rank?: number;
}

/** Questions to copy from. */
export const libraryType = 0;

export interface QuestionQuery {
  type: number;
  /** Leaves out questions that this place already has. */
  excludeType?: number;
  content?: string;
  size?: number;
  orders?: { asc: boolean; column: string }[];
}

/** A new question for the library, or a copy of a library question for one place. */
export type NewQuestion = { content: string } & ({ type: typeof libraryType } | { type: number; parentId: string });

/** Where the page of a new house offers questions; the number is their `type`. */
export const questionPlaces = [
  { key: 1, label: '新房头部' },
  { key: 2, label: '头部-大家都在问' },
  { key: 3, label: '推荐成交' },
  { key: 4, label: '商圈统计' },
  { key: 5, label: '预留停车位' },
  { key: 6, label: '户型' },
  { key: 7, label: '户型-大家都在问' },
  { key: 8, label: '房贷计算' },
  { key: 9, label: '样板间视频' },
  { key: 10, label: '专家' },
  { key: 11, label: '位置周边' },
  { key: 12, label: '所属小区' },
  { key: 13, label: '小区解读' },
  { key: 14, label: '特价房' },
  { key: 15, label: '附近学区' },
  { key: 16, label: '评论' },
  { key: 17, label: '基本信息' },
  { key: 18, label: '回复' },
] as const;
