/**
 * Holds the fixed tables of follow-up tags and kinds, the options of the filters on them, and two
 * patterns that tell files by their extension. The ids tie the tables to the filters, but tags
 * have theirs as text and the filters mostly as numbers, so compare them as text, after splitting
 * joined ones such as 12|13. The filter on tags also offers some hidden ones, such as 11 and 14,
 * but none from 18 on. Kinds 6, 7, 12 and 13 have no option of their own in the filter on kinds.
 */
export interface FollowTag {
  /**
   * Look tags up by this and not by name: 12 and 13 share the name 带看, and only 12 is hidden.
   */
  id: string;
  name: string;
  /**
   * Set together with `bgColor` or not at all: tag 10, for example, has neither, so whoever draws
   * a tag needs colours to fall back on.
   */
  color?: string;
  bgColor?: string;
  /** Written by the system only; the editor doesn't offer it. */
  hidden?: true;
}

/** Tags of follow-ups: the values of `followUpMode`. */
export const followTags: FollowTag[] = [
  { id: '1', name: '去电', color: '#52C15F', bgColor: '#E9FFEC' },
  { id: '2', name: '来电', color: '#FF6600', bgColor: '#FFF5E9' },
  { id: '3', name: '未接通', color: '#FF0088', bgColor: '#FFE2F1' },
  { id: '4', name: '短信', color: '#E600FF', bgColor: '#FEE2FF' },
  { id: '5', name: '来访', color: '#5600FF', bgColor: '#ECE2FF' },
  { id: '6', name: '微信', color: '#52C15F', bgColor: '#E9FFEC' },
  { id: '7', name: '邮件', color: '#52B6C1', bgColor: '#E9FFFB' },
  { id: '8', name: '申请', color: '#FFAA00', bgColor: '#FFFAE9' },
  { id: '9', name: '其他', color: '#666666', bgColor: '#F4F6F7' },
  { id: '10', name: '修改' },
  { id: '11', name: '绑定', hidden: true },
  { id: '12', name: '带看', color: '#FF6600', bgColor: '#FFF5E9', hidden: true },
  { id: '13', name: '带看', color: '#FF6600', bgColor: '#FFF5E9' },
  { id: '14', name: '合并', hidden: true },
  { id: '15', name: '智慧AI', hidden: true },
  { id: '16', name: '查看', hidden: true },
  { id: '17', name: '索要号码', hidden: true },
  { id: '18', name: '新增', hidden: true },
  { id: '19', name: '删除', color: '#FF0000', bgColor: '#FFEAE9', hidden: true },
  { id: '20', name: '撤回', color: '#FF9900', bgColor: '#FFF8E9', hidden: true },
  { id: '21', name: '无小号去电', color: '#FF9900', bgColor: '#FFF8E9', hidden: true },
  { id: '22', name: '黑名单', color: '#FF0000', bgColor: '#FFEAE9', hidden: true },
  { id: '23', name: '验证联系人号码', hidden: true },
  { id: '24', name: '归属人', hidden: true },
  { id: '25', name: '自动转客源', hidden: true },
  { id: '26', name: '导入', hidden: true },
];

/** Kinds of follow-up record: the values of `followUpType`. */
export const followTypes = [
  { id: 1, name: '普通跟进' },
  { id: 2, name: '修改跟进' },
  { id: 3, name: '全号查看' },
  { id: 5, name: '其他（图片/视频/文档）' },
  { id: 6, name: '收藏跟进' },
  { id: 7, name: '带看跟进' },
  { id: 9, name: '身份证号查看' },
  { id: 10, name: '联系人信息查看' },
  { id: 11, name: '查看客户' },
  { id: 12, name: '绑定A类号码' },
  { id: 13, name: '绑定C类号码' },
];

/** Options of the filter on kinds; an id joined by "|" selects several. */
export const followTypeFilter = [
  { id: 1, name: '普通' },
  { id: 2, name: '修改' },
  { id: '3|9|10|11', name: '查看' },
  { id: 'all', name: '全部' },
  { id: 5, name: '其他' },
];

/** Options of the filter on tags. */
export const followTagFilter = [
  { id: 1, name: '去电' },
  { id: 2, name: '来电' },
  { id: 3, name: '未接通' },
  { id: 4, name: '短信' },
  { id: 5, name: '来访' },
  { id: 6, name: '微信' },
  { id: 7, name: '邮件' },
  { id: 8, name: '申请' },
  { id: 9, name: '其他' },
  { id: 10, name: '修改' },
  { id: 11, name: '绑定' },
  { id: '12|13', name: '带看' },
  { id: 14, name: '合并' },
  { id: 15, name: '智慧AI' },
  { id: 16, name: '查看' },
  { id: 17, name: '索要号码' },
];

/** Recognise pictures and videos by their file names. */
export const imgTest = /\.(jpg|bmp|gif|ico|pcx|jpeg|tif|png|raw|tga|webp|jfif)$/i;
/**
 * The extension must end the text, in either case: tour.MP4 matches, tour.mp4?x=1 doesn't. Without
 * the `g` flag `test` keeps no position between calls, so the pattern can be shared.
 */
export const videoTest = /\.(mp4|rmvb|flv|mpeg|avi|mov|mpe)$/i;
